namespace Vitrail.Collection;

/// <summary>Shows the player where a material is found.</summary>
public sealed class ShowEquipmentMaterialLocationPopupSignal : Signal<ShowEquipmentMaterialLocationParameter>;

/// <param name="value">The type of an essence or catalyst, 1 for everything else.</param>
public sealed class ShowEquipmentMaterialLocationParameter(ItemType itemType, int value) : AbsShowPopupParameter
{
    public ItemType ItemType { get; } = itemType;
    public int Value { get; } = value;
}

public sealed class ShowEquipmentMaterialLocationPopupCmd
    : AbsShowPopupCmd<EquipmentMaterialLocationPopup, ShowEquipmentMaterialLocationParameter>
{
    protected override string GetAssetPath() => AssetPaths.EQUIPMENT_MATERIAL_LOCATION_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
