/*
 * Builds the table BuffConfig and the buffs' icons. Generate writes a sheet named define, which
 * leads from a hero's group to that hero's sheet, then a sheet for each hero from Rows, and last a
 * recoloured picture for each entry of Pictures. Rows reads Amounts, so a buff needs an entry in
 * both dictionaries; IconOf gives rows and pictures the same name.
 */
namespace Vitrail.Tables;

/// <summary>The buffs of the tower and the boss mode, with their texts.</summary>
public sealed class BuffTables : ITableGenerator
{
    /// <summary>Buffs of the tower and the boss mode: the amounts of their three levels, by number.</summary>
    public static readonly Dictionary<BuffType, double[]> Amounts = new()
    {
        [BuffType.ScaleDamage] = [0.1, 0.2, 0.3],
        [BuffType.Lifesteal] = [0.02, 0.03, 0.04],
        [BuffType.CdReduction] = [0.1, 0.18, 0.25],
        [BuffType.SkillScale] = [0.15, 0.3, 0.45],
        [BuffType.CritChance] = [0.08, 0.14, 0.2],
        [BuffType.HealOvertime] = [0.01, 0.015, 0.02],
        [BuffType.HPScale] = [0.1, 0.2, 0.3],
        [BuffType.Block] = [0.08, 0.14, 0.2],
        [BuffType.LowHPDamage] = [0.2, 0.35, 0.5],
        [BuffType.FatalImmune] = [1, 2, 3],
        [BuffType.StartDMGBuff] = [0.3, 0.45, 0.6],
        // The damage formula caps a reduction at a quarter.
        [BuffType.StartDEFBuff] = [0.15, 0.2, 0.25],
        [BuffType.Flamecloak] = [0.3, 0.5, 0.7],
        [BuffType.HighHPDamage] = [0.15, 0.25, 0.35],
        [BuffType.SummonSword] = [0.4, 0.6, 0.8],
    };

    /// <summary>
    /// Read by the index of the amount, so a fourth amount for a buff needs a fourth numeral here,
    /// or Rows fails with an index out of range.
    /// </summary>
    private static readonly string[] Levels = ["I", "II", "III"];

    /// <summary>
    /// The icon to take, the part of its palette to replace, and the new colour. A buff that is
    /// only in Amounts would get rows naming an icon that Generate doesn't make.
    /// </summary>
    private static readonly Dictionary<BuffType, (string Icon, string Part, string Color)> Pictures = new()
    {
        [BuffType.ScaleDamage] = ("sword", "steel", "f0b043"),
        [BuffType.Lifesteal] = ("heart", "red", "c22f45"),
        [BuffType.CdReduction] = ("clock", "cream", "5fc9e8"),
        [BuffType.SkillScale] = ("lightning", "gold", "a866e0"),
        [BuffType.CritChance] = ("star", "gold", "f7d34f"),
        [BuffType.HealOvertime] = ("heart", "red", "6cc26a"),
        [BuffType.HPScale] = ("heart", "red", "f08a8a"),
        [BuffType.Block] = ("shield", "accent", "5fc9e8"),
        [BuffType.LowHPDamage] = ("swords", "steel", "c22f45"),
        [BuffType.FatalImmune] = ("skull", "cream", "f4ead2"),
        [BuffType.StartDMGBuff] = ("swords", "steel", "f0b043"),
        [BuffType.StartDEFBuff] = ("shield", "accent", "f0b043"),
        [BuffType.Flamecloak] = ("flame", "amber", "ff8f3a"),
        [BuffType.HighHPDamage] = ("swords", "steel", "6cc26a"),
        [BuffType.SummonSword] = ("sword", "steel", "a890e0"),
    };

    /// <summary>Category and number; the skills are in the heroes' own tables.</summary>
    public static string SkillOf(BuffType buff) => $"{SkillCategory.Buff}{(int)buff + 1}";

    public IEnumerable<(string Name, object Table)> Generate()
    {
        var table = new Dictionary<string, object> { ["define"] = HeroTables.All.ToDictionary(hero => $"{hero.Group}", hero => new { sheetName = hero.Name, character = hero.Group }) };
        // Numbers run on through a hero's buffs: with three levels each, ScaleDamage has rows 1 to
        // 3 and Lifesteal 4 to 6. A buff put in the middle of Amounts shifts the rows after it.
        foreach (var hero in HeroTables.All) table[hero.Name] = Rows(hero).Index().ToDictionary(row => $"{row.Index + 1}", row => row.Item);
        yield return ("BuffConfig", table);
        foreach (var (buff, (icon, part, color)) in Pictures) yield return ($"Pictures/SkillIcon/{IconOf(buff)}", EquipmentIcons.Recoloured(icon, (part, color)));
    }

    private static IEnumerable<object> Rows(Hero hero) =>
        from buff in Amounts
        from level in Enumerable.Range(0, buff.Value.Length)
        let term = $"BUFF_{buff.Key}".ToUpperInvariant()
        let isTime = buff.Key == BuffType.FatalImmune
        select new
        {
            // The levels of a buff share name, text and icon; skillId, amount and levelString tell
            // them apart. Amounts are stored as fractions and written as percent, so 0.015 becomes
            // 1.5, and rounding removes the tail that the multiplication may leave. FatalImmune is
            // in seconds and stays as it is.
            name = $"{term}_NAME",
            icon = IconOf(buff.Key),
            buffType = buff.Key,
            description = $"{term}_DESC",
            skillId = $"{hero.Group}_{SkillOf(buff.Key)}_{level + 1}",
            amount = isTime ? buff.Value[level] : Math.Round(100 * buff.Value[level], 1),
            unitString = isTime ? " s" : "%",
            levelString = Levels[level],
        };

    public static string IconOf(BuffType buff) => $"icon_buff_{buff}";
}
