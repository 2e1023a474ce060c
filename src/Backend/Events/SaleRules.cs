namespace Vitrail.Backend;

/// <summary>The file "Sale".</summary>
public sealed record SaleRules
{
    public static SaleRules Current => For(Difficulty.Normal);

    public static SaleRules For(Difficulty furthest) => BackendContent.Load<SaleRules>("Sale", furthest);

    public TabConfig Tab { get; init; } = new();
    public int PacksPerDay { get; init; }

    /// <summary>In per cent; each pack of a day draws one.</summary>
    public int[] Discounts { get; init; } = [];
    public Pack[] Packs { get; init; } = [];
    public SaleOffChestData[] Chests { get; init; } = [];

    public sealed record Pack
    {
        /// <summary>The text key of the item's name.</summary>
        public string Name { get; init; } = "";
        public Rarity Tier { get; init; }

        /// <summary>In US dollars, before the discount.</summary>
        public int Price { get; init; }
        public RecurringEventRewardData Item { get; init; } = new();
    }
}
