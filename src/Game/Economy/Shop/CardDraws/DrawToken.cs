/*
 * Gathers what differs between the draw currencies, so that the code that sells and spends them
 * can treat them alike: the hero's counter, the reward that adds tokens, and the reasons passed
 * along with both. Find is the way in; it looks a resource type up in a fixed table, and callers
 * check for null to tell whether tokens can be bought.
 */
namespace Vitrail.Economy;

/// <summary>One of the three currencies that pay for cards.</summary>
/// <param name="ConsumeReason">Of the Soul that buys it.</param>
public sealed record DrawToken(
    CountedReward Currency,
    Func<MainCharacterData, KeyData> CounterOf,
    Func<int, AbsRewardLogic> GetRewardLogic,
    ConsumeReason ConsumeReason,
    AddReason AddReason
)
{
    /// <summary>
    /// The entries hold no hero, as CounterOf receives one on each call, so one table serves for
    /// all. A further token needs an entry here before the purchase and the top-up can handle it.
    /// </summary>
    private static readonly Dictionary<ResourcesType, DrawToken> All = new()
    {
        [ResourcesType.VantleTicket] = new(
            CountedReward.VantleTicket,
            hero => hero.vantleTicketData,
            quantity => new VantleTicketRewardLogic(quantity),
            ConsumeReason.BuyVantleTicket,
            AddReason.BuyVantleTicket
        ),
        [ResourcesType.GoldenCard] = new(
            CountedReward.GoldenCard,
            hero => hero.goldenCardData,
            quantity => new GoldenCardRewardLogic(quantity),
            ConsumeReason.BuyGoldenCard,
            AddReason.BuyGoldenCard
        ),
        [ResourcesType.WingToken] = new(
            CountedReward.WingToken,
            hero => hero.wingTokenData,
            quantity => new WingTokenRewardLogic(quantity),
            ConsumeReason.BuyWingToken,
            AddReason.BuyWingToken
        ),
    };

    public string Name => LocalizationText.GetString(Currency.Name);

    /// <summary>Null for every other currency.</summary>
    public static DrawToken? Find(ResourcesType type) => All.GetValueOrDefault(type);

    /// <summary>Whole tokens only.</summary>
    public int HeldBy(MainCharacterData hero) => Numbers.ToInt(CounterOf(hero).CurrentKeyNow());
}
