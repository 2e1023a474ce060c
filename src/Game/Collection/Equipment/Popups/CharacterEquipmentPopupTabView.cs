/*
 * Labels each category's tab by using the enum member's name, in culture-independent capitals, as
 * the localization key.
 */
namespace Vitrail.Collection;

public sealed class CharacterEquipmentPopupTabView : AbsTabView<EquipmentCategory>
{
    protected override string GetTabName(EquipmentCategory type) => LocalizationText.GetString(type.ToString().ToUpperInvariant());

    protected override void OnInit() => throw NotBuilt.Yet();
}
