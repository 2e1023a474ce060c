/*
 * Shows one due arena reward and claims it from the server without waiting for a press.
 * OnShowPopup builds the rewards once, displays them and places the order; Grant adds the same
 * list to the hero when the server agrees. Close then either passes the granted rewards to the
 * receive popup or goes straight on to the caller's callback. The field granted links the two, as
 * the reply may come before or after the player closes.
 */
namespace Vitrail.Modes;

/// <summary>
/// Claims the reward of a new tier or of the past season as it opens. A reward that the server refuses stays due, and the next
/// join offers it again.
/// </summary>
public sealed class ReceiveRewardArenaPopup : AbsPopup<ReceiveRewardArenaParameter>
{
    [Child]
    private readonly ArenaRankView rankView;

    [Child]
    private readonly Label lbTitle;

    [Child]
    private readonly List<ItemView> tbReward;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly PressArea btnMask;

    /// <summary>Null until the server has agreed.</summary>
    private List<AbsRewardLogic>? granted;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowMultiRewardReceiveSignal ShowMultiRewardReceiveSignal { get; set; }

    protected override bool EnableBack => true;

    public override void ExecuteBack() => Close();

    /// <summary>
    /// Button and mask only close, because the claim was already sent when the popup was shown.
    /// </summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        btnClaim.Clicked += Close;
        btnMask.Clicked += Close;
    }

    /// <summary>
    /// Clears granted before the order is placed, so that a reward from an earlier showing is not
    /// presented again.
    /// </summary>
    protected override void OnShowPopup(ReceiveRewardArenaParameter request)
    {
        var (rank, tier) = (request.Rank.ArenaRankName, request.Rank.rankTier);
        var title = LocalizationText.GetString(request.Type == ArenaRewardType.Season ? "REWARD_SEASON" : "REWARD_TIER");
        var goods = GoodsOf(request);
        var rewards = RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, goods);
        granted = null;
        lbTitle.Text = string.Format(title, NewArenaUtils.GetFullRankName(rank, tier));
        rankView.Show(rank, tier);
        tbReward.ShowRewards(rewards, Hero, ConfigManager);
        Focus.Enter(btnClaim.Owner);
        NewArenaAPI.GetClaimReward(request.Type, goods).Place(ServerRequest.Claim, reply => reply, _ => Grant(request, rewards));
    }

    /// <summary>
    /// Only a placed Grand Champion of the past season gets the rewards listed in the reply. With
    /// rankNum 0, or at any other rank, they come from the config table.
    /// </summary>
    private RecurringEventRewardData[] GoodsOf(ReceiveRewardArenaParameter request) =>
        request.Rank is ShowArenaPopupCmd.PreviousRank { ArenaRankName: ArenaRankName.GrandChampion, rankNum: >= 1 } placed
            ? placed.previousRankRewards
            : NewArenaUtils.DescribeRewards(request.Type, request.Rank, ConfigManager);

    /// <summary>A reply that comes after the popup was closed shows its rewards by itself.</summary>
    private void Grant(ReceiveRewardArenaParameter request, List<AbsRewardLogic> rewards)
    {
        // Comparing the parameter matters because the popup may meanwhile have been opened again
        // for another reward.
        var isOpen = IsAlive && IsActive && parameter == request;
        var grant = new AddRewardParameter([.. rewards], () => { }, showPopup: !isOpen, AddReason.Arena);
        if (isOpen)
            grant.ListenRewardAfterGenerate(all => granted = all);
        // Dispatched last, so that the listener is in place before the rewards are generated.
        GameContext.Latest.InjectionBinder.GetInstance<AddRewardFromItemInfoSignal>().Dispatch(grant);
    }

    private void Close()
    {
        // Taken before Hide, so that the callback doesn't depend on what hiding does to the
        // parameter. It runs on both paths: directly, or handed to the receive popup.
        var next = ((ReceiveRewardArenaParameter)parameter!).onCloseRewardPopup;
        Hide();
        if (granted != null)
            ShowMultiRewardReceiveSignal.Dispatch(new([.. granted, .. RecurringEventUtils.TakeEarnings(ConfigManager, Hero)], next));
        else
            next();
    }
}
