/*
 * Watches a fixed zone and holds one enemy in it at a time. AddEventFrame reads the zone's timing
 * and size from the skill file, and OnUpdate scans while the zone is active. Scan hands the first
 * enemy found to Blind, which adds the modifier and triggers the effect, and Release takes both
 * away again. The fields target, modifier and blindEffect describe the current hold and are
 * cleared together.
 */
using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Keeps a modifier and an effect on one enemy while it stays near the place of the cast. The timed melee projectile gives
/// the zone its width and its duration.
/// </summary>
public sealed class Character5004Skill2(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    /// <summary>
    /// Taken when the skill is created, so the zone stays there even if the caster moves.
    /// </summary>
    private readonly Vector3 casterPositionAtCasting = dependencies.Caster.Position;
    private float activeTime;
    private float lifetime;
    private float radius;
    private Character? target;
    private Modifier? modifier;
    private Loopable? blindEffect;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent is not { trigger: TimelineTrigger trigger, action: CastProjectileAction { projectile: MeleeProjectile zone } })
            return;
        // Skill files give the delay in seconds by their time scale, not by the trigger's frame.
        activeTime = trigger.scaleTime;
        // The projectile needs a DurationLifetime and a box as its first hit box; otherwise this
        // line or the next throws.
        lifetime = zone.lifetimes.OfType<DurationLifetime>().First().ShowLifetimeSeconds();
        // Half the width: a box 6 wide gives a radius of 3.
        radius = ((BoxShape)zone.hitBoxes[0]).size.X / 2;
    }

    public override void OnFinish(Character caster)
    {
        base.OnFinish(caster);
        Release();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        // With an activeTime of 0.5 and a lifetime of 2, scans run from 0.5 up to but not
        // including 2.5 seconds.
        if (Elapsed >= activeTime + lifetime)
            Release();
        else if (Elapsed >= activeTime)
            Scan();
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        // Catches the effect that Blind triggers, so that Release can interrupt it.
        if (skillEvent == FindManualEvent<VfxAction>())
            blindEffect = element;
    }

    private void Scan()
    {
        var inside = Environment.FindNearbyCharacters(
            Caster,
            casterPositionAtCasting,
            Vector3.Zero,
            radius,
            FindingFilter.ExcludeAllies,
            FindingFilter.ExcludeDead,
            FindingFilter.ExcludeMe
        );
        // The first enemy is kept while it stays inside, even if others come in. A dead target
        // drops out of the list and is released like one that left; a new one is taken at the next
        // scan at the earliest.
        if (target == null && inside is [var first, ..])
            Blind(first);
        else if (target != null && !inside.Contains(target))
            Release();
    }

    private void Blind(Character victim)
    {
        target = victim;
        if (FindManualEvent<AddModifierToTargetAction>()?.action is AddModifierToTargetAction action)
            modifier = CreateModifier(action.modifierConfig, victim, damageScale: 1);
        if (modifier != null)
            victim.AddModifier(modifier);
        TriggerIfAny(FindManualEvent<VfxAction>());
    }

    /// <summary>
    /// Can be called repeatedly: with nothing held it does nothing, which the updates after the
    /// zone's end and OnFinish rely on.
    /// </summary>
    private void Release()
    {
        if (modifier != null)
            target?.RemoveModifier(modifier);
        blindEffect?.Interrupt();
        (target, modifier, blindEffect) = (null, null, null);
    }
}
