using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json.Serialization.Metadata;

namespace Vitrail.Engine;

/// <summary>
/// Checks a record that was read from JSON against its nullable annotations, including the elements of its lists and
/// dictionaries. A member that may be null in the file, but is repaired after loading, is marked <c>[AllowNull]</c>.
/// </summary>
public static class NullCheck
{
    private static readonly ConcurrentDictionary<Type, Member[]> Members = new();

    /// <summary>
    /// The path of the first value that is null although it must not be, such as ".heroes[0].name"; null if there is none.
    /// </summary>
    public static string? FindViolation(object record)
    {
        foreach (var member in Members.GetOrAdd(record.GetType(), MembersOf))
            if (Find(member.Get(record), member.Nullability) is { } path)
                return $".{member.Name}{path}";
        return null;
    }

    private static string? Find(object? value, NullabilityInfo? nullability) =>
        value switch
        {
            null => nullability?.WriteState == NullabilityState.NotNull ? "" : null,
            string => null,
            IDictionary dictionary => FindInElements(dictionary.Values, nullability),
            IEnumerable elements => FindInElements(elements, nullability),
            _ => FindViolation(value),
        };

    private static string? FindInElements(IEnumerable elements, NullabilityInfo? collection)
    {
        var nullability = collection?.ElementType ?? collection?.GenericTypeArguments.LastOrDefault();
        var index = 0;
        foreach (var element in elements)
        {
            if (Find(element, nullability) is { } path)
                return $"[{index}]{path}";
            index++;
        }
        return null;
    }

    /// <summary>Only what is read from JSON: derived values are not evaluated.</summary>
    private static Member[] MembersOf(Type type)
    {
        var context = new NullabilityInfoContext();
        return
        [
            .. from property in Json.ContractOf(type).Properties
            where property.Get != null && (property.Set != null || property.AssociatedParameter != null)
            select new Member(property.Name, property.Get!, NullabilityOf(property, context)),
        ];
    }

    private static NullabilityInfo? NullabilityOf(JsonPropertyInfo property, NullabilityInfoContext context) =>
        property.AttributeProvider switch
        {
            FieldInfo field => context.Create(field),
            PropertyInfo accessor => context.Create(accessor),
            _ => null,
        };

    private sealed record Member(string Name, Func<object, object?> Get, NullabilityInfo? Nullability);
}
