/*
 * Connects a component's marked fields to the objects below its owner. Fill and Missing share one
 * cached list of marked fields per component type. Fill looks up each name and converts the object
 * found into what the field's type asks for; Missing lists the required fields that are still null
 * or empty, so its answer is useful once Fill has run.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Vitrail.Engine;

/// <summary>Fills the fields marked <see cref="ChildAttribute"/>.</summary>
internal static class ChildFields
{
    private sealed record ChildField(FieldInfo Field, string Name, Type? ListOf)
    {
        /// <summary>
        /// Follows the field's nullable annotation: a field declared as Transform? may stay empty,
        /// one declared as Transform may not.
        /// </summary>
        public bool IsOptional => new NullabilityInfoContext().Create(Field).ReadState == NullabilityState.Nullable;
    }

    private static readonly ConcurrentDictionary<Type, ChildField[]> Cache = new();

    public static void Fill(Component component)
    {
        foreach (var marked in Cache.GetOrAdd(component.GetType(), Read))
        {
            // A value that is already there wins. An empty collection counts as unset, so a list
            // initialized to [] is still filled.
            if (marked.Field.GetValue(component) is { } given && given is not ICollection { Count: 0 })
                continue;
            var found = component.Owner.FindNearest(marked.Name);
            if (found != null && Value(marked, found) is { } value)
                marked.Field.SetValue(component, value);
        }
    }

    /// <summary>The marked fields that must be filled and are not.</summary>
    public static IEnumerable<string> Missing(Component component) =>
        from marked in Cache.GetOrAdd(component.GetType(), Read)
        where marked.Field.GetValue(component) is null or ICollection { Count: 0 } && !marked.IsOptional
        select $"{component.GetType().Name}.{marked.Field.Name} found no \"{marked.Name}\"";

    private static object? Value(ChildField marked, SceneObject found)
    {
        if (marked.ListOf is not { } type)
            return Part(found, marked.Field.FieldType);
        // Children without a matching part are skipped: three children of which two have the
        // component give two items, in child order.
        var parts = found.Children.Select(child => Part(child, type)).Where(part => part != null).ToArray();
        // The array needs the exact item type, because neither an array field nor the constructor
        // of List<T> would accept an object[].
        var array = Array.CreateInstance(type, parts.Length);
        Array.Copy(parts, array, parts.Length);
        return marked.Field.FieldType.IsArray ? array : Activator.CreateInstance(marked.Field.FieldType, array);
    }

    private static object? Part(SceneObject found, Type type)
    {
        if (type == typeof(SceneObject))
            return found;
        if (type == typeof(Transform))
            return found.Transform;
        return found.ComponentList.Find(type.IsInstanceOfType);
    }

    private static ChildField[] Read(Type type)
    {
        var marked = new List<ChildField>();
        // Reflection on a derived type leaves out the private fields of its base classes, so each
        // class up to Component is read separately.
        for (var each = type; each != null && each != typeof(Component); each = each.BaseType)
        {
            foreach (
                var field in each.GetFields(
                    BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly
                )
            )
            {
                if (field.GetCustomAttribute<ChildAttribute>() is not { } attribute)
                    continue;
                var listOf =
                    field.FieldType.IsArray ? field.FieldType.GetElementType()
                    : field.FieldType.IsGenericType && field.FieldType.GetGenericTypeDefinition() == typeof(List<>)
                        ? field.FieldType.GetGenericArguments()[0]
                    : null;
                marked.Add(new(field, attribute.Name ?? field.Name, listOf));
            }
        }
        return [.. marked];
    }
}
