using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>What skill classes do outside their timeline.</summary>
public partial class DefaultSkill
{
    /// <summary>The last enabled manual event of any phase that has such an action, and the cookie if one is given.</summary>
    protected BaseEvent? FindManualEvent<TAction>(string? cookie = null)
        where TAction : BaseAction
    {
        BaseEvent? found = null;
        foreach (var phase in Context.Asset.eventCollection)
        foreach (var each in phase.events)
            if (each is { enable: true, action: TAction, trigger: ManualTrigger manual } && (cookie == null || manual.cookie == cookie))
                found = each;
        return found;
    }

    /// <summary>The template of a manual effect event, for a class that places the effect by itself.</summary>
    protected SceneObject? FindManualTemplate(string cookie) =>
        FindManualEvent<VfxAction>(cookie)?.action is VfxAction { baseVfx: VfxAction.SpawnTemplateVfx vfx } ? vfx.vfxTemplate : null;

    /// <summary>For an event that the file may leave out.</summary>
    protected void TriggerIfAny(BaseEvent? skillEvent, TemplateArgs? templateArgs = null)
    {
        if (skillEvent != null)
            Trigger(skillEvent, templateArgs);
    }

    /// <summary>Fires an effect or a projectile at a world position instead of the caster's.</summary>
    protected void TriggerAt(BaseEvent? skillEvent, Vector2 position)
    {
        if (skillEvent == null)
            return;
        var args = ArgsByBaseEvent[skillEvent] = new();
        args.SetEntry(TemplateArgsName.Position, position);
        Trigger(skillEvent, args);
    }

    /// <summary>Fires the events that wait for an id, at a world position.</summary>
    protected void TriggerEventWithIdAt(int eventId, Vector2 position)
    {
        foreach (var skillEvent in PendingEventFrames.Where(each => (each.trigger as EventBasedTrigger)?.id == eventId).Reverse())
            TriggerAt(skillEvent, position);
    }

    /// <summary>Fires an add-modifier event for exactly these characters.</summary>
    protected void TriggerFor(BaseEvent? skillEvent, List<Character> targets)
    {
        var args = new TemplateArgs();
        args.SetEntry(TemplateArgsName.Enemies, targets);
        TriggerIfAny(skillEvent, args);
    }

    /// <summary>Not attached yet. Null if the modifier has no effect on the target, or acts at once.</summary>
    protected Modifier? CreateModifier(BaseModifierConfig config, Character target, float damageScale) =>
        Environment.CreateModifier(
            ModifierInfoFactory.CreateFrom(this, config),
            new(Entity, target.Entity, target.Position, this, CastId, damageScale)
        );

    /// <summary>Gives a modifier the skill's power scale, if its kind has one.</summary>
    protected void ApplyPowerScale(Modifier modifier) => (modifier as PowerScalable)?.SetPowerScale(GetFinalValueOfPowerScale());

    /// <summary>Queues a hit without a projectile, modifiers or the skill's power scale.</summary>
    protected void DealDirectDamage(Character target, float damageScale, bool isHpPercent = false) =>
        target.ReceiveDamage(
            new(
                new(DamageFromAttack.Source.FromSkill(this, CastId)),
                damageScale,
                isHpPercent,
                weight: 1,
                skillPowerScale: 1,
                Caster.Id,
                target.Position,
                target.Position,
                StatsComponent.CharacterStats,
                StatsComponent.BuffStats
            )
        );

    protected void KillCaster() => DealDirectDamage(Caster, damageScale: 1, isHpPercent: true);
}
