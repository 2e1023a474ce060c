/*
 * Walks through the levels, rewards, quests and prices of the season, blood tower and hero passes.
 * Run fetches each config and gives it to its own method; prizes from the three end up in
 * RewardCheck.ExpectPrize. Lookups that may throw for a missing entry are mostly placed inside
 * check.Try, where reading is already part of the test. Products stands apart from this: it is
 * static, uses the check it is given instead of the field, and lists the store ids of the two
 * passes that have a price sheet.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every level of the three passes can be reached and pays on both tracks.</summary>
public sealed class PassCheck : IContentCheck
{
    private const string OfSeason = "BattlePassConfig",
        OfBloodTower = "BloodTowerPassConfig",
        OfHero = "GrowthPassConfig";

    /// <summary>Tower quests with a higher id are never reached.</summary>
    private const int MaxQuest = 9998;

    /// <summary>
    /// Set by Run and read by the three methods it calls.
    /// </summary>
    private ContentCheck check;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        CheckSeason(check.Tables.GetConfig<BattlePassConfig>());
        CheckBloodTower(check.Tables.GetConfig<BloodTowerPassConfig>());
        CheckHero(check.Tables.GetConfig<GrowthPassConfig>());
    }

    /// <summary>What the store sells, each under its id.</summary>
    public static IEnumerable<(string File, string Sku)> Products(ContentCheck check) =>
        from file in new[] { OfBloodTower, OfHero }
        from price in check.Rows(file, "prices")
        select (file, Sku.GetFinalSku((string)price.Row["sku"]!));

    private void CheckSeason(BattlePassConfig pass)
    {
        // Only the access matters; the version itself is not compared with anything.
        check.Try(OfSeason, "info", () => _ = pass.ConfigVersion);
        foreach (var id in pass.GetAllDailyQuest().Concat(pass.GetAllWeeklyQuest()))
        {
            // An id that is listed but not found gives null here and fails at the first use,
            // outside any Try of this method.
            var quest = pass.FindItemWithId(id)!;
            AchievementCheck.CheckTask(check, OfSeason, $"quest {id}", quest);
            check.Expect(quest.Exp > 0, OfSeason, $"quest {id}", "it gives no experience");
            check.ExpectResource($"Pictures/IconAtlas/{quest.Icon}", OfSeason, $"quest {id}");
        }
        // Daily and weekly quests are joined before counting, since FindItemWithId looks for both
        // by id alone and could not tell two of them apart.
        check.Expect(
            pass.GetAllDailyQuest().Concat(pass.GetAllWeeklyQuest()).GroupBy(id => id).All(id => id.Count() == 1),
            OfSeason,
            "quests",
            "two of them share an id"
        );
        for (var level = 1; level <= pass.MaxLevel; level++)
        {
            // Goes from level to experience and back. If levels 4 and 5 both needed 300, FindLevel
            // could return only one of them for 300, and the other would be reported.
            check.Expect(
                pass.FindLevel(pass.FindExp(level)) == level,
                OfSeason,
                $"battlePassExp {level}",
                "no experience leads to this level"
            );
            foreach (var reward in new[] { pass.FindFreeReward(level), pass.FindPremiumReward(level) })
            {
                // A track without a reward is null, and null > 0 is false, so it is reported here;
                // the loop below then falls back to an empty list.
                check.Expect(reward?.GetAllDatas().Count > 0, OfSeason, $"level {level}", "it has to pay on both tracks");
                foreach (var data in reward?.GetAllDatas() ?? [])
                    check.Try(
                        OfSeason,
                        $"level {level}",
                        () => RewardCheck.ExpectPrize(check, OfSeason, $"level {level}", $"{data.ItemType}", data.Value)
                    );
            }
        }
    }

    private void CheckBloodTower(BloodTowerPassConfig pass)
    {
        var levels = pass.GetLevels();
        // Requires an unbroken row from 1: levels 1, 2, 4 are compared with 1, 2, 3 and fail. An
        // empty list would equal an empty range, so the count is tested as well.
        check.Expect(
            levels.Count > 0 && levels.SequenceEqual(Enumerable.Range(1, levels.Count)),
            OfBloodTower,
            "free, premium",
            "both need all levels from 1 on"
        );
        foreach (var level in levels)
        {
            check.Expect(pass.GetLevel(pass.GetExpRequire(level)) == level, OfBloodTower, $"exps {level}", "no points lead to this level");
            // The rewards are fetched inside the lambda, so a track that lacks this level concerns
            // only this level and track, and the others are still examined.
            foreach (var track in Enum.GetValues<PassType>())
                check.Try(
                    OfBloodTower,
                    $"level {level}",
                    () =>
                    {
                        foreach (var reward in pass.GetRewards(level, track))
                            RewardCheck.ExpectPrize(check, OfBloodTower, $"reward {reward.id}", reward.itemType, reward.value);
                    }
                );
        }
        // Prices are looked up by the name of the track, so renaming a PassType member also
        // changes which price is sought.
        foreach (var track in Enum.GetNames<PassType>())
            check.Expect(pass.GetPrice(track) != null, OfBloodTower, track, "it has no price");
        foreach (var (key, bonus) in pass.premiumBonus)
            RewardCheck.ExpectPrize(check, OfBloodTower, $"premiumBonus {key}", bonus.itemType, bonus.value);
        foreach (var (key, row) in check.Rows(OfBloodTower, "quests"))
        {
            var quest = pass.GetQuest((int)row["id"]!)!;
            check.ExpectText(quest.Localize, OfBloodTower, $"quest {key}");
            // The pattern tests the three ranges together, so one fault covers any of them and its
            // text states them all.
            check.Expect(
                quest is { Id: <= MaxQuest, Count: > 0, Exp: > 0 },
                OfBloodTower,
                $"quest {key}",
                $"ids go up to {MaxQuest}, count and exp begin at 1"
            );
        }
    }

    private void CheckHero(GrowthPassConfig pass)
    {
        // The highest level of one hero sets the length of the pass. Raising it in HeroConfig
        // makes this check demand more levels here.
        var last = check.Tables.GetConfig<HeroConfig>().FindMaxLevel(new(1, 1), out _);
        check.Expect(pass.GetLevels(1, last).Count == last, OfHero, "progress", $"levels 1 to {last} are expected");
        // Runs both tracks through one body by keeping their getters as functions. The cast on the
        // second gives the array its type; the reward is read only within Try.
        foreach (var level in pass.GetLevels(1, last))
        foreach (var read in new[] { pass.GetRewardNormal, (Func<int, GrowthPassConfig.Reward>)pass.GetRewardPremium })
            check.Try(
                OfHero,
                $"{level}",
                () => RewardCheck.ExpectPrize(check, OfHero, $"{level}", read(level).rewardType, read(level).value)
            );
        // Asks for both prices of tiers 0 to 2. The result is unused, so only a lookup that throws
        // can reveal a missing price.
        for (var tier = 0; tier < 3; tier++)
            foreach (var isNormal in new[] { true, false })
                check.Try(OfHero, $"prices {tier}", () => pass.GetPrice(tier, isNormal));
    }
}
