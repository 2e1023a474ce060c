/*
 * Identifies a binding by type and name together; an enum value and a string of the same spelling
 * are different names.
 */
namespace Vitrail.Contexts;

/// <summary>The lookup key of a binding.</summary>
internal readonly record struct BindingKey
{
    public BindingKey(Type type, object? name)
    {
        Type = type;
        Name = name is "" ? null : name;
    }

    public Type Type { get; }
    public object? Name { get; }

    public override string ToString() => Name == null ? Type.ToString() : $"{Type} named \"{Name}\"";
}
