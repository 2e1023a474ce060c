namespace Vitrail.Tables;

/// <summary>
/// What things cost, wherever they are sold. Some are paid in souls, others in blood; a first win in the adventure brings five souls.
/// </summary>
public static class ShopItems
{
    /// <summary>What goods that are paid in blood cost for each soul that they are worth.</summary>
    private const double BloodPerSoul = 200;

    /// <summary>The least blood that a soul buys. Lanterns, which cost a soul each, bring as much to who has won half of Normal.</summary>
    private const double BloodForSoul = 500;

    /// <summary>Sold things bring a quarter of this.</summary>
    private const int PriceOfMaterial = 4;

    /// <summary>Essence gets dearer with the pieces that it is sold for, but never beyond so many times the common price.</summary>
    private const double DearestEssence = 2.5;

    /// <summary>Souls for a piece by rarity, about what the card shop takes for it.</summary>
    private static readonly int[] PriceOfPiece = [15, 40, 150, 600, 1500, 3700];

    /// <summary>For one essence, where it is always sold.</summary>
    public const double PriceOfEssence = PriceOfMaterial * EquipmentBalance.EssencePrice * DearestEssence / BloodPerSoul;

    public static ShopItem Soul(int quantity) => new(ItemType.Soul, 1, quantity, quantity);
    public static ShopItem Blood(int quantity) => new(ItemType.Blood, 1, quantity, quantity / BloodForSoul);
    public static ShopItem VantleTicket(int quantity) => new(ItemType.VantleTicket, 1, quantity, 20 * quantity);
    public static ShopItem GoldenCard(int quantity) => new(ItemType.GoldenCard, 1, quantity, 30 * quantity);
    public static ShopItem WingToken(int quantity) => new(ItemType.WingToken, 1, quantity, 40 * quantity);
    public static ShopItem StaminaKey(int quantity) => new(ItemType.StaminaKey, 1, quantity, quantity);
    public static ShopItem Nectar(int quantity) => new(ItemType.Nectar, 1, quantity, 0.1 * quantity);
    public static ShopItem Oculus(int quantity) => new(ItemType.Oculus, 1, quantity, 40 * quantity);
    public static ShopItem Catalyst(int quantity) => new(ItemType.Obscure, RewardIds.Catalyst(CatalystRewardType.AllNew, Rarity.Common), quantity, 10 * quantity) { IsRandom = true };

    /// <param name="piece">The rarity of the pieces that it is meant for, which multiplies the quantity a little.</param>
    public static ShopItem Essence(Rarity piece, int quantity) =>
        ForBlood(ItemType.Obscure, RewardIds.Essence(EssenceRewardType.AllNew), EquipmentBalance.EssenceFor(piece, quantity),
            PriceOfMaterial * EquipmentBalance.EssencePrice * Math.Min((int)piece, DearestEssence)) with { IsRandom = true };

    /// <summary>A shard counts the same whichever piece it comes from, so it has one price.</summary>
    public static ShopItem Fragments(Rarity rarity, int quantity) =>
        ForBlood(ItemType.Obscure, RewardIds.Fragments(RewardIds.AnyPiece(rarity)), quantity, PriceOfMaterial * EquipmentBalance.FragmentPrice) with { IsRandom = true };

    /// <summary>1 to 3.</summary>
    public static ShopItem HealthPotion(int size, int quantity) => ForBlood(ItemType.Obscure, RewardIds.Potion(PotionType.Health, size), quantity, 500 * Math.Pow(4, size - 1));

    /// <summary>A fifth less than a revival without one, for who thinks ahead.</summary>
    public static ShopItem ResurrectPotion(int quantity) => new(ItemType.Obscure, RewardIds.Potion(PotionType.Resurrect, 1), quantity, 40 * quantity);

    public static ShopItem Piece(Rarity rarity) => new(ItemType.RandomEquipment, RewardIds.AnyPiece(rarity), 1, PriceOfPiece[rarity - Rarity.Common]) { Currency = ResourcesType.Blood, IsRandom = true };

    /// <summary>One of all companions.</summary>
    public static ShopItem Pet(Rarity rarity)
    {
        int[] companions = [.. MonsterCatalog.Pets.Select(companion => RewardIds.Pet(companion.Group, companion.Sub, rarity))];
        return new(ItemType.Obscure, companions[0], 1, 50 * (int)rarity) { Values = companions, IsRandom = true };
    }

    private static ShopItem ForBlood(ItemType type, int value, int quantity, double dust) => new(type, value, quantity, quantity * dust / BloodPerSoul) { Currency = ResourcesType.Blood };

    /// <summary>What players save, in per cent. Tags show this, because rounded prices differ from the discount that was meant.</summary>
    public static int Saving(double price, double formerPrice) => (int)Math.Round(100 * (1 - price / formerPrice));

    public static double InBlood(double sapphires) => sapphires * BloodPerSoul;
}

/// <summary>
/// Something to buy or to win. Its kind has the same name among items and among rewards; for plain amounts the value is
/// 1, because some screens multiply both numbers and others only read the second.
/// </summary>
public sealed record ShopItem(ItemType Type, int Value, int Quantity, double Soul)
{
    /// <summary>One of these is drawn, where a table can hold several.</summary>
    public int[] Values { get; init; } = [Value];

    /// <summary>Whether chance decides what it is.</summary>
    public bool IsRandom { get; init; }

    /// <summary>What it is usually paid in.</summary>
    public ResourcesType Currency { get; init; } = ResourcesType.Soul;

    public int Price => PriceIn(Currency);

    public int PriceIn(ResourcesType currency, double discount = 0) =>
        Math.Max(1, ProgressionCurve.Round((1 - discount) * (currency == ResourcesType.Blood ? ShopItems.InBlood(Soul) : Soul)));
}
