/*
 * Pairs patterns for the English texts of effects with the measurement on a Bench that shows
 * whether their number holds. Of searches the table from the top and returns the first gauge whose
 * pattern yields a number, or null. Callers run its Measure with and without the effect, and
 * Compare turns both values into the unit of the promise. SkillDamage and Cooldown stand outside
 * the table, so Of does not return them and callers name them directly. CountedElsewhere holds the
 * stat types that HeroPromises.CheckBonuses passes over.
 */
using static Vitrail.Playtest.Change;

namespace Vitrail.Playtest;

/// <summary>The promises of passives, blessings, bonuses and companions. The first that fits a text counts.</summary>
internal static class Gauges
{
    /// <summary>
    /// Order matters: entries with a condition stand before the general ones that would fit the
    /// same text. "Below 35% health, your damage rises by 20%" also fits the general damage entry,
    /// which would measure an unwounded hero and miss the gain. The number is read where # stands,
    /// here 20% and thus 0.2, not 35%. As the percent sign is optional in #, (?&lt;=%) demands it:
    /// "Attack + 12%" is compared as a share, while "Attack + 120" falls through to the entry
    /// ending in $ and is compared in points.
    /// </summary>
    private static readonly Gauge[] All =
    [
        // What happens first is in the text too.
        new("^A defeated foe raises your attack by #", Gain, bench => bench.Kill().HeroHit()),
        new("^A blow that defeats foes gives back # of your health", Difference, bench => bench.Wound(0.5).Kill().Health.Percent),
        new("^When you are hit, you take # less damage", Difference, bench => bench.BeHit().Protection()),
        new("^A dash raises your critical chance by #", Difference, bench => bench.Play("dash wait*4").CriticalChance()),
        new("^Every hit you take fills your Glow by #", Difference, bench => bench.BeHit().Glow),
        new("^Your hits slow foes by #", Saving, bench => bench.Strike().SpeedOf(bench.Foe)),
        new("^Your hits lower the foe’s defence by #", Saving, bench => bench.Strike().FeltDefence(bench.Foe)),
        new("^When you are hit, a shield worth # of your health", Gain, bench => bench.BeHit().Health.MaxHealth),
        new("^Below 35% health, your damage rises by #", Gain, bench => bench.Wound(0.2).HeroHit()),
        new("^Above 70% health, your damage rises by #", Gain, bench => bench.HeroHit()),
        new("^Below half your health you take # less damage", Difference, bench => bench.Wound(0.4).Protection()),
        new("^Foes below 30% health take # more damage", Gain, bench => bench.WoundFoe(0.2).HeroHit()),
        new("^A deadly hit leaves you standing, safe for # s", Difference, bench => bench.SafeSecondsAfterDeath()),
        new("^With a chance of #, a hit does 80% less damage", Difference, bench => bench.BlockedShare()),
        new("^Every blow burns on for # of your attack", Difference, bench => bench.DamageOfBlow()),
        new("^A sword fights beside you for # damage", Difference, bench => bench.DamageOfBlow()),
        new("^Burns foes who come close for # damage", Difference, bench => bench.DamageOfNearness()),
        new("^Every skill heals you by # of your health", Difference, bench => bench.Wound(0.5).Cast().Health.Percent),
        new("# of your damage comes back as health", Difference, bench => bench.StolenShare()),
        new("^A raven shoots whenever you strike: # damage with 8 shots", Whole, bench => bench.DamageWithRaven()),
        new("^Gives the next blow back: #", Whole, bench => bench.DamageOfParry()),
        new("^Shards circle you .*: # damage every 4 s", Whole, bench => bench.DamageOfShards()),
        new("^You heal # of your health every", Difference, bench => bench.Wound(0.5).Play("wait*155").Health.Percent),
        new("[Cc]ritical chance (rises by |by |\\+ ?)#", Difference, bench => bench.CriticalChance()),
        new("[Cc]ritical damage (rises by |by |\\+ ?)#", Difference, bench => bench.CriticalFactor()),
        new("[Ss]kill damage (\\(of attack\\) )?(rises by |by |\\+ ?)#", Gain, bench => bench.HeroHit(SkillCategory.Skill)),
        new("[Dd]amage to bosses (by |\\+ ?)#", Gain, bench => bench.HeroHit(foeRole: EntityRole.Boss)),
        new("^Damage in duels \\+ ?#", Gain, bench => bench.HeroHit()) { PlayMode = CombatContext.PlayMode.Pvp },
        new("[Aa]ttack (rises by |by |\\+ ?)#(?<=%)", Gain, bench => bench.HeroHit()),
        new("^Attack \\+ ?#$", Difference, bench => bench.HeroHit()),
        new("([Dd]amage (rises by |\\+ ?)#|# more damage)", Gain, bench => bench.HeroHit()),
        new("(^All foes but bosses hurt you # less|^Resistance to common foes \\+ ?#)", Saving, bench => bench.FoeHit()),
        new("^Resistance to skills \\+ ?#", Saving, bench => bench.FoeHit(SkillCategory.Skill)),
        new("(take # less damage|^Protection \\+ ?#)", Difference, bench => bench.Protection()),
        new("^Defence \\+ ?#(?<=%)", Gain, bench => bench.FeltDefence(bench.Hero)),
        new("^Defence \\+ ?#$", Difference, bench => bench.FeltDefence(bench.Hero)),
        new("^Piercing \\+ ?#", Saving, bench => bench.FeltDefence(bench.Foe)),
        new("[Cc]ooldowns (are )?(\\+ ?)?#", Saving, bench => bench.CooldownOfSkill()),
        new("^Healing \\+ ?#", Gain, bench => bench.Mending()),
        new("([Hh]ealth rises by #|^Health \\+ ?#(?<=%))", Gain, bench => bench.Health.MaxHealth),
        new("^Health \\+ ?#$", Difference, bench => bench.Health.MaxHealth),
        new("it heals you by # of your health", Difference, bench => bench.Health.Percent),
        new("you move # faster", Gain, bench => bench.SpeedOf(bench.Hero)),
        new("(^Glow gain \\+ ?#|gain # more Glow)", Gain, bench => bench.GlowOfHits()),
        new("^Glow refills # faster", Difference, bench => bench.Play("wait*365").Glow / 5000.0),
        new("^Heals # of your health", Difference, bench => bench.Wound(0.1).Use().Play("wait*260").Health.Percent),
        new("you stand up (again )?with # of your health", Difference, bench => bench.Die().Use().Play("wait*20").Health.Percent),
    ];

    /// <summary>In multiples of the attack.</summary>
    public static readonly Gauge SkillDamage = new("# damage", Whole, bench => bench.DamageOfSkill($"{bench.Skill} wait*130"));

    /// <summary>Stands beside another promise.</summary>
    public static readonly Gauge Cooldown = new("Ready again after # s", Difference, bench => bench.Use().CooldownOf(bench.Skill!));

    /// <summary>What is paid after a battle, and what a companion lends. The tests of rewards and of heroes' stats count these.</summary>
    public static readonly StatType[] CountedElsewhere =
    [
        StatType.AeonAtkUp,
        StatType.AeonAtkScale,
        StatType.ItemDropRate,
        StatType.ExpBonus,
        StatType.BloodShardBonus,
        StatType.EssenceScale,
        StatType.OculusScale,
        StatType.NectarScale,
        StatType.CoinScale,
    ];

    /// <summary>Null if the text promises nothing of the kind.</summary>
    public static Gauge? Of(string text) => Array.Find(All, gauge => gauge.PromiseOf(text) != null);
}
