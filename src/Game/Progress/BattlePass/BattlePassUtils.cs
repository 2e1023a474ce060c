using Vitrail.Progress.Unlockables;

namespace Vitrail.Progress;

/// <summary>The rules of the battle pass.</summary>
public static class BattlePassUtils
{
    /// <summary>In sapphires.</summary>
    public const int BUY_LEVEL_PRICE = 150;

    /// <summary>In US dollars.</summary>
    public const double PACK_PREMIUM_PRICE = 3.99;

    public static readonly string PACK_PREMIUM_SKU = Sku.GetFinalSku("battlepass.1");

    public static List<string> GetSkuOfPackForBattlePass() => [PACK_PREMIUM_SKU];

    /// <summary>The tracks that pay, as values for an <c>isPremium</c> parameter; the free one is first.</summary>
    public static bool[] UnlockedTracks(BattlePassData pass) => pass.IsUnlockPremium ? [false, true] : [false];

    public static bool HasRewardToClaim(BattlePassData pass, BattlePassConfig table) =>
        Enumerable.Range(1, table.FindLevel(pass.Exp)).Any(level => UnlockedTracks(pass).Any(track => !pass.IsClaimed(level, track)));

    public static bool HasQuestToClaim(BattlePassData pass) => pass.GetAllQuests().Exists(quest => quest.CanClaim);

    public static BattlePassReward? FindReward(BattlePassConfig table, int level, bool isPremium) =>
        isPremium ? table.FindPremiumReward(level) : table.FindFreeReward(level);

    /// <summary>Skips entries of an unknown type; a missing row has no rewards.</summary>
    public static List<AbsRewardLogic> GetRewards(BattlePassReward? row, ConfigManager configManager) =>
        [
            .. (row?.GetAllDatas() ?? [])
                .Select(entry => RewardUtils.ParseRewardLogic(entry.ItemType, entry.Value, entry.Quantity, configManager))
                .OfType<AbsRewardLogic>(),
        ];

    /// <summary>Returns the experience that was credited; 0 if the quest can't be claimed.</summary>
    public static int ClaimQuest(BattlePassData pass, BattlePassQuestProgress quest, BattlePassConfig table)
    {
        if (!quest.CanClaim || table.FindItemWithId(quest.PropertyId) is not { } row)
            return 0;
        pass.AddExp(row.Exp);
        quest.SetClaim();
        return row.Exp;
    }

    /// <summary>Marks every reached level as claimed on the unlocked tracks, and returns what they pay.</summary>
    public static List<AbsRewardLogic> TakeRewards(MainCharacterData hero, ConfigManager configManager)
    {
        var (pass, table) = (hero.battlePass, configManager.GetConfig<BattlePassConfig>());
        List<AbsRewardLogic> rewards = [];
        for (var level = 0; level <= table.FindLevel(pass.Exp); level++)
            foreach (var isPremium in UnlockedTracks(pass))
            {
                if (level > 0 && !pass.IsClaimed(level, isPremium))
                    rewards.AddRange(GetRewards(FindReward(table, level, isPremium), configManager));
                pass.SetClaim(level, isPremium);
            }
        return rewards;
    }

    /// <summary>Progress is not capped, and goes on after a quest was claimed.</summary>
    public static void UpdateBattlePassQuest(
        int metricId,
        int value,
        Cookie[] cookies,
        CookiesMatcher matcher,
        ConfigManager configManager,
        MainCharacterData hero
    )
    {
        foreach (var row in configManager.GetConfig<BattlePassConfig>().FindItemWithMetric(metricId))
            if (matcher.Match(row.Id, row.RequiredCookies(), metricId, cookies) && hero.battlePass.FindQuest(row.Id) is { } quest)
                quest.SetProgressValue(quest.GetProgressValue() + value);
    }
}
