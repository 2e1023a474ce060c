/*
 * Offers Google and Facebook and starts a sign-in under the waiting cover when one is pressed.
 * AwaitLogin hands the answer, or a timeout, to OnResult, which closes the popup on success and
 * passes the result on to the caller.
 */
namespace Vitrail.Online;

/// <summary>Signs in with one of two providers. Recording the outcome is left to the caller.</summary>
public sealed class LoginPopup : AbsPopup<ShowLoginPopupParameter>
{
    [Child("mask")]
    private readonly PressArea btn_mask;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Button btn_google;

    [Child]
    private readonly Button btn_facebook;

    /// <summary>
    /// Replaced at each show. It receives failures as well, although the parameter calls it
    /// OnSuccess.
    /// </summary>
    private Action<LoginResult> onResult;

    [Inject]
    private WaitResponseManager WaitResponseManager { get; set; }

    protected override bool EnableBack => true;
    protected override bool CheckInternet => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_mask.Clicked += () => Hide();
        Offer(btn_google, LoginMethod.Google);
        Offer(btn_facebook, LoginMethod.Facebook);
    }

    protected override void OnShowPopup(ShowLoginPopupParameter parameter) => onResult = parameter.OnSuccess;

    private void Offer(Button button, LoginMethod method)
    {
        button.Owner.GetInChildren<Label>()!.Text = LoginUtils.GetProviderName(method);
        // The service is looked up at the press, so it comes from the context that is the latest
        // by then.
        button.Clicked += () =>
            WaitResponseManager.AwaitLogin(LoginUtils.GetLoginService(method, GameContext.Latest.InjectionBinder), OnResult);
    }

    private void OnResult(LoginResult result)
    {
        // After a failure the popup stays open, so the player can try again or choose the other
        // provider.
        if (result.ErrorCode == ErrorCode.NONE)
            Hide();
        onResult(result);
    }
}
