/*
 * Builds one equipment table for each hero, from the looks in EquipmentCatalog and the skills that
 * hero can use. Generate names the tables and Table fills them: Piece describes what can be worn,
 * WeaponSkills and Worn give a row to each skill and level, and Bonus gives those rows one shape.
 * Rows hold only what a level adds to the first, except for set skills and buffs, whose full
 * amount stands in the damage field. Pieces refer to skills by number, so the numbers here have to
 * agree with EquipmentSkills and MoveList.
 */
namespace Vitrail.Tables;

/// <summary>The pieces as each hero wears them: main stats, skills and what these gain.</summary>
public sealed class EquipmentGenerationTables : ITableGenerator
{
    /// <summary>
    /// Weapon skills and ordinary passive skills get rows for levels 1 to this one, and a rarity
    /// numbered above it would find none. In WeaponSkills whole-number division makes the gains
    /// alternate: at level 6 a skill of power 2 and cooldown 10 has 6 / 2 = 3 steps of damage, 0.15
    /// * 2 * 3 = 0.9, and (6 - 1) / 2 = 2 steps of cooldown, 0.06 * 10 * 2 = 1.2 seconds.
    /// </summary>
    private const int SkillLevels = 6;

    /// <summary>Signature stats of the named weapons by style, then of wings. They apply at every rarity.</summary>
    private static readonly (SignatureStyle Style, StatType Stat, double Value)[] Signatures =
    [
        (SignatureStyle.Signature1, StatType.CriticalChanceScale, 0.04),
        (SignatureStyle.Signature2, StatType.SkillScale, 0.06),
        (SignatureStyle.Signature3, StatType.BossDamageScale, 0.08),
        (SignatureStyle.Signature4, StatType.DamageUpScale, 0.03),
    ];

    /// <summary>
    /// Group 1 has the bare name, while group 3 gets "EquipmentGenerationConfigChar3". Select is
    /// lazy, so a table is built only when the caller reaches it.
    /// </summary>
    public IEnumerable<(string Name, object Table)> Generate() =>
        HeroTables.All.Select(hero => (hero.Group == 1 ? "EquipmentGenerationConfig" : $"EquipmentGenerationConfigChar{hero.Group}", Table(hero)));

    /// <summary>
    /// PassiveStat and Passive use the same numbers for the sets, so Worn keeps the one that
    /// EquipmentSkills yields first, and both have to grow alike. The skill of the hero's own set
    /// is numbered above OfSets and gets a single row: own set 1 becomes "Skill11_1" with its whole
    /// power, 0.15. Buff numbers are the enum value plus 1, as in HeroSkillTables. A repeated key
    /// makes ToDictionary throw.
    /// </summary>
    private static object Table(Hero hero) => new
    {
        equipments = EquipmentCatalog.Looks.ToDictionary(look => $"{look.Slot}_{look.Id}", look => Piece(hero, look)),
        activeSkills = WeaponSkills(hero).ToDictionary(row => row.Key, row => row.Row),
        passiveStatSkills = Worn(hero, SkillCategory.PassiveStat, SkillCategory.Passive),
        passiveEventSkills = Worn(hero, SkillCategory.PassiveEvent),
        passiveRecoverySkills = Worn(hero, SkillCategory.PassiveRecovery),
        healingSkills = Worn(hero, SkillCategory.Healing),
        resurrectSkills = Worn(hero, SkillCategory.Resurrect),
        signatureStats = Signatures.ToDictionary(signature => $"{signature.Style}", signature => new { signatureStyle = signature.Style, statType = signature.Stat, statValue = signature.Value }),
        buffSkills = (from buff in BuffTables.Amounts from amount in buff.Value.Index() select (Number: (int)buff.Key + 1, Level: amount.Index + 1, amount.Item))
            .ToDictionary(buff => $"{SkillCategory.Buff}{buff.Number}_{buff.Level}", buff => Bonus(buff.Number, buff.Level, damage: buff.Item)),
    };

    /// <summary>
    /// A weapon fills three slots with active skills and leaves the type empty; other pieces fill
    /// only the first slot, with a passive skill and its type. Main stats are worked out for each
    /// rarity here, because they depend on the hero as well as the look.
    /// </summary>
    private static object Piece(Hero hero, EquipmentVisual look)
    {
        var isWeapon = look.Slot == EquipmentType.Weapon;
        // Only the chosen branch runs, so a weapon is never passed to ToEquipmentSkillType.
        int? kind = isWeapon ? null : (int)look.Slot.ToEquipmentSkillType();
        // Named weapons carry skills 1, 3 and 4, and other weapons 1, 2 and 4; the weapon of the
        // first night counts with the latter although it is named. Named is cast straight to
        // SignatureStyle, so the order of the named weapons has to follow the numbers of that
        // enum. Wings are tested first and share Signature4.
        return new
        {
            type = look.Slot,
            visualId = look.Id,
            style = isWeapon ? look.StyleOf(hero) : 1,
            signatureStyle = look.Wing > 0 ? SignatureStyle.Signature4 : (SignatureStyle)look.Named,
            common = EquipmentBalance.MainStat(hero, look, Rarity.Common),
            uncommon = EquipmentBalance.MainStat(hero, look, Rarity.Uncommon),
            magic = EquipmentBalance.MainStat(hero, look, Rarity.Magic),
            rare = EquipmentBalance.MainStat(hero, look, Rarity.Rare),
            legendary = EquipmentBalance.MainStat(hero, look, Rarity.Legendary),
            ultimate = EquipmentBalance.MainStat(hero, look, Rarity.Ultimate),
            skillIdSlot1 = isWeapon ? 1 : EquipmentSkills.NumberOn(look),
            skillTypeSlot1 = kind,
            skillIdSlot2 = Weapon(look is { Named: > 0, Id: not EquipmentCatalog.WeaponOfFirstNight } ? 3 : 2),
            // A battle has three skill buttons, and the last one is for the skill that costs Glow.
            skillIdSlot3 = Weapon(4),
        };

        // Null marks a slot that the piece doesn't have, where 0 would read as a skill number.
        int? Weapon(int skill) => isWeapon ? skill : null;
    }

    /// <summary>Every second level adds power; those between make the skill ready sooner.</summary>
    private static IEnumerable<(string Key, object Row)> WeaponSkills(Hero hero) =>
        from style in Enumerable.Range(1, 3)
        from number in Enumerable.Range(1, HeroMoves.SkillsOfWeapon)
        let skill = MoveList.Of(hero.Group).Find(SkillCategory.Skill, number, style).Row
        from level in Enumerable.Range(1, SkillLevels)
        select ($"Skill{number}_{level}_{style}",
            Bonus(number, level, style, Math.Round(0.15 * skill.Power * (level / 2), 2), Math.Round(0.06 * skill.Cost!.Cooldown!.Value * ((level - 1) / 2), 1)));

    /// <summary>Screens that explain sets look their skill up as "Skill" with number and level.</summary>
    private static Dictionary<string, object> Worn(Hero hero, params SkillCategory[] categories) =>
        (from skill in EquipmentSkills.Of(hero).Where(skill => categories.Contains(skill.Category)).DistinctBy(skill => skill.Number)
         from level in Enumerable.Range(1, skill.Number > EquipmentSkills.OfSets ? 1 : SkillLevels)
         select (skill, level))
        .ToDictionary(row => $"Skill{row.skill.Number}_{row.level}", row => row.skill.Number > EquipmentSkills.OfSets
            ? Bonus(row.skill.Number, 1, damage: row.skill.Power)
            : Bonus(row.skill.Number, row.level, 1, Math.Round(row.skill.Growth * (row.level - 1), 3), row.skill.Faster * (row.level - 1), GainText(row.skill)));

    /// <summary>"Attack +5%" grows by "+1%", which is no damage.</summary>
    private static string? GainText(EquipmentSkillSpec skill) => skill.Growth == 0 ? null : skill.Power >= 1 ? "SKILL_GAIN_FORMAT" : "SKILL_GAIN_PERCENT_FORMAT";

    /// <summary>What is 0 is left out; these are the longest sheets that there are.</summary>
    private static object Bonus(int skill, int level, int style = 1, double damage = 0, double cooldown = 0, string? text = null) => new
    {
        skillId = skill,
        level,
        playStyle = style,
        damageScaleBonus = damage == 0 ? (double?)null : damage,
        cooldownReduce = cooldown == 0 ? (double?)null : cooldown,
        descLocalizeKey = text,
    };
}
