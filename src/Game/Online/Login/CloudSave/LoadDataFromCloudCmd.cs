namespace Vitrail.Online;

public sealed class LoadDataFromCloudSignal : Signal;

/// <summary>Fetches the cloud save and, unless the device has no game, lets the player compare before it is applied.</summary>
public sealed class LoadDataFromCloudCmd : AbsCloudCmd
{
    [Inject]
    private LoadUserDataSuccessSignal LoadUserDataSuccessSignal { get; set; }

    public override void Execute()
    {
        if (LoginUtils.IsSignedIn)
            ReadCloud(OnCloudRead);
        else
            ShowToast(LocalizationText.GetString("ACCOUNT_LOAD_MUST_LOGIN"));
    }

    private void OnCloudRead(LoadResult result)
    {
        DLog.Log($"Load data from cloud: {result.ErrorCode}");
        if (result.UserData is not { } cloudData)
        {
            Report(LoginAccountData.KEY_LOAD_DATA, result.ErrorCode == ErrorCode.NONE ? ErrorCode.UNKNOWN_FSL : result.ErrorCode);
            return;
        }
        if (!TryFindLocalData(out var localData))
            return;
        if (localData == null)
            Apply(cloudData);
        else
            ShowUserDataComparerPopupSignal.Dispatch(new(localData, cloudData, () => Apply(cloudData), isSave: false));
    }

    private void Apply(UserData cloudData)
    {
        // The report names the hero in play, who is unbound next.
        Report(LoginAccountData.KEY_LOAD_DATA, ErrorCode.NONE);
        LoadUserDataSuccessSignal.Dispatch(cloudData);
    }
}
