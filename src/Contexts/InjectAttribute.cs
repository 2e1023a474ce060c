namespace Vitrail.Contexts;

/// <summary>
/// A field or property, private ones included, that the binder fills with what is bound for its type. A nullable
/// one may stay empty. The name, an enumeration's member or a text, tells several bindings of one type apart.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InjectAttribute(object? name = null) : Attribute
{
    public object? Name { get; } = name;
}

/// <summary>For objects that go on setting themselves up as soon as their injected members are filled.</summary>
public interface IAfterInjection
{
    void AfterInjection();
}
