/*
 * Opens the stamina key popup on the `UI_2` camera when its signal is dispatched; if `GetInstance`
 * returns null, nothing is shown.
 */
namespace Vitrail.Player;

/// <summary>Offers stamina keys for sale.</summary>
public sealed class ShowBuyStaminaKeyPopupSignal : Signal;

public sealed class ShowBuyStaminaKeyPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<BuyStaminaKeyPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.STAMINA_BUY_KEY_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
