namespace Vitrail.Online;

/// <summary>The callback receives whether the save succeeded, and the code.</summary>
public sealed class SaveDataToCloudWithCallbackSignal : Signal<Action<bool, ErrorCode>>;

/// <summary>Overwrites the cloud save without a waiting cover or a comparison.</summary>
public sealed class SaveDataToCloudWithCallbackCmd : AbsCloudCmd
{
    [Inject]
    private Action<bool, ErrorCode> Callback { get; set; }

    public override void Execute()
    {
        SaveAndLoadController.ForceSave();
        if (TryFindLocalData(out var localData) && localData != null)
            LoginUtils.GetSaveService().Save(StaticDataRunTime.GetUserId(), localData, code => Callback(code == ErrorCode.NONE, code));
        else
            Callback(false, ErrorCode.NO_DATA);
    }
}
