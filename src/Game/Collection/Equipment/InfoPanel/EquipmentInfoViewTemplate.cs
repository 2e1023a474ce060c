/*
 * Builds the scene objects of the equipment info panel and attaches the views that run it. Make
 * stacks the stat block, the scrolling details, the materials and three button rows in a frame.
 * The names given here are the ones to which the Child fields of EquipmentInfoView and AbsStatView
 * are bound, so both sides must change together. The button rows start empty; EquipmentInfoView
 * fills them and calls StyleButton for each button.
 */
namespace Vitrail.Collection;

internal static class EquipmentInfoViewTemplate
{
    /// <summary>
    /// MaxMaterials is the number of cells made for materials, and EquipmentInfoView has no others
    /// to fill.
    /// </summary>
    private const int ButtonHeight = 54,
        ButtonFontSize = 17,
        MaxMaterials = 4;

    public static SceneObject Make(string name, int width) =>
        Kit.Frame(
                name,
                StatBlock(),
                Details(),
                Materials(),
                Kit.Row("levelButtons").Gap(4),
                Kit.Row("upgradeButtons").Gap(4),
                Kit.Row("useButtons").Gap(4),
                Kit.IconButton("btnClose", "close", Tone.Red, 36).Dock(Pivot.TopRight, -6, -8)
            )
            .Width(width)
            .Padding(16)
            .Gap(6)
            .With(new EquipmentInfoView());

    /// <summary>A popup without a mask, whose panel covers the right column of a page.</summary>
    public static SceneObject OverRightColumn(string name, SceneObject panel) =>
        Kit.Column(
                name,
                Kit.Row().Height(PageKit.HeaderHeight),
                Kit.Row(Kit.Spacer(), panel).Gap(0).Width(Interface.MinWidth - 2 * PageKit.SideMargin).Grow()
            )
            .Padding(PageKit.SideMargin, PageKit.TopMargin)
            .Fill()
            .With(new Panel());

    /// <summary>Makes a shared button take an equal part of its row.</summary>
    public static SceneObject StyleButton(SceneObject button, Tone tone)
    {
        // Needs a button with a Shape, a Flow and a child named lb_button. The minimum width and
        // the width are both set to 0 so that growing alone decides the size: three buttons get a
        // third of the row each, less the gaps, however long their texts are.
        button.Get<Shape>()!.Form = new ButtonForm(Look.Of(tone));
        button.Get<Flow>()!.MinWidth = 0;
        button.FindChild("lb_button")!.FontSize(ButtonFontSize);
        return button.Size(0, ButtonHeight).Padding(16, 2).Grow();
    }

    /// <summary>
    /// The lockContainer is laid out beside the name but is used by EquipmentInfoView, which puts
    /// the lock button into it. The skill cells are made in advance, named from skill_0 upwards.
    /// </summary>
    private static SceneObject StatBlock() =>
        Kit.Column(
                "equipmentStatView",
                Kit.Row(
                        Kit.Equipment("icon", Look.CellSize),
                        Kit.Column(Kit.Text("lbName", TextLook.Heading), Kit.Text("lbType"), Kit.Text("lbPower", TextLook.Growth))
                            .Gap(0)
                            .Grow(),
                        Kit.Column("lockContainer").Align(Pivot.Bottom)
                    )
                    .Gap(10),
                Kit.Strip(
                    "mainStat",
                    Kit.Text("lbStatType").Grow(),
                    Kit.Text("lbStatValue", TextLook.Heading),
                    Kit.Text("lbDifference", TextLook.Growth)
                ),
                Kit.Strip("signature", Kit.Text("lbSignatureType").Grow(), Kit.Text("lbSignatureValue", TextLook.Value)),
                Kit.Row("gridSkill", Enumerable.Range(0, EquipmentUtils.MaxActiveSkillCount).Select(i => Kit.Skill($"skill_{i}", 52)))
                    .Align(Pivot.Left)
            )
            .Gap(6)
            .With(new EquipmentStatView());

    /// <summary>
    /// Sub-stats and the set box scroll together as one list, whose position EquipmentInfoView
    /// resets for a new piece.
    /// </summary>
    private static SceneObject Details()
    {
        var list = Kit.List("details", Kit.Column(SubStats(), Kit.SetBox("setEquipmentContainer")).Gap(8).Align(Pivot.Top));
        list.Get<ListFlow>()!.ShrinksToContent = true;
        return list;
    }

    /// <summary>What the next evolution takes.</summary>
    private static SceneObject Materials() =>
        Kit.Strip(
                "materials",
                Kit.Text("lb_evolve", "BTN_EVOLVE").Grow(),
                Kit.Row("cells", Enumerable.Range(0, MaxMaterials).Select(i => Kit.Item($"material_{i}", 64))).Gap(6)
            )
            .Hidden();

    /// <summary>
    /// The table is made without rows; SubStatsContainer sits on the column around it.
    /// </summary>
    private static SceneObject SubStats() => Kit.Column("subStatsContainer", Kit.Column("table").Gap(3)).With(new SubStatsContainer());
}
