namespace Vitrail.Tables;

// Taken only by heroes who wear a piece that carries the skill, or carry the potion.
public abstract partial class HeroMoves
{
    /// <summary>Skills from this number on belong to potions, of which the hero has as many as he took along.</summary>
    private const int FirstPotion = 11;

    /// <summary>With the power and the cost that <see cref="EquipmentSkills"/> gives it.</summary>
    protected SkillBuilder Worn(SkillCategory category, int number)
    {
        var spec = EquipmentSkills.Of(Hero).Single(skill => skill.Category == category && skill.Number == number);
        var isPassive = category is SkillCategory.Passive or SkillCategory.PassiveStat or SkillCategory.PassiveEvent;
        return (isPassive ? Passive(number, category: category) : Add(category, number)).Power(spec.Power).Costs(spec.Cost);
    }

    /// <summary>The power is the share of the full health.</summary>
    /// <param name="doses">One a second. Those that follow the first come even if a blow ends the gesture.</param>
    private static void Heal(SkillBuilder skill, string sound, int doses = 1)
    {
        skill.Class<HealingSkill>().Clip("CastUp", 14).Channels(1).Armor(0, 14).Effect(0, "Heal", follows: true).Sound(0, sound);
        for (var dose = 0; dose < doses; dose++) skill.Self(dose * Units.FramesPerSecond, Modifiers.Healing(1d / doses, shown: doses - dose));
    }

    /// <summary>The power is the share of the full health.</summary>
    private static SkillBuilder Resurrect(SkillBuilder skill) => skill.Class<ResurrectionSkill>(new ResurrectionSkill.Info { hpRecoveryPercent = 1 })
        .Icon(StatusIcons.Immunity).Clip("Knockdown_Lie2Idle", 16).Rescue(0, 90).Effect(0, "LevelUp").Sound(0, "Revive");

    private static void ThrowFoesBack(SkillBuilder skill) => skill.Effect(8, "Shockwave").Hit(8, Area.Around(3), Impact.Heavy.KnockingDown(2.5));

    private static SkillBuilder Recover(SkillBuilder skill, string clip, int frames, bool isSteered) =>
        skill.Class($"Character1PassiveRecovery{skill.Id.MinorId}Level1", new RecoverySkill.Info { enableMoveDirection = isSteered }).Clip(clip, frames).Rescue(0, 30).Sound(0, "Dash2", volume: 0.7);

    private void DeclareEquipment()
    {
        Heal(Worn(SkillCategory.Healing, 1), "Heal");
        Heal(Worn(SkillCategory.Healing, 2), "Heal", doses: 8);
        Resurrect(Worn(SkillCategory.Resurrect, 1));
        ThrowFoesBack(Resurrect(Worn(SkillCategory.Resurrect, 2)));
        Recover(Worn(SkillCategory.PassiveRecovery, 1), AnimationName.JUMP_2, 12, isSteered: false).Leap(0, height: 0.7, distance: -1.5, up: 6, down: 5);
        Recover(Worn(SkillCategory.PassiveRecovery, 2), AnimationName.DASH, 9, isSteered: true).Lunge(0, 3.2, frames: 8).Effect(0, "DustDash");
        Recover(Worn(SkillCategory.PassiveRecovery, 3), "Attack2", 14, isSteered: false).Swing(5, Arc.Around(2.2), Impact.Heavy.KnockingDown());

        // Number 0 is the one that a video or a payment gives. It needs no charge.
        ThrowFoesBack(Resurrect(Add(SkillCategory.Resurrect, 0)));
        ThrowFoesBack(Resurrect(Add(SkillCategory.Resurrect, FirstPotion)));
        foreach (var (index, power) in new[] { 0.25, 0.4, 0.6 }.Index())
            Heal(Add(SkillCategory.Healing, FirstPotion + index).Power(power).Costs(new(Charges: 0)), "Potion");
    }
}
