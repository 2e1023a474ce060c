/*
 * Copies a tree of scene objects in two passes that share one map from originals to copies.
 * CopyTree builds the objects with shallow component copies and records the pairs; OwnFields then
 * redirects the references held in the components' fields. The whole tree must exist before the
 * second pass, since a field may point to any part of it. The map belongs to a single Copy call.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Vitrail.Engine;

/// <summary>A record inside a component that belongs to it and is copied with it; other records are shared by all copies.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OwnedAttribute : Attribute;

/// <summary>
/// Copies a tree of scene objects. References between its parts point into the copy, lists are the copy's own,
/// and nobody listens to its events yet.
/// </summary>
internal sealed class Copier
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Known = new();
    private static readonly MethodInfo Clone = typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;

    /// <summary>
    /// Keys are compared by identity, so two equal but separate records get separate copies, while
    /// one list held by two fields becomes one new list for both.
    /// </summary>
    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public static SceneObject Copy(SceneObject original)
    {
        var copier = new Copier();
        var copy = copier.CopyTree(original);
        foreach (var part in copy.WithDescendants())
            foreach (var component in part.ComponentList)
                copier.OwnFields(component);
        return copy;
    }

    private SceneObject CopyTree(SceneObject original)
    {
        // The new object is dormant, so setting Active here runs no callbacks.
        var copy = new SceneObject(original.Name) { Layer = original.Layer, Tag = original.Tag, Active = original.Active };
        copy.Transform.CopyFrom(original.Transform);
        copies[original] = copy;
        copies[original.Transform] = copy.Transform;
        foreach (var component in original.ComponentList)
        {
            if (component.IsDestroyed || !component.IsCopied) continue;
            var part = component.ShallowCopy();
            // The shallow copy still names the original's owner, and OwnFields doesn't reach the
            // fields declared in Component itself.
            part.Owner = copy;
            copy.ComponentList.Add(part);
            copies[component] = part;
        }
        foreach (var child in original.ChildList) CopyTree(child).SetParent(copy);
        return copy;
    }

    private void OwnFields(object holder)
    {
        foreach (var field in Known.GetOrAdd(holder.GetType(), FieldsToOwn))
        {
            var value = field.GetValue(holder);
            if (value == null) continue;
            // A delegate becomes null, which empties the events. Delegate fields that aren't
            // events were left out by FieldsToOwn and keep their value.
            var own = value is Delegate ? null : Own(value);
            if (!ReferenceEquals(own, value)) field.SetValue(holder, own);
        }
    }

    private object Own(object value)
    {
        if (copies.TryGetValue(value, out var copy)) return copy;
        switch (value)
        {
            // Parts of the copied tree were found in the map above, so a scene part that gets here
            // lies outside the tree or was not copied, and stays shared.
            case SceneObject or Component or Transform or string:
                return value;
            case Array array:
                var newArray = (Array)array.Clone();
                // Recorded before the items are copied, so that an item referring back to the
                // array gets the copy instead of recursing without end.
                copies[value] = newArray;
                // Clone already completes an array of primitives. An array with several dimensions
                // gets its own storage but shares its items.
                if (!array.GetType().GetElementType()!.IsPrimitive && array.Rank == 1)
                    for (var i = 0; i < newArray.Length; i++)
                        if (newArray.GetValue(i) is { } item) newArray.SetValue(Own(item), i);
                return newArray;
            case IList list when value.GetType().IsGenericType && value.GetType().GetGenericTypeDefinition() == typeof(List<>):
                var newList = (IList)Activator.CreateInstance(value.GetType(), list.Count)!;
                copies[value] = newList;
                foreach (var item in list) newList.Add(item == null ? null : Own(item));
                return newList;
            case IDictionary map when value.GetType().IsGenericType && value.GetType().GetGenericTypeDefinition() == typeof(Dictionary<,>):
                var newMap = (IDictionary)Activator.CreateInstance(value.GetType())!;
                copies[value] = newMap;
                // Keys are replaced as well: a map keyed by components of the tree is keyed by
                // their copies afterwards.
                foreach (DictionaryEntry entry in map) newMap.Add(Own(entry.Key), entry.Value == null ? null : Own(entry.Value));
                return newMap;
        }
        // A record without the attribute stays shared with the original.
        if (!value.GetType().IsDefined(typeof(OwnedAttribute), true)) return value;
        var newRecord = Clone.Invoke(value, null)!;
        copies[value] = newRecord;
        OwnFields(newRecord);
        return newRecord;
    }

    private static FieldInfo[] FieldsToOwn(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var each = type; each != null && each != typeof(Component) && each != typeof(object); each = each.BaseType)
        {
            // An event declared without accessors is stored in a private field of the same name,
            // which tells it from a plain delegate field.
            var events = each.GetEvents(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Select(raised => raised.Name).ToHashSet();
            fields.AddRange(
                from field in each.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                where !field.FieldType.IsValueType && field.FieldType != typeof(string)
                where !typeof(Delegate).IsAssignableFrom(field.FieldType) || events.Contains(field.Name)
                select field);
        }
        return [.. fields];
    }
}
