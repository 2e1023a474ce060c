/*
 * Builds the scene tree of the auto-equip popup: four stat rows, two messages and the confirm
 * button, with an AutoEquipEquipmentPopup attached to the result. The names given to the labels
 * and the button here are those of the popup's [Child] fields, so the two have to be renamed
 * together.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.AUTO_EQUIP_EQUIPMENT_POPUP)]
internal sealed class AutoEquipEquipmentPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "AutoEquipEquipmentPopup",
                "BTN_AUTO_EQUIP",
                Kit.Column(
                        Stat("attack", "sword", "STAT_Atk"),
                        Stat("defense", "shield", "STAT_Def"),
                        Stat("hp", "heart", "STAT_Hp"),
                        Stat("power", "swords", "COMBAT_POWER")
                    )
                    .Gap(6),
                Kit.Text("lb_nothingBetter", "AUTO_EQUIP_NOTHING_BETTER"),
                Kit.Text("lb_lostSkills", TextLook.Strong),
                Kit.Button("btn_ok", "BTN_CONFIRM")
            )
            .With(new AutoEquipEquipmentPopup());

    /// <summary>
    /// The name becomes part of both value labels: "hp" gives lb_hp_before and lb_hp_after. The
    /// right label is wider because it also holds the gain or loss in brackets.
    /// </summary>
    private static SceneObject Stat(string name, string icon, string text) =>
        Kit.Strip(
            name,
            Kit.Icon("sp_icon", icon, 36),
            Kit.Text("lb_name", text, TextLook.Strong).Grow(),
            Kit.Text($"lb_{name}_before", TextLook.Strong).Width(80).Align(Pivot.Right),
            Kit.Icon("sp_arrow", "arrow-right", 22),
            Kit.Text($"lb_{name}_after", TextLook.Strong).Width(170).Align(Pivot.Left)
        );
}
