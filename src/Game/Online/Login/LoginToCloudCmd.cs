/*
 * Carries one sign-in request from the signal to its recorded outcome. Execute picks the service
 * for the requested method and hands it to WaitResponseManager with OnResult as the callback.
 * OnResult reports the outcome, then either passes on "" and shows the error, or stores the result
 * and passes on the user id.
 */
namespace Vitrail.Online;

/// <summary>The callback runs once, with the account's id, or with "" after a failure.</summary>
public sealed class LoginToCloudSignal : Signal<Action<string>, LoginMethod>;

/// <summary>Signs in, or links another provider, and records the outcome on the device.</summary>
public sealed class LoginToCloudCmd : Command
{
    /// <summary>
    /// Taken when the command is constructed, before Execute, so the report in OnResult carries the
    /// start of the request.
    /// </summary>
    private readonly double timeStartRequest = Clock.Time;

    [Inject]
    private Action<string> onSuccess { get; set; }

    [Inject]
    private LoginMethod loginMethod { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowSimpleMessagePopupSignal ShowSimpleMessagePopupSignal { get; set; }

    [Inject]
    private WaitResponseManager WaitResponseManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        DLog.Log($"AutoSelectMethod::{loginMethod}");
        WaitResponseManager.AwaitLogin(LoginUtils.GetLoginService(loginMethod, InjectionBinder), OnResult);
    }

    private void OnResult(LoginResult result)
    {
        DLog.Log($"Login callback: {result.ErrorCode}-{result.LinkedMethods}");
        // No error alone isn't enough: a result with ErrorCode.NONE but an empty user id is
        // handled as a failure.
        var isSignedIn = result is { ErrorCode: ErrorCode.NONE, UserId.Length: > 0 };
        AccountReports.SendResult(LoginAccountData.KEY_LOGIN_DATA, isSignedIn, timeStartRequest);
        if (!isSignedIn)
        {
            onSuccess("");
            ShowTooltipPopupSignal.Dispatch(new(result.ErrorCode.ToLocalize()));
            return;
        }
        // Both records are written before the callback, because a caller such as
        // SuggestFirstLoginPopup reads LoginUtils.IsLinked again inside it.
        PlayerPrefsX.SetString(PlayerPrefsX.LINKED_LOGIN_METHODS, result.LinkedMethods);
        StaticDataRunTime.SetUserID(result.UserId);
        onSuccess(result.UserId);
        if (result.ForLinked)
            ShowSimpleMessagePopupSignal.Dispatch(new(LocalizationText.GetString("LINKED_SUCCESS")));
        Metrics.General.SendLogIn(Hero, ConfigManager, result.LinkedMethods);
    }
}
