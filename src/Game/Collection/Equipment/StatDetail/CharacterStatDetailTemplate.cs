/*
 * Builds the stats page: a mask behind a window with four stat sections, the set bonuses and a
 * close button. The arrays decide which stats appear, where and in what order. Section turns each
 * entry into a row that carries its stat type, and CharacterStatDetail later gathers those rows
 * and fills them by that type. The page stays hidden until Show activates it.
 */
namespace Vitrail.Collection;

internal static class CharacterStatDetailTemplate
{
    /// <summary>Five slots allow the three bonuses of one set, or fewer of two sets.</summary>
    private const int SetBonusLines = 3;

    /// <summary>
    /// Also sets the width of the set bonus table, which spans two sections and the margin between
    /// them: 660 plus Look.Margin.
    /// </summary>
    private const int SectionWidth = 330;

    /// <summary>
    /// Adding a type here is enough to get a filled row, because the view finds rows by component
    /// and not by name.
    /// </summary>
    private static readonly StatType[] Offense =
    [
        StatType.Atk,
        StatType.CriticalDmgScale,
        StatType.CriticalChanceScale,
        StatType.DamageUpScale,
        StatType.BossDamageScale,
        StatType.PvPDamageScale,
        StatType.PiercingScale,
    ];
    /// <summary>
    /// The row for DamageReductionScale shows more than the bare stat: GetShownValue adds the share
    /// from defense.
    /// </summary>
    private static readonly StatType[] Defense = [StatType.Hp, StatType.Def, StatType.DamageReductionScale, StatType.SkillResistScale];
    private static readonly StatType[] Tactic = [StatType.SkillScale, StatType.CDReductionScale, StatType.AetherGainUpScale];
    private static readonly StatType[] Survivability =
    [
        StatType.PowerUpDropRate,
        StatType.ItemDropRate,
        StatType.ExpBonus,
        StatType.BloodShardBonus,
        StatType.HealingUpScale,
    ];

    /// <summary>Hidden at first; it belongs at the end of a page, which it covers.</summary>
    public static SceneObject Make(string name) =>
        Kit.Column(
                name,
                Kit.Mask("btn_detail").FadeIn(),
                Kit.Frame(
                        "window",
                        Kit.Text("lb_title", "STATS", TextLook.Title),
                        Kit.Row(
                                Section("table_offense", "STAT_GROUP_OFFENSE", Offense),
                                Section("table_defense", "STAT_GROUP_DEFENSE", Defense),
                                Kit.Column(
                                    Section("table_tactic", "STAT_GROUP_TACTIC", Tactic),
                                    Section("table_survivability", "STAT_GROUP_SURVIVABILITY", Survivability)
                                )
                            )
                            .Gap(Look.Margin),
                        SetBonuses(),
                        Kit.CloseButton().Dock(Pivot.TopRight, 12, 12)
                    )
                    .Stretch(false)
            )
            .Fill()
            .With(new Panel { Depth = 10 })
            .With(new CharacterStatDetail())
            .Hidden();

    /// <summary>
    /// Puts the heading above the rows, so the four defense stats give a column of five children.
    /// </summary>
    private static SceneObject Section(string name, string title, StatType[] stats) =>
        Kit.Column(name, [Kit.Text("lb_group", title, TextLook.Heading), .. stats.Select(Row)])
            .Gap(4)
            .Width(SectionWidth)
            .Align(Pivot.TopLeft);

    /// <summary>
    /// Atk gives an object named stat_Atk with the text key STAT_Atk, so a newly listed stat needs
    /// a text under such a key.
    /// </summary>
    private static SceneObject Row(StatType type) => Kit.Value($"stat_{type}", $"STAT_{type}").With(new CharacterStatDetailRowView(type));

    /// <summary>
    /// Makes the lines bonus_0 to bonus_2. The view switches off the ones it doesn't need, and the
    /// whole block with its heading when no bonus is active.
    /// </summary>
    private static SceneObject SetBonuses() =>
        Kit.Column(
                "setBonuses",
                Kit.Text("lb_group", "SET_BONUS", TextLook.Heading),
                Kit.Column("tableSetBonus", Enumerable.Range(0, SetBonusLines).Select(i => Kit.SetBonus($"bonus_{i}")))
                    .Gap(4)
                    .Width(2 * SectionWidth + Look.Margin)
            )
            .Gap(4)
            .Align(Pivot.Left);
}
