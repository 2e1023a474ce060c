/*
 * Turns presses on the two buttons into SaveDataToCloudSignal and LoadDataFromCloudSignal, whose
 * commands do the work, and counts each press as a request.
 */
namespace Vitrail.Online;

/// <summary>The buttons that save to the cloud and load from it.</summary>
public sealed class UserDataTabDetailInfoManage : View
{
    [Child]
    private readonly Button btn_save;

    [Child]
    private readonly Button btn_load;

    [Inject]
    private SaveDataToCloudSignal SaveDataToCloudSignal { get; set; }

    [Inject]
    private LoadDataFromCloudSignal LoadDataFromCloudSignal { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_save.Clicked += Save;
        btn_load.Clicked += Load;
    }

    private void Save()
    {
        // The signal needs an action to run after a successful save; nothing has to follow here,
        // so it is empty.
        SaveDataToCloudSignal.Dispatch(() => { });
        // Counts the press even if the command stops early, for instance because nobody is signed
        // in.
        AccountReports.CountRequest(LoginAccountData.KEY_SAVE_DATA);
    }

    private void Load()
    {
        LoadDataFromCloudSignal.Dispatch();
        AccountReports.CountRequest(LoginAccountData.KEY_LOAD_DATA);
    }
}
