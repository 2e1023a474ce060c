/*
 * Checks the free rewards from three sides: the steps and how they are paid, the levels with their
 * pools, and the prizes in each tier. Run walks through them in that order, and CheckLevel ties a
 * level to the tiers it draws from and to its milestone.
 */
namespace Vitrail.ContentChecks;

/// <summary>The board of free rewards can be climbed to its end, and always has something to give.</summary>
public sealed class AdsFreeRewardCheck : IContentCheck
{
    private const string File = "IAAConfig";

    public void Run(ContentCheck check)
    {
        var board = check.Tables.GetConfig<IAAConfig>();
        check.Expect(board.GetFreeRewardsAdConfig().Count > 0, File, "freeRewards", "the board is empty");
        foreach (var step in board.GetFreeRewardsAdConfig())
        {
            // The lookup gives one row for a step number, so of two different rows with the same
            // number, one fails the comparison.
            check.Expect(board.GetConfigAtStep(step.Step) == step, File, $"step {step.Step}", "there are two of it");
            check.Expect(
                step.Currency is ResourcesType.Ads or ResourcesType.Free,
                File,
                $"step {step.Step}",
                $"a step cannot be paid with {step.Currency}"
            );
        }
        // The lambda captures the loop counter itself, not a copy, so this relies on Try running
        // it before the loop goes on.
        for (var level = 1; level <= board.GetMaxLevelPool(); level++)
            check.Try(File, $"level {level}", () => CheckLevel(check, board, board.GetRewardPool(level)));
        for (var tier = 1; tier <= 5; tier++)
            foreach (var reward in board.GetRewardsInfosOfTier(tier))
                RewardCheck.ExpectPrize(check, File, $"reward {reward.RewardId}", $"{reward.RewardType}", reward.Value);
    }

    private static void CheckLevel(ContentCheck check, IAAConfig board, IAAConfig.RewardPool pool)
    {
        var key = $"level {pool.Level}";
        check.Expect(pool.PointToNextLevel > 0 && pool.TierRates.Sum(tier => tier.Weight) > 0, File, key, "it needs points and rates");
        // A tier with weight 0 may be empty, as it is never drawn; with weight 5 it has to hold a
        // reward.
        foreach (var (tier, weight) in pool.TierRates)
            check.Expect(weight == 0 || board.GetRewardIdsOfTier(tier).Count > 0, File, key, $"tier {tier} is drawn but holds nothing");
        var milestone = board.GetMilestone(pool.MilestoneId);
        RewardCheck.ExpectPrize(check, File, key, $"{milestone.RewardType}", milestone.Value);
    }
}
