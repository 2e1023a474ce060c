namespace Vitrail.Modes;

public sealed class ShowNewBossModeTrialPopupSignal : Signal<ShowNewBossModeTrialPopupParameter>;

public sealed class ShowNewBossModeTrialPopupParameter : AbsShowPopupParameter
{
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

    public override void Execute() => ServerRequest.Query.Send(NewBossModeAPI.JoinSeason(Hero, UserData.iapData), ParseSeason, OnJoined);

    protected override string GetAssetPath() => AssetPaths.NEW_BOSS_MODE_TRIAL_POPUP;

    /// <summary>A reply that is no season must not clear the hero's progress.</summary>
    private static NewBossModeJoinServerData ParseSeason(string text) =>
        ServerRequest.Parse<NewBossModeJoinServerData>(text) is { seasonInfo.bossConfig.Length: >= NewBossModeUtils.BossesOfSeason } reply
            ? reply
            : throw new InvalidDataException("The season lacks bosses");

    private void OnJoined(NewBossModeJoinServerData reply)
    {
        NewBossModeStaticDataManager.UpdateBossModeServerData(Hero, reply);
        NewBossModeUtils.EnterTrigger = parameter.EnterTrigger;
        DLog.Log($"Enter Trigger Boss Mode {parameter.EnterTrigger} {NewBossModeUtils.EnterTrigger}");
        base.Execute();
    }
}
