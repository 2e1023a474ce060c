/*
 * Handles a rise of one or more levels that the hero's data already contains. Execute first pays
 * souls and blood for the whole range, stores the range in levelUpCacheData and raises stamina.
 * Metrics, achievements and the pass report follow, and they run even when nothing was paid. The
 * grants go out through AddRewardFromItemInfoSignal.
 */
namespace Vitrail.Player;

/// <summary>A hero has reached a new level, or several at once.</summary>
public sealed class CharacterLevelUpSignal : Signal<LevelUpParameter>;

public sealed record LevelUpParameter(MainCharacterData MainCharacterData, int LevelBefore, int LevelAfter);

/// <summary>Grants the rewards for the new levels and notifies everything that tracks levels.</summary>
public sealed class CharacterLevelUpCmd : Command
{
    /// <summary>Here the next pass for levels is offered.</summary>
    private static readonly int[] LevelsOfPasses = [30, 60];

    [Inject]
    private LevelUpParameter LevelUp { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    private MainCharacterData Hero => LevelUp.MainCharacterData;
    /// <summary>
    /// Leaves out the level before and includes the level after: 4 to 6 gives 5 and 6. Max is
    /// needed because Range throws on a negative count.
    /// </summary>
    private IEnumerable<int> NewLevels => Enumerable.Range(LevelUp.LevelBefore + 1, Math.Max(0, LevelUp.LevelAfter - LevelUp.LevelBefore));

    public override void Execute()
    {
        var last = ConfigManager.GetConfig<HeroConfig>().FindMaxLevel(Hero.CharacterId(), out _);
        // If the level reached lies above the table's maximum, or did not rise, nothing is paid
        // and levelUpCacheData stays as it was.
        if (last >= LevelUp.LevelAfter && LevelUp.LevelBefore < LevelUp.LevelAfter)
        {
            AddRewards();
            Hero.levelUpCacheData.SetLevelUp(LevelUp.LevelBefore, LevelUp.LevelAfter);
            AddStamina();
        }
        // Taken once after the rise, so after a jump over several levels each queued metric
        // carries the same stats.
        var stats = StatUtils.GetTotalStat(Hero, ConfigManager);
        foreach (var level in NewLevels)
            Metrics.General.QueueLevelUp(Hero, level, stats);
        UpdateAchievements(stats);
        // Passing a level counts, not only landing on it: 29 to 31 reports because of 30, but 30
        // to 31 does not, as 30 was reached before.
        if (LevelsOfPasses.Any(level => LevelUp.LevelBefore < level && LevelUp.LevelAfter >= level))
            ReportPass();
    }

    private void ReportPass()
    {
        var (config, pack) = (ConfigManager.GetConfig<GrowthPassConfig>(), LevelPassUtils.GetPackIndex(LevelUp.LevelAfter));
        // A pack has two prices, each with its own Sku, so two unlocks are sent.
        foreach (var normal in new[] { false, true })
            Metrics.ShopAndIap.SendIAPPackUnlock(Hero, ConfigManager, config.GetPrice(pack, normal).Sku, "null");
    }

    private void AddRewards()
    {
        // One query covers the whole range, so a jump over several levels pays a single sum of
        // each currency.
        var rows = ConfigManager.GetConfig<CharacterLevelUpRewardConfig>().GetLevelUpRewards(LevelUp.LevelBefore, LevelUp.LevelAfter);
        var (soul, blood) = (rows.GetTotalSoul(), rows.GetTotalBlood());
        var rewards = new List<AbsRewardLogic>();
        if (soul > 0)
            rewards.Add(new SoulRewardLogic(soul));
        if (blood > 0)
            rewards.Add(new BloodRewardLogic(blood));
        Grant(rewards);
    }

    /// <summary>A higher level can hold more keys, and brings some.</summary>
    private void AddStamina()
    {
        var (config, id) = (ConfigManager.GetConfig<HeroConfig>(), Hero.CharacterId());
        // The new maximum is set before regeneration is applied, because regeneration stops at the
        // maximum. If none is found, the old one stays.
        var max = config.FindMaxStamina(id, LevelUp.LevelAfter, out var found);
        if (found)
            Hero.SetMaxStaminaTicketConfig(max);
        // Apply regeneration first: stamina does not regenerate above the maximum.
        Hero.StaminaKeyData.CurrentKeyNow();
        foreach (var level in NewLevels)
        {
            // The found flag can be ignored, as the amount alone decides whether keys are granted.
            var keys = config.FindRewardStamina(id, level, out _);
            Log.Info($"CharacterLevelUpCmd::AddStamina | rewardStamina = {keys}");
            if (keys > 0)
                Grant([new StaminaKeyRewardLogic(keys)]);
        }
    }

    private void Grant(List<AbsRewardLogic> rewards) =>
        AddRewardFromItemInfoSignal.Dispatch(new(rewards, () => { }, false, AddReason.CharacterLevelUp));

    private void UpdateAchievements(CharacterStats stats)
    {
        // Achievements are optional here: without a bound AchievementLogic the level-up still
        // completes.
        if (InjectionBinder.Find<AchievementLogic>() is not { } achievements)
            return;
        Reach(MetricName.REACH_ATK_LEVEL, StatsType.Atk, stats.Attack);
        Reach(MetricName.REACH_HP_LEVEL, StatsType.Hp, stats.Hp);
        Reach(MetricName.REACH_DEF_LEVEL, StatsType.Def, stats.Def);
        achievements.UpdateMetric(MetricName.REACH_HERO_LEVEL, 1, new Cookie(CookieName.Number, $"{Numbers.ToInt(Hero.level)}"));

        // The stat's value travels in a cookie, cut to an integer, while the metric itself
        // advances by 1.
        void Reach(MetricName metric, StatsType type, CombineStat stat) =>
            achievements.UpdateMetric(
                metric,
                1,
                new Cookie(CookieName.StatType, $"{type}"),
                new Cookie(CookieName.StatValue, $"{Numbers.ToInt(stat.GetFinalValue())}")
            );
    }
}
