/*
 * Attributes that tie menu paths, labels, foldable groups and parameter links to the classes and
 * fields of a tree. An attribute with an argument keeps it in a get-only property, to be read
 * through reflection; the end of a group is a bare marker. The menu attributes differ only in the
 * kind of class they list.
 */
namespace Vitrail.Battle.AI;

// Descriptions for a tree editor; running a tree never reads them.

[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AddNodeMenuAttribute(string menuPath) : Attribute
{
    /// <summary>
    /// The attribute isn't inherited, so a subclass of a listed node needs a path of its own.
    /// </summary>
    public string MenuPath { get; } = menuPath;
}

[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AddConstraintMenuAttribute(string menuPath) : Attribute
{
    public string MenuPath { get; } = menuPath;
}

[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AddServiceMenuAttribute(string menuPath) : Attribute
{
    public string MenuPath { get; } = menuPath;
}

[AttributeUsage(AttributeTargets.Field)]
public sealed class EditorLabelAttribute(string text) : Attribute
{
    public string Text { get; } = text;
}

/// <summary>Starts a foldable group of fields.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BeginGroupAttribute(bool hideWhileOff = false) : Attribute
{
    public bool HideWhileOff { get; } = hideWhileOff;
}

[AttributeUsage(AttributeTargets.Field)]
public sealed class EndGroupAttribute : Attribute;

/// <summary>Names the parameter that an <see cref="AggressiveConfig"/> shifts.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PropertyInfluencyAttribute(string property) : Attribute
{
    public string Property { get; } = property;
}
