/*
 * Gives this hero her own classes and modifiers for passive and recovery skills. Find and Worn
 * pick the entry by category and number, and the chained calls set what it does. Effects that
 * answer a hit wait for ReactionEvent, which the skill class raises, so both sides must name the
 * same event.
 */
using static Vitrail.Battle.SkillCategory;
using static Vitrail.Tables.Modifiers;

namespace Vitrail.Tables;

public sealed partial class ZorivMoves
{
    /// <summary>
    /// Shared by the slowing curse and the one on defence, so both last equally long.
    /// </summary>
    private const float CurseSeconds = 3;

    /// <summary>
    /// The class raises ReactionEvent on a hit and OnEnemy waits for that same event to apply the
    /// curse. With two different ids the curse would never land.
    /// </summary>
    private static void Curse(SkillBuilder skill, string className, BaseModifierConfig curse) =>
        skill.Class(className, new ApplyModifierOnHitSkill.Info { eventIdOfModifier = ReactionEvent, targetStack = 1 }).OnEnemy(When.Event(ReactionEvent), curse);

    /// <summary>Two of the helmets and all chest armour lend other skills than to the other heroes.</summary>
    private void DeclareOwnPassives()
    {
        foreach (var helmet in new[] { 1, 2, 4 }) Find(PassiveStat, helmet, 1).Class("Character3PassiveStat");
        Worn(PassiveStat, 3).Class("Character3PassiveStat3Level1").Self(0, new CooldownModifierConfig { cdReduction = 1, rcReduction = 1, duration = WholeBattle });

        // A fight fills the bar of Glow in about twelve seconds; this adds the power's share of that.
        Worn(PassiveStat, 5).Class("Character3PassiveStat5Level1").Self(0, new AetherRecoveryModifierConfig { amount = 100 * Units.PointsOfGlow, period = 12, duration = WholeBattle });

        Curse(Worn(PassiveEvent, 1), "Character3PassiveEvent1Level1", new MoveSpeedModifierConfig { percentage = -1, duration = CurseSeconds });
        Curse(Worn(PassiveEvent, 2), "Character3PassiveEvent2Level1", Stat(StatsType.DefScale, -1, CurseSeconds));
        Worn(PassiveEvent, 3).Class("Character3PassiveEvent3Level1", new Dominance2Skill.Info { value = 1 });
        // The shield, the modifier attached to it and the icon each carry their own 8, so change
        // all three together.
        Worn(PassiveEvent, 4).Class("Character3PassiveEvent4Level1", Reacting(On(EventBasedSkill.EventName.OnBeHit, cooldown: 20 * 30)))
            .Self(When.Event(ReactionEvent), new HpShieldModifierConfig { percent = 1, duration = 8, attachModifier = Stat(StatsType.DefScale, 0, 8) }.Showing("Passives/Ward", 8));
        Worn(PassiveEvent, 5).Class("Character3PassiveEvent5Level1").Self(0, new LifeStealModifierConfig { percent = 1, duration = WholeBattle });
    }

    /// <summary>The blow of her third recovery holds foes still in place of throwing them.</summary>
    private void DeclareOwnRecoveries()
    {
        // Recoveries 1 and 2 share a class and differ only in whether a direction may be given.
        Find(PassiveRecovery, 1, 1).Class("Character3PassiveRecovery", new RecoverySkill.Info());
        Find(PassiveRecovery, 2, 1).Class("Character3PassiveRecovery", new RecoverySkill.Info { enableMoveDirection = true });
        // A graze with a lock of 30 frames added, so the foe is stopped and not thrown.
        var holding = Impact.Graze.Plus(new LockFrameModifierConfig { durationInFramesForTarget = 30 });
        Worn(PassiveRecovery, 3).Class<Character3PassiveRecovery3Level1>(new RecoverySkill.Info()).Clip("Attack2", 14).Rescue(0, 30).Sound(0, "Dash2", volume: 0.7).Swing(5, Arc.Around(2.2), holding);
    }
}
