/*
 * Shows the tower's pass popup on the UI_2 camera, without parameters of its own.
 */
namespace Vitrail.Modes;

public sealed class ShowBloodTowerPassPopupSignal : Signal;

public sealed class ShowBloodTowerPassPopupCmd : AbsShowPopupCmd
{
    /// <summary>
    /// Does nothing if no popup instance is returned.
    /// </summary>
    public override void Execute() => GetInstance<BloodTowerPassPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.BLOOD_TOWER_PASS_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
