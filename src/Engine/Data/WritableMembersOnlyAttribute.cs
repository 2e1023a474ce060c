using System.Text.Json.Serialization.Metadata;

namespace Vitrail.Engine;

/// <summary>Keeps read-only properties of a class, and of the classes derived from it, out of its JSON.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class WritableMembersOnlyAttribute : Attribute
{
    internal static void Apply(JsonTypeInfo info)
    {
        if (info.Kind != JsonTypeInfoKind.Object || !info.Type.IsDefined(typeof(WritableMembersOnlyAttribute), inherit: true))
            return;
        foreach (var property in info.Properties.Where(property => property.Set == null).ToList())
            info.Properties.Remove(property);
    }
}
