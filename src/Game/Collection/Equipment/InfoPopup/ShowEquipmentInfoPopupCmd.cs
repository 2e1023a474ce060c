/*
 * Carries a request to show a piece from the signal's parameter to the popup, for which the
 * command supplies the asset path and the camera group.
 */
namespace Vitrail.Collection;

/// <summary>Shows everything about a piece.</summary>
public sealed class ShowEquipmentInfoPopupSignal : Signal<ShowEquipmentInfoPopupParameter>;

/// <summary>
/// Piece, hero and context are required; the rest is set by property. Both effects default to None,
/// so a caller that wants one must name it.
/// </summary>
public sealed class ShowEquipmentInfoPopupParameter(EquipmentCollectData piece, MainCharacterData hero, EquipmentInfoContext context)
    : AbsShowPopupParameter
{
    public EquipmentCollectData EquipmentCollectData { get; set; } = piece;
    public MainCharacterData MainCharacterData { get; set; } = hero;
    public EquipmentInfoContext Context { get; } = context;
    public bool isHighlightMainStat { get; set; }
    public bool isHighLightLastBonusStat { get; set; }
    public EffectType EffectOnShow { get; set; } = EffectType.None;
    public EffectType EffectOnItem { get; set; } = EffectType.None;
}

public sealed class ShowEquipmentInfoPopupCmd : AbsShowPopupCmd<EquipmentInfoPopup, ShowEquipmentInfoPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.EQUIPMENT_INFO_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
