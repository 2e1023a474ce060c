namespace Vitrail.Collection;

/// <summary>Anything that a hero's inventory can list.</summary>
public interface ICollectData
{
    /// <summary>Distinguishes it from other items of its kind.</summary>
    int CollectId { get; }
    CollectType CollectType { get; }
}

/// <summary>An order of inventory lists.</summary>
public interface ICollectDataComparer
{
    /// <summary>Negative when x comes first.</summary>
    int Compare(ICollectData x, ICollectData y);
}

/// <summary>A filter of inventory lists.</summary>
public interface IGetCollectDataRule
{
    bool IsSuitableConditions(ICollectData item);
}
