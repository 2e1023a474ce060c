/*
 * Joins the season on the server and opens the trial popup once the reply is there. The parameter
 * passes through to the popup and also says where the player came from.
 */
namespace Vitrail.Modes;

public sealed class ShowNewBossModeTrialPopupSignal : Signal<ShowNewBossModeTrialPopupParameter>;

public sealed class ShowNewBossModeTrialPopupParameter : AbsShowPopupParameter
{
    /// <summary>
    /// Skips the list and opens the levels of PickedTrial, which must be the id of a listed trial.
    /// </summary>
    public bool ForceOpenSelect { get; set; }
    public BOSSMODE_ENTER_TRIGGER EnterTrigger { get; set; } = BOSSMODE_ENTER_TRIGGER.LOBBY;
}

/// <summary>Joins the season and opens the list of trials.</summary>
public sealed class ShowNewBossModeTrialPopupCmd : AbsShowPopupCmd<NewBossModeTrialPopup, ShowNewBossModeTrialPopupParameter>
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    /// <summary>
    /// Only sends the request; the popup is opened by base.Execute in OnJoined.
    /// </summary>
    public override void Execute() =>
        ServerRequest.Query.Send(NewBossModeAPI.JoinSeason(Hero, UserData.iapData), NewBossModeJoinServerData.Parse, OnJoined);

    protected override string GetAssetPath() => AssetPaths.NEW_BOSS_MODE_TRIAL_POPUP;

    /// <summary>
    /// The season is stored before the popup opens because its cards read the double trials from
    /// it. EnterTrigger is kept for the metrics of the level popup.
    /// </summary>
    private void OnJoined(NewBossModeJoinServerData reply)
    {
        NewBossModeStaticDataManager.UpdateBossModeServerData(Hero, reply);
        NewBossModeUtils.EnterTrigger = parameter.EnterTrigger;
        DLog.Log($"Enter Trigger Boss Mode {parameter.EnterTrigger} {NewBossModeUtils.EnterTrigger}");
        base.Execute();
    }
}
