namespace Vitrail.Foundation.ObjectSystem;

/// <summary>Something that <see cref="TheCreator"/> makes; it knows its kind and how to go.</summary>
public abstract class Object(ObjectType objectType)
{
    public ObjectType ShowType() => objectType;

    public abstract Promise Destroy();
}
