/*
 * Lays out the equipment popup: the preview cell beside two drop-downs, above the random and OK
 * buttons. The controls carry the names of the popup's child fields, so rename both together. The
 * title is empty because OnShowPopup writes it.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.DUNGEON_SELECTOR_GENERATE_EQUIPMENT_POPUP)]
internal sealed class DungeonSelectorGenerateEquipmentPopupTemplate : ITemplate
{
    private const int ListWidth = 380;

    public SceneObject Build(string path) =>
        Kit.Popup(
                nameof(DungeonSelectorGenerateEquipmentPopup),
                "",
                Kit.Row(
                    Kit.Cell("equipmentView", 96),
                    Kit.Column(Kit.DropDown("popup_visual", ListWidth), Kit.DropDown("popup_rarity", ListWidth))
                ),
                Kit.Row(DeveloperScreenTemplate.Say(Kit.Button("btn_generate", "", Tone.Blue), "Random"), Kit.Button("btn_ok", "BTN_OK"))
            )
            .With(new DungeonSelectorGenerateEquipmentPopup());
}
