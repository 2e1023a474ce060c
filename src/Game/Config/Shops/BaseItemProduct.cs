namespace Vitrail.Configuration;

/// <summary>Something that the store sells or that a pack holds. Popups take it as it is.</summary>
public abstract class BaseItemProduct : AbsShowPopupParameter
{
    /// <summary>No two products of any kind share it; subscriptions count for themselves.</summary>
    public abstract int Id { get; }
    public abstract ItemType ItemType { get; }

    /// <summary>The number that means something to the kind: a look, a group, a type.</summary>
    public abstract int IdConfig { get; }

    /// <summary>How much of it.</summary>
    public abstract int Value { get; }

    /// <summary>A term, or a text that is translated already.</summary>
    public abstract string Name(CharacterId hero);
    public abstract string Describe(CharacterId hero);
}

/// <summary>A product with an id in the store.</summary>
public interface IProductInfo
{
    string Sku();
}

/// <summary>A product that is made of others.</summary>
public interface IPackItem
{
    int[] PackItem { get; }
}
