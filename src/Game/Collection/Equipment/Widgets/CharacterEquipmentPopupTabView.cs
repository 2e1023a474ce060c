/*
 * Gives the tab of an equipment category its localized name and its icon.
 */
namespace Vitrail.Collection;

public sealed class CharacterEquipmentPopupTabView : AbsTabView<EquipmentCategory>
{
    /// <summary>
    /// The key is the member's name in upper case, SETITEM for SetItem, and the same in every
    /// culture.
    /// </summary>
    protected override string GetTabName(EquipmentCategory type) => LocalizationText.GetString(type.ToString().ToUpperInvariant());

    /// <summary>
    /// A category without an icon of its own gets the bag.
    /// </summary>
    protected override void OnInit() =>
        sp_icon!.SpriteName = tabType switch
        {
            EquipmentCategory.Weapon => "sword",
            EquipmentCategory.Armor => "armour",
            EquipmentCategory.Accessory => "ring",
            EquipmentCategory.Wing => "wing",
            EquipmentCategory.SetItem => "crown",
            _ => "bag",
        };
}
