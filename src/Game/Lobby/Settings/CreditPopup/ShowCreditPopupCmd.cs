/*
 * Opens the credits in the UI_3 camera group; the CreditParameter sent with the signal may carry
 * an action, which CreditPopup returns as its CloseAction.
 */
namespace Vitrail.Lobby;

public sealed class ShowCreditPopupSignal : Signal<CreditParameter>;

public sealed class CreditParameter(Action? actionOnFinish = null) : AbsShowPopupParameter
{
    public Action? actionOnFinish { get; } = actionOnFinish;
}

public sealed class ShowCreditPopupCmd : AbsShowPopupCmd<CreditPopup, CreditParameter>
{
    protected override string GetAssetPath() => AssetPaths.CREDIT_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
