namespace Vitrail.Modes;

/// <summary>A reward that levels name by its id.</summary>
public sealed class PassRewardInfo
{
    public int id;
    public int value;
    public int quantity;
    public string itemType;

    public ItemType ItemType => itemType.ToItemType();
}

/// <summary>What one level pays on one track.</summary>
public sealed class PassRewardConfig
{
    /// <summary>The level.</summary>
    public int id;
    public int[] rewardIds = [];
}

public sealed class PassExpProgressConfig
{
    public int level;

    /// <summary>Points at which the level begins.</summary>
    public int expRequire;
}

public sealed class PassPriceInfo
{
    public double price;
    public string sku;

    public string Sku => Configuration.Sku.GetFinalSku(sku);
}
