/*
 * Plays the festival straight against the server's calls, without any popup. Each test starts an
 * online game, sends requests for the current event and compares the parsed replies with
 * FestivalRules. Await runs the game until a call is done and AssertRefused expects that same path
 * to throw, so every request here goes through one of the two. Progress of time comes only from
 * TurnClock, whose steps add up within a test.
 */
using Vitrail.Backend;

namespace Vitrail.Game.Tests;

public sealed class FestivalBackendTests : OnlineGame
{
    /// <summary>
    /// Looked up on every read, so after TurnClock it can name another festival; a test that needs
    /// the earlier one has to keep its eventId.
    /// </summary>
    private static string Id => Server.Family<Festival>().EventIdOf(UserId);

    [Fact]
    public void The_wheel_takes_each_payment_once_and_keeps_its_guarantee()
    {
        StartOnline();
        // The slot amounts compared further down are those of Difficulty.Hard, so the Hard node is
        // unlocked before the first request about the festival.
        Hero.worldMapData.GetNodeProgress(new("4_1_Hard")).status = NodeStatus.Unlocked;
        Assert.Equal(0, Spin("daily_free", 1).userData.freeLuckySpinsCurrentDay);
        // The one free spin is spent and no ticket has been earned, so each way to pay is refused
        // for its own lack. A single pull does not open the first chest either.
        AssertRefused(ErrorCode.INSUFFICIENT_KEYS, RecurringEventAPI.SpinRequest(Id, "daily_free", 1).Call(Hero));
        AssertRefused(ErrorCode.INSUFFICIENT_KEYS, RecurringEventAPI.SpinRequest(Id, "daily_ads", 10).Call(Hero));
        AssertRefused(ErrorCode.INSUFFICIENT_KEYS, RecurringEventAPI.SpinRequest(Id, "normal", 1).Call(Hero));
        AssertRefused(ErrorCode.INVALID_ITEM, RecurringEventAPI.ClaimSpinChest(Id, 1).Call(Hero));

        // 400 tickets pay for exactly 40 calls of 10 spins, which is why the ticket balance must
        // end at 0.
        Earn(tokens: 0, spins: 400);
        var before = Details();
        var drawn = Enumerable.Range(0, 40).SelectMany(_ => Spin("normal", 10).rewardItems).ToList();
        var after = Details();
        var best = after.gachaRewards.Single(slot => slot.tier == (int)RewardSpinTier.EPIC).parentId;
        // Chunk cuts the 400 draws, in the order they were made, into runs of BestTierWithin; each
        // run must hold the epic slot, recognised by its parentId.
        Assert.All(drawn.Chunk(FestivalRules.Current.BestTierWithin), spins => Assert.Contains(spins, reward => reward.parentId == best));
        // Tokens drawn as prizes go into the same balance that Details reports, so it must grow by
        // their sum and by nothing else.
        var won = drawn.Where(reward => reward.type == nameof(ItemType.RecurringEventToken)).Sum(reward => reward.amount);
        Assert.Equal((0, before.userData.eventTokens + won), (after.userData.totalLuckySpin, after.userData.eventTokens));
        // The event id begins with the id of its theme. A reward's parentId counts slots from 1,
        // hence the minus one when indexing Slots.
        var slots = FestivalRules.For(Difficulty.Hard).Themes.Single(theme => Id.StartsWith(theme.Id)).Slots;
        Assert.All(
            drawn.Where(reward => reward.type == nameof(ItemType.Blood)),
            reward => Assert.Equal(slots[reward.parentId - 1].Reward.amount, reward.amount)
        );

        Assert.True(Await<RecurringEventClaimChestResponse>(RecurringEventAPI.ClaimSpinChest(Id, 1).Call(Hero)).gachaChests[0].isClaimed);
        AssertRefused(ErrorCode.ALREADY_CLAIM_REWARD, RecurringEventAPI.ClaimSpinChest(Id, 1).Call(Hero));
        // 401 pulls are the free spin plus the 400 paid ones; the refused requests left no trace
        // in the count.
        var rates = Await<SpinRateData[]>(RecurringEventAPI.GetSpinRate(Hero, Id, 20, 5));
        Assert.Equal((100, 401), (rates.Sum(rate => rate.count.ToInt()), Details().userData.totalPullCount));
    }

    [Fact]
    public void The_shop_and_the_bundles_keep_their_prices_and_limits()
    {
        StartOnline();
        var spin = Details().shopItems.Single(item => item.itemType == nameof(ItemType.RecurringSpinTicket));
        // Two units leave one token over, and three are out of reach.
        Earn(spin.exchangeTokenRequire * 2 + 1);
        AssertRefused(ErrorCode.INSUFFICIENT_KEYS, RecurringEventAPI.BuyShopItemRequest(Id, spin.itemId, 3).Call(Hero));
        // More units than the stock holds would also cost too much, but the answer is
        // INVALID_ITEM: the quantity is judged before the balance.
        foreach (var units in new[] { -1, spin.totalQuantity + 1 })
            AssertRefused(ErrorCode.INVALID_ITEM, RecurringEventAPI.BuyShopItemRequest(Id, spin.itemId, units).Call(Hero));
        var (_, bought, balance) = Await<RecurringEventBuyItemResponseData>(
            RecurringEventAPI.BuyShopItemRequest(Id, spin.itemId, 2).Call(Hero)
        );
        Assert.Equal((2, false, 1, 2), (bought.currentProgress, bought.isExchangeable, balance.eventTokens, balance.totalLuckySpin));

        // A costume that the hero got elsewhere counts as sold out: it is put into the inventory
        // directly, and the progress of its shop item then equals the full quantity without a
        // purchase.
        var costume = Details().shopItems.First(item => item.itemType == nameof(ItemType.Costume));
        var reward = RecurringEventUtils.GenerateCostumeRewardLogic(Latest<ConfigManager>(), Hero, costume.itemVariant);
        Hero.inventoryData.AddCostume(((CostumeRewardLogic)reward!).configId);
        Assert.Equal(costume.totalQuantity, Details().shopItems.Single(item => item.itemId == costume.itemId).currentProgress);

        foreach (var bundle in Details().shopBundles)
        {
            for (var i = 0; i < bundle.quantity; i++)
                Await<RecurringEventBuyBundleResponseData>(
                    RecurringEventAPI.BuyShopBundleRequest(Hero, Id, bundle.sku, $"{bundle.sku}/{i}")
                );
            AssertRefused(ErrorCode.INVALID_ITEM, RecurringEventAPI.BuyShopBundleRequest(Hero, Id, bundle.sku, "one more"));
        }
        // The loop has used up every bundle. A day later those paid in other ways can be bought
        // again, while those for money stay sold out.
        TurnClock(TimeSpan.FromDays(1));
        Assert.All(
            Details().shopBundles,
            bundle => Assert.Equal(bundle.buyType != RecurringEventBundleData.ForMoney, bundle.isPurchasable)
        );
    }

    /// <summary>
    /// The clock visits days 0, 1, 7, 14 and 35, then returns to 0 and goes on to 8 and 15.
    /// Festivals change every fortnight, so day 14 is in the second and day 35 in the third.
    /// </summary>
    [Fact]
    public void Five_weeks_bring_three_festivals_whose_prizes_come_once_even_if_the_clock_goes_back()
    {
        StartOnline();
        var first = Details();
        Spin("daily_free", 1);
        // Enough tokens for the first place on both boards, whose prizes are entry 0 of DailyRanks
        // and TotalRanks.
        Earn(100_000);
        Assert.Empty(Details().userData.dailyLeaderboardRewards);
        var tomorrow = first.challenges.First(quest => quest.day == 2);
        // Full progress does not help before the quest's day has come; on that day, progress one
        // short of the goal is refused as well.
        AssertRefused(ErrorCode.INVALID_ITEM, RecurringEventAPI.ClaimChallenge(Id, tomorrow.questId, tomorrow.totalProgress).Call(Hero));

        TurnClock(TimeSpan.FromDays(1));
        AssertRefused(
            ErrorCode.INVALID_ITEM,
            RecurringEventAPI.ClaimChallenge(Id, tomorrow.questId, tomorrow.totalProgress - 1).Call(Hero)
        );
        Assert.Equal(FestivalRules.Current.DailyRanks[0].items, Details().userData.dailyLeaderboardRewards);
        Await<ClaimEventRewardResponse>(RecurringEventAPI.ClaimLeaderboardReward(Id, RecurringEventAPI.All).Call(Hero));
        AssertRefused(ErrorCode.ALREADY_CLAIM_REWARD, RecurringEventAPI.ClaimLeaderboardReward(Id, RecurringEventAPI.All).Call(Hero));

        TurnClock(TimeSpan.FromDays(6));
        // This prize is on offer but deliberately not claimed, unlike the daily one; a week later
        // one festival letter is in the mailbox.
        Assert.Equal(FestivalRules.Current.TotalRanks[0].items, Details().userData.leaderboardRewards);

        TurnClock(TimeSpan.FromDays(7));
        AssertRefused(ErrorCode.EVENT_EXPIRED, RecurringEventAPI.SpinRequest(first.eventId, "daily_free", 1).Call(Hero));
        var second = Details();
        Assert.Equal((1, 0), (CountLetters(), second.userData.eventTokens));
        TurnClock(TimeSpan.FromDays(21));
        var third = Details();
        Assert.True(first.name != second.name && first.name == third.name && first.eventId != third.eventId);

        // Back on day 0 the first festival is met again under its old id, with its free spin still
        // spent and the day not counted as new.
        TurnClock(TimeSpan.FromDays(-35));
        var again = Details();
        Assert.Equal((first.eventId, 0, false), (again.eventId, again.userData.freeLuckySpinsCurrentDay, again.isNewDay));
        // Day 8 offered the total prize the first time round. Now both lists stay empty, and on
        // day 15 there is still only one letter.
        TurnClock(TimeSpan.FromDays(8));
        Assert.Empty(Details().userData.leaderboardRewards.Concat(Details().userData.dailyLeaderboardRewards));
        TurnClock(TimeSpan.FromDays(7));
        Assert.Equal(1, CountLetters());
    }

    [Fact]
    public void Tokens_that_are_reported_after_the_end_of_play_still_count_for_the_boards()
    {
        StartOnline();
        Details();
        // In the test above the total prize is already out on day 7. A report on day 8 must still
        // lift the hero to the first place.
        TurnClock(TimeSpan.FromDays(8));
        Earn(100_000);
        Assert.Equal(FestivalRules.Current.TotalRanks[0].items, Details().userData.leaderboardRewards);
    }

    [Fact]
    public void A_round_keeps_its_quests_however_often_the_table_changes()
    {
        StartOnline();
        var goals = Goals();
        // Both changes raise the goals in the shared rules, but the running round has to go on
        // with the list it began with.
        ChangeQuests();
        ChangeQuests();
        Assert.Equal(goals, Goals());
        // Rounds of older saves have no version.
        var heroes = Server.State.CaptureHeroes([UserId]).Replace("\"QuestVersion\":1", "\"QuestVersion\":0");
        // The state is edited as text, and Replace changes nothing when it finds no match, so
        // these strings must follow the exact form of the save.
        Server.State.PutBack(heroes.Replace("\"HasPresentQuests\":false", "\"HasPresentQuests\":true"));
        Assert.Equal(goals, Goals());

        // Two fortnights later the same theme is back in a new round, which takes the latest list:
        // two changes of 1 each make every goal 2 higher.
        TurnClock(TimeSpan.FromDays(2 * Calendar.DaysPerFortnight));
        Assert.Equal(goals.ConvertAll(goal => goal + 2), Goals());
    }

    /// <summary>Any change of the list gives the running round another turn.</summary>
    [Fact]
    public void A_round_keeps_its_festival_when_the_list_of_themes_changes()
    {
        StartOnline();
        Earn(10);
        var before = Details();
        // Reverses the shared array in place, so the running festival's theme now stands at
        // another index. Its id, name, tokens and shop must not follow that move.
        Array.Reverse(FestivalRules.Current.Themes);

        var after = Details();

        Assert.Equal((before.eventId, before.name, 10), (after.eventId, after.name, after.userData.eventTokens));
        Assert.Equal(before.shopItems, after.shopItems);
    }

    private RecurringEventServerData Details() =>
        Await<RecurringEventServerData>(RecurringEventAPI.GetEventDetailsData(Hero, Latest<UserData>(), Id));

    private List<int> Goals() => [.. Details().challenges.Where(quest => quest.day > 0).Select(quest => quest.totalProgress)];

    /// <summary>
    /// Raises each goal by one and appends the replaced list to FormerQuests, oldest first: after
    /// two calls a goal of 3 is 5, and the former lists hold 3 and 4. It walks a copy because it
    /// overwrites the entries of the shared array.
    /// </summary>
    private static void ChangeQuests()
    {
        var themes = FestivalRules.Current.Themes;
        foreach (var (index, theme) in themes.ToArray().Index())
            themes[index] = theme with
            {
                Quests = Array.ConvertAll(theme.Quests, quest => quest with { Goal = quest.Goal + 1 }),
                FormerQuests = [.. theme.FormerQuests, theme.Quests],
            };
    }

    private RecurringEventSpinResponse Spin(string type, int amount) =>
        Await<RecurringEventSpinResponse>(RecurringEventAPI.SpinRequest(Id, type, amount).Call(Hero));

    /// <summary>
    /// Each report carries a new GUID, so no two reports of a test share one.
    /// </summary>
    private void Earn(int tokens, int spins = 0) =>
        Await<object>(RecurringEventAPI.UpdateLocalChangeData(Hero, Latest<UserData>(), Id, new($"{Guid.NewGuid():N}", tokens, spins), []));

    /// <summary>
    /// The event check is awaited before the mailbox is read, so that letters it brings about are
    /// counted. Only the first 50 mails are looked at.
    /// </summary>
    private int CountLetters()
    {
        Await<EventActiveInfo[]>(RecurringEventAPI.APICheckAllEvents(Hero));
        var mails = Await<MailBoxData>(ServerAPI.APISend(Hero, new() { ["page"] = 1, ["limit"] = 50 }, "mailbox-listMailbox"));
        return mails.mailbox!.Count(mail => mail.id.StartsWith(Letter.Festival));
    }

    /// <summary>
    /// The game has to be stepped for the call to finish, so blocking on the task is avoided until
    /// it is complete. GetResult then throws the call's own exception, not an AggregateException,
    /// and AssertRefused depends on that.
    /// </summary>
    private T Await<T>(Task<string> call)
        where T : class
    {
        StepUntil(() => call.IsCompleted);
        return ServerRequest.Parse<T>(call.GetAwaiter().GetResult());
    }

    private void AssertRefused(ErrorCode code, Task<string> call) =>
        Assert.Equal(code, Assert.Throws<NotificationException>(() => Await<object>(call)).errorCode);
}
