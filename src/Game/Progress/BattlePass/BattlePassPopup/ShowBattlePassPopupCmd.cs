/*
 * Opens the pass through a chain of callbacks: compare the table's version, download a newer table
 * if needed, join the season, then show a popup. An error ends in Stop, which explains it and
 * returns to the main scene; a timeout returns there without a text. The callbacks share
 * hasTimedOut, so that a late reply opens nothing, though a late join still updates the hero's
 * season.
 */
namespace Vitrail.Progress;

public sealed class ShowBattlePassPopupSignal : Signal;

/// <summary>Checks the table's version, joins the season and opens the pass; a first join opens the premium offer instead.</summary>
public sealed class ShowBattlePassPopupCmd : AbsShowPopupCmd
{
    /// <summary>
    /// Set once by OnTimeout and never cleared, so later callbacks of this command stay silent.
    /// </summary>
    private bool hasTimedOut;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private CheckNextDayBattlePassSignal CheckNextDayBattlePassSignal { get; set; }

    [Inject]
    private ShowSettledRewardsSignal ShowSettledRewardsSignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    [Inject]
    private ShowMainScenePopupSignal ShowMainScenePopupSignal { get; set; }

    /// <summary>The player no longer waits for the pass, so it must open nothing.</summary>
    private bool HasLeft => hasTimedOut || IsSceneGone;

    private BattlePassConfig Table => ConfigManager.GetConfig<BattlePassConfig>();

    public override void Execute() =>
        (ServerRequest.Query with { OnError = _ => StopWith("BATTLE_PASS_TABLE_ERROR"), OnTimeout = OnTimeout }).Send(
            BattlePassAPI.GetVersion(),
            BattlePassAPI.ParseVersion,
            OnVersion
        );

    protected override string GetAssetPath() => AssetPaths.BATTLE_PASS_POPUP;

    private void OnVersion(ConfigVersion version)
    {
        // Only Block refuses entry. DownloadContinue joins after the download, and other results
        // join with the table at hand.
        switch (ConfigVersion.CompareTo(version, Table.ConfigVersion))
        {
            case CompareResult.Block:
                StopWith("BATTLE_PASS_NEEDS_UPDATE");
                break;
            case CompareResult.DownloadContinue:
                StorageRequest.DownloadConfig<BattlePassConfig>(ConfigManager, OnDownloaded);
                break;
            default:
                Join();
                break;
        }
    }

    /// <summary>
    /// The error is shown as it stands, whereas StopWith looks its text up by key.
    /// </summary>
    private void OnDownloaded(bool success, string error, BattlePassConfig? table)
    {
        if (success)
            Join();
        else
            Stop(error);
    }

    /// <summary>
    /// A missing connection has its own text; other codes serve as text keys themselves.
    /// </summary>
    private void Join() =>
        (
            ServerRequest.Claim with
            {
                OnError = code => StopWith(code == ErrorCode.NO_INTERNET ? "BATTLE_PASS_NEEDS_CONNECTION" : $"{code}"),
                OnTimeout = OnTimeout,
            }
        ).Send<BattlePassJoinData>(BattlePassAPI.JoinSeason(Hero, UserData.iapData), OnJoined);

    private void OnJoined(BattlePassJoinData reply)
    {
        // Both bounds are exclusive: for a season from 1000 to 2000, the times 1001 to 1999 are
        // accepted.
        if (reply.currentTime <= reply.startSeasonTime || reply.currentTime >= reply.endSeasonTime)
        {
            StopWith("BATTLE_PASS_SEASON_OVER");
            return;
        }
        // The server may not know a save that comes from another device; its season must go on, unless it began on a wrong date.
        if (Hero.battlePass.SeasonId < reply.seasonId || reply.currentTime < Hero.battlePass.StartTimeEvent)
        {
            // Settle pays from the pass that Begin replaces, so it must run first. The later of
            // the two times makes the old season count as over even before its end: with an end of
            // 2000 and a server time of 1500, it is settled as at 2000. A hero without a season
            // has nothing to settle.
            BattlePassTurn.Settle(Hero, ConfigManager, InjectionBinder, Math.Max(reply.currentTime, Hero.battlePass.EndTimeEvent));
            BattlePassTurn.Begin(Hero, Table, reply.seasonId, reply.startSeasonTime, reply.endSeasonTime);
        }
        // The server has booked the join, so the season is applied wherever the player is.
        if (HasLeft)
            return;
        // Comes before the popup because it resets the ended quests and sets LastTimeLogin, from
        // which the popup's countdown starts. It follows Begin, so it works on the season just
        // joined.
        CheckNextDayBattlePassSignal.Dispatch(reply.currentTime);
        // Someone who already owns premium goes straight to the pass, even on a first join.
        if (reply.isFirstJoinSeason && !Hero.battlePass.IsUnlockPremium)
            PanelBattlePassPopup.Open();
        else
            GetInstance<BattlePassPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        ShowSettledRewardsSignal.Dispatch(new());
        Metrics.BattlePass.SendBattlePassView(Hero, ConfigManager, PopupKey.MainScene);
    }

    private void OnTimeout()
    {
        // Set even if the scene is gone; only the return to the main scene depends on it.
        hasTimedOut = true;
        if (!IsSceneGone)
            ShowMainScenePopupSignal.Dispatch();
    }

    private void StopWith(string textKey) => Stop(LocalizationText.GetString(textKey));

    private void Stop(string text)
    {
        // Keeps a late error from showing a tooltip or pulling the player back from wherever he
        // has gone.
        if (HasLeft)
            return;
        ShowTooltipPopupSignal.Dispatch(new(text));
        ShowMainScenePopupSignal.Dispatch();
    }
}
