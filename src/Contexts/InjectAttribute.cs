namespace Vitrail.Contexts;

/// <summary>
/// Marks a field or property, private ones included, that the binder fills from the binding for its type. A nullable member is optional.
/// The name, an enum value or a string, distinguishes bindings of one type.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InjectAttribute(object? name = null) : Attribute
{
    public object? Name { get; } = name;
}

/// <summary>For objects that finish their set-up once their members are injected.</summary>
public interface IAfterInjection
{
    void AfterInjection();
}
