/*
 * Turns the damage of each reported hit, by skill or by modifier, into health for the carrier.
 * When it replaces a modifier of its own type it remembers that one and adds it back on detach, so
 * replaced life steals form a chain that unwinds one at a time.
 */
using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Heals the carrier for each hit it deals. A life steal that it replaced resumes when it ends.</summary>
public sealed class LifeStealModifier(LifeStealInfo info, ModifierContext context)
    : BaseModifier(info, context, info.Config.duration),
        PowerScalable
{
    private readonly LifeStealModifierConfig config = info.Config;
    private Modifier? otherLifeStealModifier;
    private float powerScale = 1;

    public override bool IsBuff => true;

    public void SetPowerScale(float value) => powerScale = value;

    public override void OnReplaceOtherModifiers(Character target, IReadOnlyList<Modifier> others)
    {
        base.OnReplaceOtherModifiers(target, others);
        // Takes the last of the same type; if there is none, what was remembered before is kept.
        otherLifeStealModifier = others.LastOrDefault(other => other.Type == Type) ?? otherLifeStealModifier;
    }

    public override void OnDetach(Character target)
    {
        base.OnDetach(target);
        // While the target is clearing its modifiers nothing is added back, or the clearing would
        // bring in a new one.
        if (otherLifeStealModifier != null && !target.IsClearingModifiers)
            target.AddModifier(otherLifeStealModifier);
        otherLifeStealModifier = null;
    }

    public override void OnSkillHitTarget(Skill skill, Character target, int damage) => Heal(damage);

    public override void OnModifierHitTarget(Modifier modifier, Character target, int damage) => Heal(damage);

    private void Heal(int damage)
    {
        if (!Carrier.CanReceivedHealthFromOtherSource)
            return;
        // With specific set, percent is a flat number of points and damage does not matter.
        // Otherwise percent 0.25, damage 200 and power scale 2 heal 100.
        var amount = config.specific ? Numbers.ToInt(config.percent) : config.percent * damage;
        // Results that convert to zero or less are dropped.
        if (Numbers.ToInt(amount * powerScale) is > 0 and var points)
            TargetHealth.RecoverHealthBy(points, saveInHistory: true);
    }
}
