namespace Vitrail.Online;

public sealed class SignOutSignal : Signal;

/// <summary>Signs out and leaves the game as newly installed. The account and its cloud save stay.</summary>
public sealed class SignOutCmd : AbsCloudCmd
{
    [Inject]
    private FirebaseAuth FirebaseAuth { get; set; }

    public override void Execute()
    {
        SaveAndLoadController.ForceSave();
        // The cloud may hold no save at all, so nothing is deleted without a copy.
        if (!TryFiles(SaveAndLoadController.KeepCopy, "GAME_NOT_SAVED") || !TryFiles(FirebaseAuth.Logout, nameof(ErrorCode.UNKNOWN_FA)))
            return;
        LoginUtils.ResetLogin();
        AccountReports.CountRequest(LoginAccountData.KEY_LOGOUT_DATA);
        AccountReports.SendResult(LoginAccountData.KEY_LOGOUT_DATA, isCompleted: true, Clock.Time);
        TryFiles(UserDataUtils.ClearLocalData, nameof(ErrorCode.UNKNOWN_FA));
        UnbindPlayer();
        Scenes.Load(nameof(SceneName.Title)).Done(() => ShowToast(LocalizationText.GetString("ACCOUNT_LOGOUT")));
    }
}
