/*
 * Works out the worth of goods in Sapphires, the common unit against which offers are judged.
 * Callers total an offer with Of, bring its price to the same unit with Convert, and hand both to
 * ExpectFair, which reports to the shared ContentCheck. Plain goods take their price from
 * ShopItems, numbered rewards are first looked up in RewardConfig, and festival tokens and spins
 * are valued from the festival's own stall. Construction already reads the tables and takes the
 * cheapest money bundle of Sapphires as the dollar rate, so the tables must be loaded and hold
 * such a bundle.
 */
using Vitrail.Backend;
using Vitrail.Tables;

namespace Vitrail.ContentChecks;

/// <summary>What each good costs on its own, in Sapphires. Every offer is measured against this.</summary>
public sealed class GoodsPrices(ContentCheck check)
{
    /// <summary>Rounded prices and prices like 4.99 may miss by this part.</summary>
    private const double Tolerance = 0.05;

    /// <summary>What may cost more than its goods alone, and why.</summary>
    private static readonly Dictionary<(string File, string Key), string> Exceptions = new()
    {
        [("DungeonLosePopup", "revival")] = "whoever carries a Waking Potion has thought ahead, and saves a fifth",
        [("StaminaShopConfig", "purchase 3")] = LaterLanterns,
        [("StaminaShopConfig", "purchase 4")] = LaterLanterns,
        [("StaminaShopConfig", "purchase 5")] = LaterLanterns,
    };

    /// <summary>
    /// As a constant it is filled in at compile time, so the dictionary above can use it although
    /// it is declared later.
    /// </summary>
    private const string LaterLanterns = "Lanterns become dearer with each purchase of a day, so that waiting stays worth it";

    private readonly RewardConfig rewards = check.Tables.GetConfig<RewardConfig>();

    /// <summary>What a US dollar buys at least.</summary>
    public double SapphiresPerDollar { get; } =
        check
            .Tables.GetConfig<PackConfig>()
            .GetAllProductBundleBy(PackCategory.Soul)
            .Where(bundle => bundle.ShopType == ShopItemType.Money)
            .OrderBy(bundle => bundle.Price)
            .Select(bundle => QuantityIn(bundle, check) / bundle.Price)
            .First();

    /// <param name="id">Its number in RewardConfig; plain amounts need none.</param>
    public double Of(ItemType type, int id, int quantity) => quantity * PriceOf(type, id);

    /// <summary>
    /// Takes the type by name, as reward rows store it, and goes on to the overload above.
    /// </summary>
    public double Of(string type, int id, int quantity) => Of(type.ToItemType(), id, quantity);

    public double Of(IEnumerable<RecurringEventRewardData> goods) => goods.Sum(good => Of(good.type!, good.variant, good.amount));

    /// <summary>As <see cref="Of(IEnumerable{RecurringEventRewardData})"/>, with the festival's own tokens and spins.</summary>
    public double Of(IEnumerable<RecurringEventRewardData> goods, FestivalTheme festival) =>
        goods.Sum(good =>
            good.type switch
            {
                nameof(ItemType.RecurringEventToken) => good.amount * OfToken(festival),
                nameof(ItemType.RecurringSpinTicket) => good.amount * OfSpin(festival),
                _ => Of(good.type!, good.variant, good.amount),
            }
        );

    /// <summary>The stall sells Sapphires too, which tells what a token is worth.</summary>
    public static double OfToken(FestivalTheme festival) =>
        festival
            .Shop.Where(item => item.itemType == nameof(ItemType.Soul))
            .Min(item => (double)item.exchangeAmount / item.exchangeTokenRequire);

    /// <summary>A price in Sapphires.</summary>
    public double Convert(double price, string currency) =>
        currency switch
        {
            nameof(ResourcesType.Blood) => price / ShopItems.InBlood(1),
            nameof(ShopItemType.Money) => price * SapphiresPerDollar,
            _ => price,
        };

    /// <summary>
    /// With the tolerance of 0.05, goods worth 100 may cost up to 105. For a listed exception the
    /// test is turned round: the price must still be above that limit, so an entry that is no
    /// longer needed becomes a fault itself and has to be removed from the dictionary.
    /// </summary>
    public void ExpectFair(double price, double worth, string file, string key)
    {
        // If the worth is 0, only a price of 0 or less is fair.
        var isFair = price <= worth * (1 + Tolerance);
        if (Exceptions.ContainsKey((file, key)))
            check.Expect(!isFair, file, key, "it needs no exception any more");
        else
            check.Expect(isFair, file, key, $"it costs {price:0.#} Sapphires, and its goods alone {worth:0.#}");
    }

    /// <param name="saving">Per cent, as shown.</param>
    public void ExpectTrueDiscount(double saving, double price, double formerPrice, string file, string key) =>
        check.Expect(
            saving <= 100 * (1 - price / formerPrice) + 0.5,
            file,
            key,
            $"it promises {saving} % off, but saves {100 * (1 - price / formerPrice):0.#} %"
        );

    /// <summary>
    /// Reads only the first reward of the bundle, so it fits bundles whose first reward is the good
    /// to be counted; a bundle without rewards makes the index throw.
    /// </summary>
    public static double QuantityIn(BundleProductInfo bundle, ContentCheck check) =>
        check.Tables.GetConfig<PackConfig>().GetAllRewardOfBundle(bundle.Id)[0].Reward.GetQuantity(0);

    /// <summary>
    /// Multiplies the worth of a token by the fewest tokens the stall asks for a spin: at 2
    /// Sapphires a token and 30 tokens a spin, a spin is worth 60. Min throws if the stall sells no
    /// spins.
    /// </summary>
    private static double OfSpin(FestivalTheme festival) =>
        OfToken(festival)
        * festival.Shop.Where(item => item.itemType == nameof(ItemType.RecurringSpinTicket)).Min(item => item.exchangeTokenRequire);

    /// <summary>
    /// The price of a single unit, which Of multiplies by the quantity. The id matters only for
    /// types without a case of their own, which are looked up as numbered rewards.
    /// </summary>
    private double PriceOf(ItemType type, int id) =>
        type switch
        {
            ItemType.Soul => 1,
            ItemType.Blood => ShopItems.Blood(1).Soul,
            ItemType.StaminaKey => ShopItems.StaminaKey(1).Soul,
            ItemType.VantleTicket => ShopItems.VantleTicket(1).Soul,
            ItemType.GoldenCard => ShopItems.GoldenCard(1).Soul,
            ItemType.WingToken => ShopItems.WingToken(1).Soul,
            ItemType.Nectar => ShopItems.Nectar(1).Soul,
            ItemType.Oculus => ShopItems.Oculus(1).Soul,
            _ => PriceOfNumbered(id),
        };

    /// <summary>
    /// Tries one kind of reward after another, and the first that knows the id sets the price.
    /// </summary>
    private double PriceOfNumbered(int id)
    {
        if (rewards.GetObscureFragmentInfo(id) is { } fragment)
            return ShopItems.Fragments(fragment.Rarity, 1).Soul;
        if (rewards.GetEquipmentRewardInfo(id) is { } piece)
            return ShopItems.Piece(piece.Rarity).Soul;
        // Essences have one price whatever the id, so it is enough that the entry exists.
        if (rewards.GetObscureEssenceInfo(id) != null)
            return ShopItems.PriceOfEssence;
        if (rewards.GetObscureCatalystInfo(id) != null)
            return ShopItems.Catalyst(1).Soul;
        if (rewards.GetPetRewardInfo(id) is { } pet)
            return ShopItems.Pet(pet.PetConfigId.rarity).Soul;
        // A potion that resurrects has a single price; other potions are priced by their own
        // PotionId, not by the reward's number.
        if (rewards.GetPotionRewardInfo(id) is { } potion)
            return potion.PotionType == PotionType.Resurrect
                ? ShopItems.ResurrectPotion(1).Soul
                : ShopItems.HealthPotion(potion.PotionId, 1).Soul;
        // An unknown id throws instead of counting as 0, which would make the offer look too dear.
        // Unless it is caught sooner, the exception ends the running check, and ContentCheck
        // records it as a fault under that check's name.
        throw new FormatException($"{id} has no price");
    }
}
