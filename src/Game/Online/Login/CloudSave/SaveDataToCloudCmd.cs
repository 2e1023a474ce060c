namespace Vitrail.Online;

/// <summary>The action runs only after the cloud has taken the save.</summary>
public sealed class SaveDataToCloudSignal : Signal<Action>;

/// <summary>Copies the local game to the cloud. The player compares first, unless the cloud definitely has no save.</summary>
public sealed class SaveDataToCloudCmd : AbsCloudCmd
{
    [Inject]
    private Action OnSaved { get; set; }

    public override void Execute()
    {
        if (!LoginUtils.IsSignedIn)
        {
            ShowToast(LocalizationText.GetString("ACCOUNT_SAVE_MUST_LOGIN"));
            return;
        }
        if (!TryFindLocalData(out var localData))
            return;
        if (localData == null)
            ShowToast("Need create character");
        else
            ReadCloud(result => OnCloudRead(localData, result));
    }

    private void OnCloudRead(UserData localData, LoadResult result)
    {
        if (result.UserData is { } cloudData)
            ShowUserDataComparerPopupSignal.Dispatch(new(localData, cloudData, () => Save(localData), isSave: true));
        else if (result.ErrorCode is ErrorCode.NO_DATA or ErrorCode.NONE)
            Save(localData);
        else
            Report(LoginAccountData.KEY_SAVE_DATA, result.ErrorCode);
    }

    private void Save(UserData localData)
    {
        // The backend writes its own state with the local save, and must not be older than the uploaded one.
        SaveAndLoadController.ForceSave();
        WaitResponseManager.Await(
            WaitResponseManager.SAVE,
            answer => LoginUtils.GetSaveService().Save(StaticDataRunTime.GetUserId(), localData, answer),
            ErrorCode.TIMEOUT_G,
            OnResult
        );
        if (Utils.HasConnection())
            InternetManager.CheckInternet();
    }

    private void OnResult(ErrorCode code)
    {
        InternetManager.UnCheckInternet();
        Report(LoginAccountData.KEY_SAVE_DATA, code);
        if (code != ErrorCode.NONE)
            return;
        LoginUtils.hasSave = true;
        ShowToast(LocalizationText.GetString("GAME_SAVED"));
        OnSaved();
    }
}
