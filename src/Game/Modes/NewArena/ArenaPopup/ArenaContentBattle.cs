/*
 * Lists the opponents and runs the refresh button, whose state lives in the hero's ArenaData and
 * so outlasts this view. A press either requests new opponents, whose arrival starts a wait, or,
 * during a wait, asks whether to pay. Payment only clears the wait and leaves the list as it is.
 * OnFrame keeps the button's text in step with the clock and with that state.
 */
namespace Vitrail.Modes;

/// <summary>The opponents on offer. New ones are free every half hour; Soul ends the wait, and the next press calls them.</summary>
public sealed class ArenaContentBattle : AbsArenaContent
{
    /// <summary>
    /// In seconds: 1800 is half an hour.
    /// </summary>
    private const int REFRESH_TIME_OPPONENT = 1800;
    private const int RefreshPrice = 50;

    [Child]
    private readonly SceneObject opposites;

    [Child]
    private readonly Label lbLoss;

    [Child]
    private readonly Button btnRefresh;

    [Child]
    private readonly Label lbRefresh;

    /// <summary>
    /// The seconds for which the button's text was last made; OnFrame compares against it to redraw
    /// only on a change.
    /// </summary>
    private int shownWait;

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowConfirmPopupSignal ShowConfirmPopupSignal { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    /// <summary>A rival of the same strength, or else the weakest who is left.</summary>
    public override SceneObject? FirstChoice =>
        opposites
            .GetAllInChildren<ArenaBattleOppositeView>()
            .Where(row => row.Owner.Active && row.obDuel.Owner.Active)
            .Reverse()
            .MaxBy(row => row.bgNormal.Active)
            ?.obDuel.Owner;

    private ArenaData Data => Hero.newArenaData;

    /// <summary>
    /// Zero means that a refresh is free. After a fetch at second 10000 the wait ends at 11800; the
    /// floor of 0 covers a time already past, and without waitRefresh the time of the last fetch
    /// doesn't count.
    /// </summary>
    private int SecondsToFreeRefresh =>
        Data.waitRefresh ? Math.Max(0, TimeUtils.SecondsUntil(Data.lastTickRefreshOpponent + REFRESH_TIME_OPPONENT)) : 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        btnRefresh.Clicked += Refresh;
    }

    protected override void OnShow()
    {
        // The difficulty isn't part of the opponent's data but is worked out from the points that
        // a win would bring.
        Fill<ArenaBattleOppositeView, ArenaCharacterInfo>(
            opposites,
            AssetPaths.ARENA_OPPOSITE_VIEW,
            NewArenaUtils.Opponents,
            (row, opponent) => row.Show(opponent, NewArenaUtils.GetOpponentMode(opponent.bonusPoint))
        );
        lbLoss.Text = string.Format(LocalizationText.GetString("ARENA_LOSS_COST"), NewArenaUtils.SeasonInfo.lossPoint);
        UpdateRefreshButton();
    }

    protected override void OnFrame()
    {
        // Registration is tested first, since the wait is read through the injected Hero.
        if (registeredWithContext && SecondsToFreeRefresh != shownWait)
            UpdateRefreshButton();
    }

    private void UpdateRefreshButton()
    {
        shownWait = SecondsToFreeRefresh;
        // This is also where a wait that has run out is ended: at 0 seconds the flag is cleared,
        // and the next press requests opponents. The seconds must be read before, as they depend
        // on the flag.
        Data.waitRefresh = shownWait > 0;
        lbRefresh.Text = Data.waitRefresh
            ? string.Format(
                LocalizationText.GetString("ARENA_TIME_LEFT"),
                TimeUtils.TimeToStringHmFormat(shownWait, changeToSecondFormat: false)
            )
            : LocalizationText.GetString("ARENA_FREE_REFRESH");
    }

    private void Refresh()
    {
        // A click leaves the frame on a duel, which the confirm key would start when it is pressed once more after closing the question.
        Focus.Enter(btnRefresh.Owner);
        if (Data.waitRefresh)
            OfferToEndWait();
        else
            ServerRequest.Claim.Send<OpponentData>(NewArenaAPI.GetOpponents(Hero), OnOpponents);
    }

    private void OfferToEndWait()
    {
        var question = new ShowConfirmPopupParameter(
            LocalizationText.GetString("ARENA_REFRESH_BY_SOUL"),
            LocalizationText.GetString("YES"),
            LocalizationText.GetString("CANCEL"),
            PayToEndWait,
            price: RefreshPrice,
            showTitle: true,
            lbTitle: LocalizationText.GetString("ARENA_FREE_REFRESH")
        );
        // The price above is only a number; this names Soul as the resource it is counted in.
        question.SetSource(ResourcesType.Soul);
        ShowConfirmPopupSignal.Dispatch(question);
    }

    private void PayToEndWait()
    {
        // The wait may have run out while the question was open.
        if (Data.waitRefresh)
            CheckAndConsumeResourcesSignal.Dispatch(new(ResourcesType.Soul, RefreshPrice, ConsumeReason.ArenaRefresh, EndWait));
    }

    /// <summary>
    /// Runs as the callback of the payment. The button needs no update here: the wait drops to 0,
    /// which differs from shownWait, so OnFrame redraws it.
    /// </summary>
    private void EndWait()
    {
        Data.waitRefresh = false;
        Metrics.Arena.SendArenaRefreshSoul(Hero, ConfigManager, NewArenaUtils.SeasonInfo.seasonId, NewArenaUtils.GetRankForMetric());
    }

    /// <summary>
    /// The wait starts with the reply, not with the press, so a request without a reply costs no
    /// wait.
    /// </summary>
    private void OnOpponents(OpponentData reply)
    {
        (Data.waitRefresh, Data.lastTickRefreshOpponent) = (true, TimeUtils.CurrentUtcTimeInSecond());
        Metrics.Arena.SendArenaRefreshList(Hero, ConfigManager, NewArenaUtils.SeasonInfo.seasonId, NewArenaUtils.GetRankForMetric());
        // The wait and the metric above count even if the popup was closed meanwhile; only the new
        // list and the redraw are skipped.
        if (!IsAlive)
            return;
        NewArenaUtils.UpdateCharacterInfo(NewArenaUtils.MainCharacterInfo, [.. reply.opponents.Select(opponent => opponent.Get())]);
        // Refills the rows and also switches the button to the new wait.
        OnShow();
    }
}
