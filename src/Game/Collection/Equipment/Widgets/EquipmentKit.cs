namespace Vitrail.Collection;

/// <summary>Pieces of the equipment screens. A screen takes each one's view with <c>[Child]</c> under the piece's name.</summary>
public static class EquipmentKit
{
    private const int SetSlotSize = 48;

    extension(Kit)
    {
        /// <summary>The icon of a piece or an empty slot; see <see cref="EquipmentView"/>.</summary>
        public static SceneObject Equipment(string name, int size = Look.CellSize, bool hasSkills = false) =>
            Kit.Cell(name, size)
                .With(Kit.EquippedMark("wg_equipped").Dock(Pivot.TopRight, 3, 3))
                .With(hasSkills ? [Kit.CellSkills(size)] : [])
                .With(new EquipmentView());

        /// <summary>The badge of a worn piece; the view shows it.</summary>
        public static SceneObject EquippedMark(string name) =>
            new SceneObject(name, new Shape(new KnobForm(Look.Cream), 26, 26)).With(Kit.Icon("sp_check", "check", 22)).Hidden();

        /// <summary>The small skill icons down the left edge of a cell, named "wgSkills".</summary>
        public static SceneObject CellSkills(int cellSize) =>
            Kit.Column(
                    "wgSkills",
                    Enumerable
                        .Range(0, EquipmentUtils.MaxActiveSkillCount)
                        .Select(i => Kit.Icon($"skill_{i}", "", cellSize / 5).With(new SkillView()).Hidden())
                )
                .Gap(0)
                .Dock(Pivot.TopLeft, 4, 4);

        /// <summary>A skill's icon with its level, which opens the skill's tooltip; see <see cref="SkillView"/>.</summary>
        public static SceneObject Skill(string name, int size = 52) =>
            Kit.Pressable(name, new KnobForm(Look.Plate), size, size)
                .With(new SkillView())
                .With(
                    Kit.Icon("sp_icon", "", size - 6),
                    Kit.Row(
                            "wg_skillLevel",
                            Kit.Text("lb_level", TextLook.Growth),
                            Kit.Row("wgSkillLevelUp", Kit.Icon("sp_arrow", "arrow-right", 10), Kit.Text("lb_skillLevelUp", TextLook.Growth))
                                .Gap(1)
                        )
                        .Gap(1)
                        .Dock(Pivot.Bottom, 0, -6)
                        .Hidden()
                );

        /// <summary>The five slots of a set, for a <c>List&lt;EquipmentView&gt;</c> named "setSlots".</summary>
        public static SceneObject SetSlots(int size) =>
            Kit.Row("setSlots", SetEquipmentUtils.EQUIPMENT_DEFINE.Select(type => Kit.Equipment($"set_{type}", size))).Gap(size / 8);

        /// <summary>The set of a piece with its bonuses; see <see cref="SetEquipmentContainer"/>.</summary>
        public static SceneObject SetBox(string name) =>
            Kit.Column(
                    name,
                    Kit.Text("lb_setName", TextLook.Heading).Align(Pivot.Left),
                    Kit.SetSlots(SetSlotSize),
                    Kit.Column("statSetEquipmentViews", SetEquipmentUtils.Required.Select(pieces => Kit.SetBonus($"bonus_{pieces}"))).Gap(2)
                )
                .Gap(6)
                .With(new SetEquipmentContainer());

        /// <summary>One bonus of a set; see <see cref="StatSetEquipmentView"/>.</summary>
        public static SceneObject SetBonus(string name) =>
            Kit.Row(name, Kit.Text("lbName", TextLook.Small).Grow(), Kit.Text("lbStat", TextLook.Small)).With(new StatSetEquipmentView());

        /// <summary>Two tabs, and optionally a capacity counter after them; see <see cref="InventoryTabView"/>.</summary>
        public static SceneObject InventoryTabs(string name, string left, string right, SceneObject? capacity = null) =>
            Kit.Row(name, Kit.TabBar("tabButtons", SwitchTab("buttonLeft", left), SwitchTab("buttonRight", right)).Grow())
                .With(capacity == null ? [] : [capacity])
                .With(new InventoryTabView());

        /// <summary>"25/60" and a button for more room, named "capacity".</summary>
        public static SceneObject Capacity(AbsCapacityView view) =>
            Kit.Row(
                    "capacity",
                    Kit.Icon("sp_bag", "bag", 26),
                    Kit.Text("lbQuantity", TextLook.Strong),
                    Kit.IconButton("btnBuyMore", "plus", Tone.Green, 30)
                )
                .Gap(8)
                .With(view);
    }

    private static SceneObject SwitchTab(string name, string text) => Kit.Tab(name, text).With(new InventoryButtonTabView());
}
