/*
 * Builds the object tree of one hero editor: number inputs, a stage for the figures, stat labels
 * and the equipment panel. The object names match the child fields of the two views attached here,
 * so rename both together. The order of the slots and of the buttons in a slot matters too,
 * because the equipment view finds them by position.
 */
namespace Vitrail.Lobby;

internal static class DeveloperCharacterViewTemplate
{
    private const int CellSize = 58;

    /// <summary>Interface units for each unit of a figure.</summary>
    private const float FigureScale = 84;

    /// <summary>
    /// The stage scale of 84 also applies to offsets inside it: the pet's -1.6 puts it about 134
    /// interface units left of the hero.
    /// </summary>
    public static SceneObject Build() =>
        Kit.Frame(
                nameof(DeveloperCharacterView),
                Kit.Row(
                    DeveloperScreenTemplate.Number("input_groupId", "Hero"),
                    DeveloperScreenTemplate.Number("input_subId", "Variant"),
                    DeveloperScreenTemplate.Number("input_level", "Level")
                ),
                Kit.Row(DeveloperScreenTemplate.Number("input_headId", "Head"), DeveloperScreenTemplate.Number("input_bodyId", "Body")),
                Kit.Row(
                    Kit.Group("stage", 300, 210).With(Kit.Group("modelContainer").At(40, -90).Scaled(FigureScale)),
                    Kit.Column(
                            Kit.Text("lb_hero", TextLook.Title),
                            Kit.Text("lb_level", TextLook.Heading),
                            Kit.Value("attack", "STAT_Atk", label: "lb_attack"),
                            Kit.Value("hp", "STAT_Hp", label: "lb_hp"),
                            Kit.Value("def", "STAT_Def", label: "lb_def")
                        )
                        .Gap(6)
                        .Grow()
                ),
                Equipment()
            )
            .Align(Pivot.Top)
            .Padding(18)
            .Width(610)
            .With(new DeveloperCharacterView());

    /// <summary>
    /// The seven equipment slots come first, then the sub-weapon at index 7 and the pet at index 8,
    /// as the view expects. Nine cells of 58 with eight gaps of 5 take 562 units of the frame's
    /// 610, so there is little room for another.
    /// </summary>
    private static SceneObject Equipment() =>
        Kit.Column(
                "EquipmentView",
                Kit.Row(
                        "table_equipment",
                        [.. DungeonSelectorCharacterData.Slots.Select(type => Slot($"{type}")), Slot("SubWeapon"), Slot("Pet")]
                    )
                    .Gap(5),
                Kit.Row(Skills("table_skill"), Skills("table_subSkill")).Gap(Look.Margin).Align(Pivot.Left)
            )
            .With(new DungeonSelectorCharacterEquipmentView());

    private static SceneObject Skills(string name) =>
        Kit.Row(name, Enumerable.Range(0, EquipmentUtils.MaxActiveSkillCount).Select(i => Kit.Skill($"skill_{i}"))).Gap(5);

    /// <summary>
    /// Keep the order cell, add, remove, since the view takes the buttons by index. The caption is
    /// a shortened name: ChestArmor becomes Armor and SubWeapon becomes Sub.
    /// </summary>
    private static SceneObject Slot(string name) =>
        Kit.Column(
                name,
                DeveloperScreenTemplate.Say(
                    Kit.Text("label", "", TextLook.Small, CellSize),
                    name.Replace("Chest", "").Replace("SubWeapon", "Sub")
                ),
                Kit.Cell($"cell_{name}", CellSize),
                Kit.Row(Kit.IconButton($"add_{name}", "plus", Tone.Green, 27), Kit.IconButton($"remove_{name}", "minus", Tone.Red, 27))
                    .Gap(3)
            )
            .Gap(4);
}
