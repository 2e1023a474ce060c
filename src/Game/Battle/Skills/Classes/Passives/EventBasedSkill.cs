/*
 * Turns battle callbacks into configured actions. The callbacks pass an event name, and where
 * needed a filter, to React, which walks the reactions in configured order and hands the matching
 * ones to PerformAction. That skips reactions still cooling down, starts the cooldown and runs the
 * actions. A Blood action yields the health left after a fatal hit, which travels back through
 * React to OnReceiveFatalDamage. Health triggers take two steps: OnHealthChanged sets a flag, and
 * OnUpdate reacts while it is set.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A passive that runs configured actions when something happens to its caster. Each reaction has its own cooldown.</summary>
/// <param name="alwaysScaled">Kinds of modifier that get the skill's power scale whatever the settings say.</param>
public partial class EventBasedSkill(DefaultSkill.Dependencies dependencies, params ModifierType[] alwaysScaled)
    : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private readonly HealthComponent health = dependencies.Caster.Entity.GetComponent<HealthComponent>()!;
    /// <summary>
    /// Field initializers cannot read other instance fields such as info, so the settings are
    /// fetched again. The configured order is kept, and both OnHealthChanged and React depend on
    /// it.
    /// </summary>
    private readonly List<Reaction> reactions = dependencies.Extras<Info>().events.ConvertAll(each => new Reaction(each));
    /// <summary>
    /// Action does not override equality, so the key is the instance: two actions with identical
    /// settings still fill separate stacks.
    /// </summary>
    private readonly Dictionary<Action, Queue<Modifier>> stackByAction = [];
    private readonly Queue<Modifier> sharedStack = [];
    private bool isEventHPTriggerRunning;

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        health.OnChangeHealth += OnHealthChanged;
    }

    public override void OnFinish(Character caster)
    {
        health.OnChangeHealth -= OnHealthChanged;
        base.OnFinish(caster);
    }

    public override void OnKillEnemy(Character deadCharacter) => React(EventName.KillEnemy);

    public override void OnComboCount(int combo) => React(EventName.ReachCombo, each => combo >= each.param);

    public override void OnBeHit(Character hittingCaster) => React(EventName.OnBeHit);

    public override void OnCastSkill(SkillId skillId) => React(EventName.CastSkill, each => each.skillIds.Contains(skillId.StringValue));

    public override void OnDamageToEntity(DamageTarget target)
    {
        var carried = target.Target.GetComponent<SkillComponent>()!.Character!.GetListModifiers();
        // With boolean set to false, only hits that are not critical match.
        React(EventName.OnCritDamage, each => each.boolean == target.Crit);
        React(EventName.ModifierAttachTo, each => carried.Any(modifier => each.modifiers.Contains(modifier.Type)));
    }

    public override bool OnReceiveFatalDamage(
        Character dealer,
        int damage,
        int healthBefore,
        int healthAfter,
        out int damageOut,
        out int healthAfterOut
    )
    {
        var rescuedHealth = React(EventName.ReceiveFatalDamage);
        // The damage passes through unchanged even on a rescue; only the remaining health is
        // replaced.
        damageOut = damage;
        healthAfterOut = rescuedHealth ?? healthAfter;
        return rescuedHealth != null;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (isEventHPTriggerRunning)
            React(EventName.HealthTrigger, each => each.type == Event.HealthTriggerType.EachFrame);
        // Counts down after the health trigger has run, so a cooldown started above already loses
        // this update's dt.
        foreach (var reaction in reactions)
            reaction.RemainingCooldown = Math.Max(0, reaction.RemainingCooldown - dt);
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is not ModifierLoopable { Modifier: { } modifier })
            return;
        var isLevelBased = info.modifierStatReadFromConfig && modifier.Type == info.modifierLevelBased;
        if (isLevelBased && modifier is not PowerScalable)
            DLog.LogError("Modifier type level scale not implemented");
        if (isLevelBased || alwaysScaled.Contains(modifier.Type))
            ApplyPowerScale(modifier);
    }

    /// <summary>The last health trigger of the list decides for all of them.</summary>
    private void OnHealthChanged()
    {
        if (reactions.FindLast(each => each.Name == EventName.HealthTrigger)?.Event is not { } trigger)
            return;
        // The setting is a percentage but the health is compared as a share, so 30 becomes 0.3.
        // Both comparisons below are strict: health exactly at the threshold counts as neither
        // above nor below.
        var threshold = trigger.param * 0.01f;
        var hasCrossed = trigger.boolean ? health.BeforePercent < threshold : health.BeforePercent > threshold;
        var isBeyond = trigger.boolean ? health.Percent > threshold : health.Percent < threshold;
        isEventHPTriggerRunning = isBeyond && (hasCrossed || trigger.type != Event.HealthTriggerType.OneTime);
    }

    /// <summary>Returns the health that the last rescuing event leaves, or null.</summary>
    private int? React(EventName name, Predicate<Event>? matches = null)
    {
        int? rescuedHealth = null;
        // Without a filter, the null-conditional call gives null, which differs from false, so the
        // name alone decides. A reaction that returns null does not erase an earlier rescue.
        foreach (var reaction in reactions)
            if (reaction.Name == name && matches?.Invoke(reaction.Event) != false)
                rescuedHealth = PerformAction(reaction) ?? rescuedHealth;
        return rescuedHealth;
    }

    private int? PerformAction(Reaction reaction)
    {
        if (reaction.RemainingCooldown > 0)
            return null;
        // Starts before the actions run, so an action that leads back to this event finds it
        // cooling down. It is spent even if the chance roll below fails. Without a TimeCooldown
        // the remaining time stays 0.
        if (reaction.Event.cooldown is TimeCooldown cooldown)
            reaction.RemainingCooldown = Seconds(cooldown.duration);

        int? rescuedHealth = null;
        foreach (var action in reaction.Event.actions)
            switch (action)
            {
                case EventIdAction fire when fire.successRate >= SharedRandom.Range(0, 100):
                    TriggerEventWithId(fire.id);
                    break;
                case StackedModifier stacked:
                    Stack(stacked);
                    break;
                case GloballyStackedModifierCleanup:
                    Shrink(sharedStack, 0);
                    break;
                case Blood blood:
                    // The first Blood action of an event wins. With a power scale of 1, a share of
                    // 0.25 and 1000 maximum health, 250 is left.
                    rescuedHealth ??= Numbers.ToInt(GetFinalValueOfPowerScale() * blood.health * health.MaxHealth);
                    break;
            }
        return rescuedHealth;
    }

    private void Stack(StackedModifier action)
    {
        // The modifier's settings come from the first pending event whose trigger id equals
        // modifierId; without one, nothing is stacked.
        var source = PendingEventFrames.FirstOrDefault(each =>
            each is { action: ModifierAction, trigger: EventBasedTrigger trigger } && trigger.id == action.modifierId
        );
        if (source == null || CreateModifier(((ModifierAction)source.action).modifierConfig, Caster, damageScale: 0) is not { } modifier)
            return;
        if (modifier.Type == ModifierType.Stats)
            ApplyPowerScale(modifier);
        var stack = action.globally ? sharedStack : stackByAction.GetOrAdd(action);
        // Makes room for the new modifier first: with a stack of 3 that is full, one leaves, two
        // stay and the new one is the third. On the shared stack, the limit of the action being
        // run applies to modifiers that other actions added.
        Shrink(stack, action.stack - 1);
        Caster.StackBuff(modifier);
        stack.Enqueue(modifier);
    }

    private void Shrink(Queue<Modifier> stack, int count)
    {
        // A stack setting of 0 gives a count of -1, which the size always exceeds; the failing
        // TryDequeue then ends the loop.
        while (stack.Count > count && stack.TryDequeue(out var oldest))
            Caster.RemoveModifier(oldest);
    }

    private sealed class Reaction(Event settings)
    {
        public Event Event => settings;
        public EventName Name { get; } = settings.ShowName();

        /// <summary>Seconds.</summary>
        public float RemainingCooldown { get; set; }
    }
}
