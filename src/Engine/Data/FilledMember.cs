using System.Reflection;
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>A member that is filled from text: public, or marked <see cref="JsonIncludeAttribute"/>.</summary>
internal sealed record FilledMember(MemberInfo Info, Type Type, Action<object, object?> Set)
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public string Name { get; } = Info.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name ?? Info.Name;

    /// <summary>Those of a class before those that it inherits.</summary>
    public static IEnumerable<FilledMember> Of(Type type)
    {
        for (var each = type; each != null && each != typeof(object); each = each.BaseType)
        {
            foreach (var field in each.GetFields(Declared))
                if (!field.IsInitOnly && field.Name[0] != '<' && IsFilled(field, field.IsPublic)) yield return new(field, field.FieldType, field.SetValue);
            foreach (var property in each.GetProperties(Declared))
                if (property.SetMethod is { } setter && setter.GetParameters().Length == 1 && IsFilled(property, setter.IsPublic)) yield return new(property, property.PropertyType, SetterOf(property, each));
        }
    }

    /// <summary>Calling a setter this way compiles code for it, so a property that only keeps its value is filled behind its back.</summary>
    private static Action<object, object?> SetterOf(PropertyInfo property, Type type) =>
        type.GetField($"<{property.Name}>k__BackingField", Declared) is { } field ? field.SetValue : property.SetValue;

    private static bool IsFilled(MemberInfo member, bool isPublic) =>
        isPublic ? member.GetCustomAttribute<JsonIgnoreAttribute>() is not { Condition: JsonIgnoreCondition.Always } : member.IsDefined(typeof(JsonIncludeAttribute));
}
