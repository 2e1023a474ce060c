namespace Vitrail.Foundation.ObjectSystem;

/// <summary>An object created by <see cref="TheCreator"/>; it has a type and can be destroyed.</summary>
public abstract class Object(ObjectType objectType)
{
    public ObjectType ShowType() => objectType;

    public abstract Promise Destroy();
}
