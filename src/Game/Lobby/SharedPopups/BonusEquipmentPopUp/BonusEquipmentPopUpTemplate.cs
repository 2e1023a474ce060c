/*
 * Builds the equipment bonus tooltip from the info panel's layout, whose label "lb_Description" is
 * also the child that BonusEquipmentPopUp declares.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.BONUS_EQUIPMENT_INFO)]
internal sealed class BonusEquipmentPopUpTemplate : ITemplate
{
    public SceneObject Build(string path) => InfoPanelPopupTemplate.Make("BonusEquipmentPopUp").With(new BonusEquipmentPopUp());
}
