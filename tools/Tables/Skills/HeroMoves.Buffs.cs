using static Vitrail.Battle.EventBasedSkill;
using static Vitrail.Tables.Modifiers;

namespace Vitrail.Tables;

public abstract partial class HeroMoves
{
    /// <summary>How long the buffs last with which a room begins.</summary>
    private const float OpeningSeconds = 20;
    private const int MendingFrames = 5 * (int)Units.FramesPerSecond;

    /// <summary>Once in a battle. The power is the seconds of safety.</summary>
    private static void SurviveDeath(SkillBuilder skill)
    {
        const double HealthLeft = 0.1;
        var rescue = On(EventName.ReceiveFatalDamage, cooldown: Units.WholeBattle);
        rescue.actions.Add(new Blood { health = Units.Number(HealthLeft / skill.Row.Power) });
        skill.Class<EventBasedSkill>(Reacting(rescue)).Rescue(When.Event(ReactionEvent), (int)(skill.Row.Power * Units.FramesPerSecond))
            .Effect(When.Event(ReactionEvent), "LevelUp", follows: true).Sound(When.Event(ReactionEvent), "Revive");
    }

    private void DeclareBuffs()
    {
        foreach (var (type, amounts) in BuffTables.Amounts)
            foreach (var (index, amount) in amounts.Index())
                DeclareBuff(Passive((int)type + 1, index + 1, SkillCategory.Buff).Power(amount), type, (float)amount);
    }

    private void DeclareBuff(SkillBuilder skill, BuffType type, float amount)
    {
        var icon = BuffTables.IconOf(type);
        switch (type)
        {
            case BuffType.ScaleDamage: Raise(skill, StatsType.DamageUpScale); break;
            case BuffType.Lifesteal: Raise(skill, StatsType.LifeStealScale); break;
            case BuffType.SkillScale: Raise(skill, StatsType.SkillScale); break;
            case BuffType.CritChance: Raise(skill, StatsType.CriticalChanceScale); break;
            case BuffType.HPScale: skill.Class<MaxHealthSkill>(); break;
            case BuffType.CdReduction: skill.Self(0, new CooldownModifierConfig { cdReduction = amount, rcReduction = amount, duration = WholeBattle }); break;
            case BuffType.HealOvertime: skill.Repeat(0, ReactionEvent, Units.WholeBattle / MendingFrames, MendingFrames).Self(When.Event(ReactionEvent), Healing(amount, WholeBattle)); break;
            case BuffType.Block: skill.Self(0, new DefenseOnDamagedModifierConfig { rate = amount, percent = DamageSystem.MAX_PERCENT_REDUCE_DAMAGE, duration = WholeBattle }); break;
            case BuffType.LowHPDamage: WhileHealth(skill, StatsType.DamageUpScale, threshold: 0.35f, isBelow: true); break;
            case BuffType.HighHPDamage: WhileHealth(skill, StatsType.DamageUpScale, threshold: 0.7f, isBelow: false); break;
            case BuffType.StartDMGBuff: skill.Icon(icon).Self(0, Stat(StatsType.DamageUpScale, amount, OpeningSeconds)); break;
            case BuffType.StartDEFBuff: skill.Icon(icon).Self(0, Stat(StatsType.DamageReductionScale, amount, OpeningSeconds)); break;
            case BuffType.FatalImmune: SurviveDeath(skill.Icon(icon)); break;
            case BuffType.Flamecloak: skill.Aura(0, "Passives/FlameCloak").Hit(0, Area.Around(1.7), Impact.Graze, damage: 1, frames: Units.WholeBattle, every: 30); break;
            case BuffType.SummonSword: SummonSword(skill); break;
            default: throw new ArgumentException($"{type} has no skill");
        }
    }

    /// <summary>Hovers over the shoulder and strikes along with the hero's attacks.</summary>
    private void SummonSword(SkillBuilder skill) => skill
        .Class<EventBasedSkill>(Reacting(On(EventName.CastSkill, cooldown: 24, [.. Ids(SkillCategory.NormalAttack, ComboPowers[0].Length), .. Ids(SkillCategory.AirAttack, 3)])))
        .Aura(0, "Passives/Sword", x: -0.7, y: 2.25).Sound(When.Event(ReactionEvent), "Throw1", volume: 0.5)
        .Shoot(When.Event(ReactionEvent), new("Passives/Sword", Speed: 18) { X = -0.4, Y = 2.1, Angle = -16, Radius = 0.5, Frames = 12, EndEffect = "PickUp" }, Impact.Graze);
}
