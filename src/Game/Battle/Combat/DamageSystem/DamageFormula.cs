/*
 * Calculates the damage of a hit from the stats and buffs of both fighters. Calculate rolls for a
 * critical hit, builds the attack from flat values and scales, then applies bonuses, resistances,
 * defence and collider weight before the random spread. The helpers each supply one term or factor
 * and keep no state, but the random draws make equal inputs give different results.
 */
namespace Vitrail.Battle;

/// <summary>Turns one hit into a damage number.</summary>
public static class DamageFormula
{
    public const float DAMAGE_REDUCTION_CAP = 0.9f;
    public const float DAMAGE_REDUCTION_FORMULA_CONSTANT_A = 1;
    public const float DAMAGE_REDUCTION_FORMULA_CONSTANT_B = 5000;
    public const float DAMAGE_REDUCTION_FORMULA_CONSTANT_C = 1;

    /// <summary>
    /// These ceilings limit single terms before they are combined; the cap of 0.9 above limits the
    /// finished reduction.
    /// </summary>
    private const float MaxDefense = 6000;
    private const float MaxDefenseScale = 0.5f;
    private const float MaxFlatPiercing = 1000;
    private const float MaxEffectiveDefense = 15000;
    private const float MaxDamageReductionScale = 0.25f;
    private const float MaxSkillResist = 0.5f;
    private const float Spread = 0.05f;

    /// <summary>Not rounded; any positive damage is at least 1. Draws twice: the critical roll, then the spread.</summary>
    /// <param name="skillCategory">Only <see cref="SkillCategory.Skill"/> counts as a skill, which is never critical; the others are attacks.</param>
    /// <param name="skillDamageScale">The power scale of the casting skill.</param>
    /// <param name="damageFrameScale">The damage scale of the hit.</param>
    public static float Calculate(
        SkillCategory skillCategory,
        BakedStatsContainer casterStats,
        BakedStatsContainer casterBuffStats,
        BakedStatsContainer targetStats,
        BakedStatsContainer targetBuffStats,
        out bool isCrit,
        CombatContext.PlayMode playMode,
        EntityRole casterEntityRole,
        float skillDamageScale,
        float damageFrameScale,
        float targetColliderWeight,
        EntityRole targetEntityRole
    )
    {
        var caster = new Side(casterStats, casterBuffStats, casterEntityRole);
        var target = new Side(targetStats, targetBuffStats, targetEntityRole);
        var isSkill = skillCategory == SkillCategory.Skill;
        // The roll stands before the skill check, so a random number is drawn for skills too,
        // although its result is then dropped.
        isCrit = BattleUtils.RandomHit(caster.Sum(StatsType.CriticalChanceScale)) && !isSkill;

        // A skill's power scale is left out here because it is added to the SkillScale buff
        // further down.
        var attack = (isSkill ? 1 : skillDamageScale) * FlatAttack(caster, target, playMode) * damageFrameScale;
        // The flat buff is added after the scale and so is not raised by it: an attack of 100 with
        // AtkScale 0.2 and Atk 30 gives 150.
        var damage = (1 + caster.Buff(StatsType.AtkScale)) * attack + caster.Buff(StatsType.Atk);
        // Buff and power scale add up: 0.5 and 2 multiply the damage by 2.5.
        if (isSkill)
            damage *= caster.Buff(StatsType.SkillScale) + skillDamageScale;
        else if (isCrit)
            damage *= caster.Sum(StatsType.CriticalDmgScale);
        // The bonuses are summed first and applied once, so 0.1 and 0.2 raise the damage by 30
        // percent, not 32.
        damage += BonusScale(caster, target, playMode) * damage;
        damage *= ResistanceFactor(target, isSkill, isCrit) * (1 - Reduction(caster, target)) * targetColliderWeight;

        // Damage of 200 lands between 190 and 210.
        var spread = BattleUtils.RandomRange(damage * (1 - Spread), damage * (1 + Spread));
        return spread <= 0 ? 0 : MathF.Max(spread, 1);
    }

    /// <summary>The share of the damage, 0 to 1, that a defence total absorbs.</summary>
    public static float GetDamageReductionFromDefense(float defense) =>
        DAMAGE_REDUCTION_FORMULA_CONSTANT_A
        * defense
        / (DAMAGE_REDUCTION_FORMULA_CONSTANT_B + DAMAGE_REDUCTION_FORMULA_CONSTANT_C * defense);

    /// <summary>
    /// The stat is looked up only if the roles match, and it must then exist, because a missing one
    /// throws.
    /// </summary>
    public static float GetStatFromEntityRole(BakedStatsContainer container, StatsType statsType, EntityRole role, EntityRole compare) =>
        role == compare ? container.FindStats(statsType)!.BakedFloatValue : 0;

    public static float GetStatFromPlayMode(
        BakedStatsContainer container,
        StatsType statsType,
        CombatContext.PlayMode mode,
        CombatContext.PlayMode compare
    ) => mode == compare ? container.FindStats(statsType)!.BakedFloatValue : 0;

    /// <summary>
    /// Flat bonuses join the attack before the scales and so are multiplied with it. The target's
    /// flat resistance is subtracted only when the caster is a mob.
    /// </summary>
    private static float FlatAttack(Side caster, Side target, CombatContext.PlayMode playMode) =>
        caster.Own(StatsType.Atk)
        + RoleBonus(caster, target.Role, StatsType.MobDamageUp, StatsType.BossDamageUp)
        + GetStatFromPlayMode(caster.Stats, StatsType.PvPDamageUp, playMode, CombatContext.PlayMode.Pvp)
        + GetStatFromPlayMode(caster.Stats, StatsType.PvEDamageUp, playMode, CombatContext.PlayMode.Dungeon)
        - GetStatFromEntityRole(target.Stats, StatsType.MobDamageResistUp, caster.Role, EntityRole.Mob);

    /// <summary>Unlike its flat counterpart, the PvE scale depends on the target's role and not on the play mode.</summary>
    private static float BonusScale(Side caster, Side target, CombatContext.PlayMode playMode) =>
        caster.Own(StatsType.DamageUpScale)
        + RoleBonus(caster, target.Role, StatsType.MobDamageScale, StatsType.BossDamageScale)
        + RoleBonus(caster, target.Role, StatsType.PvEDamageScale, StatsType.PvEDamageScale)
        + GetStatFromPlayMode(caster.Stats, StatsType.PvPDamageScale, playMode, CombatContext.PlayMode.Pvp)
        - GetStatFromEntityRole(target.Stats, StatsType.MobDamageResistScale, caster.Role, EntityRole.Mob);

    /// <summary>
    /// Bosses and mini bosses share a stat, and other roles such as heroes get 0. Passing the same
    /// stat twice makes it count against mobs and bosses alike.
    /// </summary>
    private static float RoleBonus(Side caster, EntityRole targetRole, StatsType againstMobs, StatsType againstBosses) =>
        targetRole switch
        {
            EntityRole.Mob => caster.Own(againstMobs),
            EntityRole.Boss or EntityRole.MiniBoss => caster.Own(againstBosses),
            _ => 0,
        };

    /// <summary>
    /// With defence 5000, DefScale 0.2, PiercingScale 0.5 and flat piercing 1000, the defence is
    /// 5000 * 0.7 - 1000 = 2500. That absorbs 2500 / 7500, about 0.33, and a DamageReductionScale
    /// of 0.4, capped at 0.25, brings the total to about 0.58.
    /// </summary>
    private static float Reduction(Side caster, Side target)
    {
        var scale =
            1 + Math.Clamp(target.Buff(StatsType.DefScale), -1, MaxDefenseScale) - Math.Clamp(caster.Own(StatsType.PiercingScale), 0, 1);
        // Only the target's own defence is capped and scaled. Its flat buff counts only when
        // negative, as a debuff.
        var defense =
            MathF.Min(target.Own(StatsType.Def), MaxDefense) * scale
            + Weakness(target.Buff(StatsType.Def))
            - MathF.Min(caster.Own(StatsType.Piecing), MaxFlatPiercing);
        // Piercing can push the total below zero; the lower bound turns that into no absorption
        // instead of extra damage, and keeps the divisor positive.
        var fromDefense = GetDamageReductionFromDefense(Math.Clamp(defense, 0, MaxEffectiveDefense));
        return MathF.Min(
            MathF.Min(target.Own(StatsType.DamageReductionScale), MaxDamageReductionScale) + fromDefense,
            DAMAGE_REDUCTION_CAP
        );
    }

    /// <summary>
    /// Subtracting a weakness raises the factor: a PvEResistScale of -0.2 gives 1.2, while a
    /// positive one leaves it at 1. For a skill, an own resistance of 0.3 and a buff of -0.1 give 1
    /// - 0.3 + 0.1 = 0.8.
    /// </summary>
    private static float ResistanceFactor(Side target, bool isSkill, bool isCrit)
    {
        var factor = 1 - Weakness(target.Own(StatsType.PvEResistScale));
        if (isSkill)
            factor *=
                1 - MathF.Min(target.Own(StatsType.SkillResistScale), MaxSkillResist) - Weakness(target.Buff(StatsType.SkillResistScale));
        if (isCrit)
            factor *= 1 - Weakness(target.Own(StatsType.CriticalDmgResistScale)) - Weakness(target.Buff(StatsType.CriticalDmgResistScale));
        return factor;
    }

    /// <summary>For stats of which only a negative value has an effect.</summary>
    private static float Weakness(float value) => MathF.Min(value, 0);

    public sealed record Result(float OutputDamage, float HpLost);

    /// <summary>Named intermediate values, for debugging a calculation.</summary>
    public sealed class Report
    {
        private readonly List<(string Name, float Value)> items = [];

        public void Add(string name, float value) => items.Add((name, value));

        /// <summary>
        /// Lines follow the order of the Add calls, and a repeated name gives a repeated line.
        /// </summary>
        public string Show() => string.Concat(items.Select(item => $"{item.Name}:{item.Value}\n"));
    }

    /// <summary>
    /// Keeps a fighter's own stats apart from the buffs, because many terms cap or ignore just one
    /// of them. Both containers must hold the stats that are read from them; a missing one throws.
    /// </summary>
    private readonly record struct Side(BakedStatsContainer Stats, BakedStatsContainer BuffStats, EntityRole Role)
    {
        public float Own(StatsType type) => Stats.FindStats(type)!.BakedFloatValue;

        public float Buff(StatsType type) => BuffStats.FindStats(type)!.BakedFloatValue;

        public float Sum(StatsType type) => Own(type) + Buff(type);
    }
}
