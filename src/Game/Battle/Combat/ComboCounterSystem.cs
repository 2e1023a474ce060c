namespace Vitrail.Battle;

/// <summary>Counts the targets that each combatant hits without a long pause. Several hits on one target in a step count once.</summary>
public sealed class ComboCounterSystem : EntityProcessingSystemWithTime
{
    /// <summary>Seconds without a hit after which a combo ends.</summary>
    public const float COMBO_HOLD = 1.5f;

    private Action<Entity, int>? onEntityUpdateCombo;

    public ComboCounterSystem(DamageSystem damageSystem)
        : base(Aspect.All(typeof(ComboCounterComponent)), subscribeSimTime: true) =>
        damageSystem.EntityBeHitEventHandler += OnEntityBeHitEventHandler;

    /// <summary>The listener gets the entity and its new count, which is 0 when the combo ends.</summary>
    public void ListenOnEntityUpdateCombo(Action<Entity, int> listener) => onEntityUpdateCombo += listener;

    public override void Process(Entity entity, float deltaTime)
    {
        var combo = entity.GetComponent<ComboCounterComponent>()!;
        if (combo.delayToReset <= 0)
            return;
        combo.delayToReset -= deltaTime;
        if (combo.delayToReset > 0)
            return;
        combo.comboCounter = 0;
        onEntityUpdateCombo?.Invoke(entity, 0);
    }

    private void OnEntityBeHitEventHandler(object? sender, EntityBeHitEventArgs args)
    {
        if (args.Caster.GetComponent<ComboCounterComponent>() is not { } combo)
            return;
        combo.comboCounter++;
        combo.delayToReset = COMBO_HOLD;
        onEntityUpdateCombo?.Invoke(args.Caster, combo.comboCounter);
        combo.highestCombo = Math.Max(combo.highestCombo, combo.comboCounter);
    }
}
