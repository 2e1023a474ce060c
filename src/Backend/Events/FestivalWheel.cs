namespace Vitrail.Backend;

/// <summary>The lucky wheel. A draw depends on the hero, the round and the number of the spin, so reloading changes nothing.</summary>
internal sealed class FestivalWheel(FestivalVisit visit)
{
    private const int BestTier = (int)RewardSpinTier.EPIC,
        MaxSpinsAtOnce = 10,
        MaxTrialDraws = 1_000_000;

    public RecurringEventSpinItemData[] Slots =>
        [
            .. visit.Theme.Slots.Select(
                (slot, index) =>
                    new RecurringEventSpinItemData
                    {
                        parentId = index + 1,
                        gId = index + 1,
                        items = [RewardOf(index)],
                        tier = slot.Tier,
                        isAbsolute = true,
                        displayRarity = slot.Tier + 1,
                    }
            ),
        ];

    public GachaGuarantee Guarantee
    {
        get
        {
            var left = FestivalVisit.Rules.BestTierWithin - visit.Progress.SpinsSinceBest;
            return new() { legendaryGuaranteedWithin = left, uniqueGuaranteedWithin = left };
        }
    }

    public SpinTabConfig Config
    {
        get
        {
            var config = FestivalVisit.Rules.Wheel;
            var best = Array.FindIndex(visit.Theme.Slots, slot => slot.Tier == BestTier);
            return config with { epicRewardGuaranteed = config.epicRewardGuaranteed with { item = best < 0 ? null : RewardOf(best) } };
        }
    }

    public RecurringEventSpinResponse Spin(string type, int amount)
    {
        Pay(type, amount);
        var progress = visit.Progress;
        var rewards = new RecurringEventRewardData[amount];
        var gotBest = false;
        for (var i = 0; i < amount; i++)
        {
            var index = Draw(new(SeedOf($"{visit.UserId}/{visit.EventId}/{progress.SpinsMade++}")), progress.SpinsSinceBest);
            gotBest |= IsBest(index);
            progress.SpinsSinceBest = IsBest(index) ? 0 : progress.SpinsSinceBest + 1;
            rewards[i] = RewardOf(index);
            if (FestivalVisit.FindPet(rewards[i].type, rewards[i].variant) is { } pet)
                progress.OwnedPets.Add(pet);
        }
        visit.Book(rewards);
        return new(visit.SpinChests, rewards, visit.UserData, Guarantee, type, gotBest, new FestivalShop(visit).Items, Slots);
    }

    /// <summary>What so many players would draw with so many spins each. Nothing is booked.</summary>
    public SpinRateData[] Measure(int spins, int people)
    {
        if (spins < 1 || people < 1 || (long)spins * people > MaxTrialDraws)
            throw new Refusal(ErrorCode.ERROR_POST_DATA);
        var random = new RandomSource(SeedOf(visit.EventId));
        var counts = new int[visit.Theme.Slots.Length];
        for (var player = 0; player < people; player++)
        for (int spin = 0, sinceBest = 0; spin < spins; spin++)
        {
            var index = Draw(random, sinceBest);
            sinceBest = IsBest(index) ? 0 : sinceBest + 1;
            counts[index]++;
        }
        return [.. counts.Select((count, index) => new SpinRateData(index + 1, $"{100.0 * count / spins / people:0.00}%", $"{count}"))];
    }

    /// <summary>Unlike a text's hash code, it is the same in every run.</summary>
    private static int SeedOf(string text) => Convert.ToInt32(Utils.MD5(text)[..8], 16);

    private void Pay(string type, int amount)
    {
        var left = visit.UserData;
        switch (type, amount)
        {
            case ("daily_free", 1) when left.freeLuckySpinsCurrentDay > 0:
                visit.Today.FreeSpins++;
                break;
            case ("daily_ads", 1) when left.adsLuckySpinsCurrentDay > 0:
                visit.Today.VideoSpins++;
                break;
            case ("normal", >= 1 and <= MaxSpinsAtOnce) when left.totalLuckySpin >= amount:
                visit.Progress.SpinTickets -= amount;
                break;
            default:
                throw new Refusal(ErrorCode.INSUFFICIENT_KEYS);
        }
    }

    private int Draw(RandomSource random, int spinsSinceBest)
    {
        var isDue = spinsSinceBest + 1 >= FestivalVisit.Rules.BestTierWithin;
        var weights = Array.ConvertAll(visit.Theme.Slots, slot => !isDue || slot.Tier == BestTier ? slot.Weight : 0);
        var roll = random.Range(0, weights.Sum());
        return Array.FindIndex(weights, weight => (roll -= weight) < 0);
    }

    private bool IsBest(int index) => visit.Theme.Slots[index].Tier == BestTier;

    private RecurringEventRewardData RewardOf(int index)
    {
        var (_, _, reward, instead) = visit.Theme.Slots[index];
        var prize = instead != null && visit.IsOwned(reward.type, reward.variant) ? instead : reward;
        return prize with { parentId = index + 1, gId = index + 1 };
    }
}
