/*
 * Shows one row of the reward popup. The two public Show methods take a tier or a band of places;
 * both call the private one, which turns the row on and fills badge, title and items, and then set
 * the description and the highlight themselves. ArenaRewardPopup hides all rows before it shows
 * the ones it needs.
 */
namespace Vitrail.Modes;

/// <summary>The rewards of a tier, or of a band of places on the leaderboard.</summary>
public sealed class ArenaRewardItemView : View
{
    [Child]
    private readonly ArenaRankView rankView;

    [Child]
    private readonly Label lbTitle;

    [Child]
    private readonly Label lbDesc;

    [Child]
    private readonly List<ItemView> tbItem;

    [Child]
    private readonly SceneObject currentMask;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(ArenaRewardType kind, ArenaRankName rank, int tier)
    {
        var points = ConfigManager.GetConfig<NewArenaConfig>().GetArenaPoint(rank, tier).point;
        var player = NewArenaUtils.MainCharacterInfo;
        Show(rank, tier, NewArenaUtils.GetRewards(kind, rank, tier, ConfigManager));
        lbDesc.Text = string.Format(LocalizationText.GetString("ARENA_REWARD_POINT_REQUIRE_DES"), points);
        // Rank and tier must both match: a Gold 3 player lights up Gold 3, not Gold 4.
        currentMask.Active = (rank, tier) == (player.rankName, player.rankTier);
    }

    public void Show(ShowArenaPopupCmd.RankingReward band)
    {
        // Bands belong to the last rank, so its badge and title stand on each of them.
        Show(
            ArenaRankName.GrandChampion,
            NewArenaUtils.MAX_TIER,
            RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, band.items)
        );
        // A band from 1 to 1 reads #1, one from 4 to 10 reads #4~10.
        lbDesc.Text = band.minRank == band.maxRank ? $"#{band.minRank}" : $"#{band.minRank}~{band.maxRank}";
        // Rows are reused, so a highlight left by a tier has to be cleared.
        currentMask.Active = false;
    }

    private void Show(ArenaRankName rank, int tier, List<AbsRewardLogic> rewards)
    {
        Owner.Active = true;
        rankView.Show(rank, tier);
        lbTitle.Text = NewArenaUtils.GetFullRankName(rank, tier);
        tbItem.ShowRewards(rewards, Hero, ConfigManager);
    }
}
