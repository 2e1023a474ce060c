namespace Vitrail.Engine;

/// <summary>
/// A field that a template fills: with the nearest descendant of the field's name, or a component on it. A list takes, in order, the
/// children of the descendant with its name. A nullable field is optional.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ChildAttribute(string? name = null) : Attribute
{
    public string? Name { get; } = name;
}
