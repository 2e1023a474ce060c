/*
 * Opens the compare popup with the parameter that the signal carries; the command itself adds only
 * the asset path, and the parameter holds the two pieces with display settings for each side.
 */
namespace Vitrail.Collection;

public sealed class ShowEquipmentComparePopupSignal : Signal<EquipmentCompareParameter>;

/// <param name="leftData">The worn piece.</param>
/// <param name="rightData">The piece from the inventory.</param>
public sealed class EquipmentCompareParameter(EquipmentCollectData? leftData, EquipmentCollectData? rightData, MainCharacterData hero)
    : AbsShowPopupParameter
{
    /// <summary>
    /// Either side may be null: the popup shows RightData, falls back to LeftData, and hides itself
    /// if both are null.
    /// </summary>
    public EquipmentCollectData? LeftData { get; } = leftData;
    public EquipmentCollectData? RightData { get; } = rightData;
    public MainCharacterData MainCharacterData { get; } = hero;
    public EquipmentInfoMaterialStatus ShowMaterialLeft { get; init; }
    public EquipmentInfoMaterialStatus ShowMaterialRight { get; init; }
    public EffectType LeftEffect { get; init; } = EffectType.None;
    public EffectType RightEffect { get; init; } = EffectType.None;
}

public sealed class ShowEquipmentComparePopupCmd : AbsShowPopupCmd<EquipmentComparePopup, EquipmentCompareParameter>
{
    protected override string GetAssetPath() => AssetPaths.EQUIPMENT_COMPARE_POPUP;
}
