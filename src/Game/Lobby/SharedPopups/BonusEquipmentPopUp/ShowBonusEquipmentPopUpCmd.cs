/*
 * Defines a request for the equipment bonus tooltip: a signal type that carries the parameter, and
 * a command that supplies the asset path and camera group for showing BonusEquipmentPopUp.
 */
namespace Vitrail.Lobby;

public sealed class ShowBonusEquipmentPopUpSignal : Signal<ShowBonusEquipmentPopupParameter>;

/// <param name="bonus">A share up to 1, a flat amount above.</param>
public sealed class ShowBonusEquipmentPopupParameter(SceneObject objectClick, string equipmentName, float bonus, StatsType bonusStatType)
    : AbsShowPopupParameter
{
    public SceneObject ObjectClick { get; } = objectClick;
    public string equipmentName { get; } = equipmentName;
    /// <summary>
    /// Its size alone decides the format. Exactly 1 still counts as a share and reads as 100%.
    /// </summary>
    public float bonus { get; } = bonus;
    public StatsType bonusStatType { get; } = bonusStatType;
}

public sealed class ShowBonusEquipmentPopUpCmd : AbsShowPopupCmd<BonusEquipmentPopUp, ShowBonusEquipmentPopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.BONUS_EQUIPMENT_INFO;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
