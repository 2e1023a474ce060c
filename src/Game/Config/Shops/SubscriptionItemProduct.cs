/*
 * Describes a subscription and turns the amounts in its row into reward objects. One reward is due
 * at the purchase and three on each day; both methods build new objects at each call and grant
 * nothing themselves. Counting the days is left to the caller, who gets the length from
 * GetExpiryTime.
 */
using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>Rewards at once, and more on every day until it ends.</summary>
public sealed class SubscriptionItemProduct : BaseItemProduct, IProductInfo
{
    [JsonInclude]
    private int id,
        duration,
        receiveImmediately;

    [JsonInclude]
    private string icon,
        sku,
        name,
        description;

    [JsonInclude]
    private double price;

    [JsonInclude]
    private RewardEachDay receiveEachDay = new();

    public override int Id => id;
    /// <summary>
    /// The same kind as PackItemProductInfo, so code that must tell the two apart has to check the
    /// class.
    /// </summary>
    public override ItemType ItemType => ItemType.PackItem;
    public override int IdConfig => 0;
    public override int Value => 1;
    public string Icon => icon;
    public double Price => price;

    /// <summary>Days from the day of the purchase on.</summary>
    public int GetExpiryTime() => duration;

    /// <summary>Complete, unlike the ids of packs.</summary>
    public string Sku() => sku;

    public override string Name(CharacterId hero) => name;

    public override string Describe(CharacterId hero) => description;

    /// <summary>
    /// The number in the row is an amount of stamina keys.
    /// </summary>
    public AbsRewardLogic RewardReceiveImmediately() => new StaminaKeyRewardLogic(receiveImmediately);

    /// <summary>
    /// The list doesn't follow the numbers of the tickets: the third comes before the second. An
    /// amount of 0 still gets its entry, so there are three rewards in any case.
    /// </summary>
    public List<AbsRewardLogic> RewardReceiveEachDay() =>
        [
            new BossEntryKeyRewardLogic(receiveEachDay.ticket1),
            new BloodTowerKeyRewardLogic(receiveEachDay.ticket3),
            new StaminaKeyRewardLogic(receiveEachDay.ticket2),
        ];

    public sealed class RewardEachDay
    {
        /// <summary>Chapel Seals.</summary>
        public int ticket1;

        /// <summary>Lanterns.</summary>
        public int ticket2;

        /// <summary>Spire Keys.</summary>
        public int ticket3;
    }
}
