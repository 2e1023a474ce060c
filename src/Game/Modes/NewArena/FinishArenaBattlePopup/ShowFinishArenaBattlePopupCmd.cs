/*
 * Stops a decided duel, reports it to the server and opens the result popup. Execute sends a duel
 * from the arena as an EndDuel order; one from elsewhere gets only a tooltip. A reply goes to
 * OnReported, a timeout or an error to ShowUnreported, and both end in Show. Show keeps the latest
 * result in a field, which the delayed popup reads when it opens.
 */
namespace Vitrail.Modes;

/// <summary>A duel has been decided.</summary>
public sealed class ShowFinishArenaBattlePopupSignal : Signal<DungeonResult>;

public sealed class FinishArenaBattlePopupParameter(DungeonResult result, EndDuel endDuel) : AbsShowPopupParameter
{
    public DungeonResult DungeonResult { get; } = result;

    public EndDuel EndDuel { get; } = endDuel;
}

/// <summary>Reports a duel once and shows its result. Without a reply it is shown as lost, with the rank unchanged.</summary>
public sealed class ShowFinishArenaBattlePopupCmd : AbsShowPopupCmd
{
    /// <summary>Lets the last blow be seen.</summary>
    private const float SecondsBeforePopup = 1;

    /// <summary>
    /// Both figures are taken in StopDuel, so that the metrics describe the end of the fight and
    /// not the time of the reply.
    /// </summary>
    private int battleSeconds;
    private int healthPercent;
    /// <summary>
    /// Null until there is a result to show; Show uses this to schedule the popup only once.
    /// </summary>
    private FinishArenaBattlePopupParameter? shown;

    [Inject]
    private DungeonResult Result { get; set; }

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    [Inject]
    private DisableInputAndAISignal DisableInputAndAISignal { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    private bool IsWon => Result == DungeonResult.Completed;

    public override void Execute()
    {
        // Comes before the check of the origin, so that duels from the selector are stopped too.
        StopDuel();
        if (GlobalData.GetEnterDungeonFrom() != EnterDungeonFrom.Arena || NewArenaUtils.CharacterBattleInfo is not { } duel)
        {
            // The developers' selector arranges duels without the server.
            ShowTooltipPopupSignal.Dispatch(new("Finish"));
            return;
        }
        // Removes the opponent's binding, so that it doesn't outlast the duel.
        InjectionBinder.Unbind<MainCharacterData>(EntryContextInjectionName.Player2CharacterData);
        // The handlers go on a copy, which leaves the shared Claim as it is for other requests.
        var request = ServerRequest.Claim with
        {
            OnTimeout = ShowUnreported,
            OnError = code =>
            {
                ServerRequest.ShowError(code);
                ShowUnreported();
            },
        };
        var code = IsWon ? ArenaResultBattle.Win : ArenaResultBattle.Lose;
        NewArenaAPI
            .EndDuel(duel.EnemyInfo.userId, code)
            .Place(request, text => ServerRequest.Parse<EndDuel>(text), reply => OnReported(duel, reply));
    }

    protected override string GetAssetPath() => AssetPaths.ARENA_BATTLE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;

    private void StopDuel()
    {
        // The duel runs on behind this popup, so it can be decided while the question is still
        // open.
        PopupManager.GetPopupShow<ArenaSurrenderConfirmPopup>()?.Hide();
        Driver.GetSystem<DungeonTimerSystem>().SetEnable(false);
        DisableInputAndAISignal.Dispatch(true);
        UserButtonInputLayout.instance?.Owner.Active = false;
        DieSystem.instance?.StopPvpFatalityCounter();
        battleSeconds = (int)Driver.BattleSeconds;
        // With 45 of 180 health left this is 25. The fraction is dropped, and without a live hero
        // or its health the result is 0.
        healthPercent = Driver.LiveHero?.GetComponent<HealthComponent>() is { } health ? (int)(100f * health.Health / health.MaxHealth) : 0;
    }

    private void OnReported(ArenaCharacterBattleInfo duel, EndDuel reply)
    {
        if (IsWon)
            AchievementLogic?.UpdateMetric(MetricName.WIN_PVP, 1);
        // Sent before Show, so the rank reported is the one from before the duel; the popup stores
        // the new one later.
        Metrics.Arena.SendArenaResult(
            Hero,
            ConfigManager,
            NewArenaUtils.SeasonInfo.seasonId,
            NewArenaUtils.GetRankForMetric(),
            battleSeconds,
            healthPercent,
            IsWon ? "win" : "lose",
            duel.BattleType,
            $"{duel.Mode}"
        );
        Show(Result, reply);
    }

    /// <summary>
    /// Fills in the stored rank, because the popup writes whatever rank it is given back to
    /// NewArenaUtils. The result is Failed even if the duel was won.
    /// </summary>
    private void ShowUnreported()
    {
        var player = NewArenaUtils.MainCharacterInfo;
        Show(DungeonResult.Failed, new() { rankName = $"{player.rankName}", rankTier = player.rankTier });
    }

    /// <summary>A report that succeeds at the second try replaces the result.</summary>
    private void Show(DungeonResult result, EndDuel reply)
    {
        var isFirst = shown == null;
        shown = new(result, reply);
        // The lambda reads the field when it runs. If a timeout is followed by a reply within the
        // second, one popup opens and shows the reply. Nothing is scheduled once the battle's
        // driver is gone.
        if (isFirst && Driver.IsAlive)
            Tasks.WaitThenInvoke(SecondsBeforePopup, () => GetInstance<FinishArenaBattlePopup>()?.ShowPopup(shown), owner: Driver);
    }
}
