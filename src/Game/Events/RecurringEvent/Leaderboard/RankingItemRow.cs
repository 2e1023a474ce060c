/*
 * Turns one prize band into a caption and its item icons.
 */
namespace Vitrail.Events;

/// <summary>A band of ranks with its prize.</summary>
public sealed class RankingItemRow : View
{
    [Child]
    private readonly Label lb_rank;

    [Child]
    private readonly List<ItemView> ItemViews;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void OnShow(RankingRewardData band)
    {
        // Ranks 1 to 1 read "1", and ranks 4 to 10 read "4~10".
        var ranks = band.minRank == band.maxRank ? $"{band.minRank}" : $"{band.minRank}~{band.maxRank}";
        // A band with both ranks at -1 covers the remaining places and takes its own text instead
        // of showing a number range.
        lb_rank.Text = string.Format(
            LocalizationText.GetString(band is { minRank: -1, maxRank: -1 } ? "FESTIVAL_RANK_OTHER" : "FESTIVAL_RANK"),
            ranks
        );
        ItemViews.ShowRewards(RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, band.items), Hero, ConfigManager);
    }
}
