namespace Vitrail.Collection;

/// <summary>The category tabs of the inventory and of the dismantle screen.</summary>
public sealed class InventoryEquipmentTabController(SceneObject tabContainer, IReadOnlyList<TabInitInfo<EquipmentCategory>> tabInitInfos)
    : AbsTabController<EquipmentCategory, CharacterEquipmentPopupTabView>(
        tabContainer,
        tabInitInfos,
        new(TabType.CharacterEquipmentTab, 97)
    );
