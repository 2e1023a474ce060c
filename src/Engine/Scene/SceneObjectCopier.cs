/*
 * Copies a tree of scene objects, then gives the copied components their own versions of the data
 * they hold. CopyTree records each original with its copy; after it has finished, OwnFields
 * replaces field values through Own, which picks a copying method by the value's type. Those
 * methods call back into Own for their items, so nested data is followed too. Field lists and
 * copying methods are cached per type for all copies, while the map of copies lasts for one Copy
 * call.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Vitrail.Engine;

/// <summary>
/// A record inside a component that belongs to it and is copied with it. All lists, sets and dictionaries are copied
/// without this, and so is what a constructor without parameters makes; other records are shared by all copies, those
/// of content files always.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OwnedAttribute : Attribute;

/// <summary>Copies a tree of scene objects. Internal references are remapped to the copy; event listeners are not copied.</summary>
internal sealed class SceneObjectCopier
{
    private const BindingFlags DeclaredMembers =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, OwnedField[]> Fields = new();
    /// <summary>
    /// A null entry is an answer too: the type has no copying method, so its values are shared
    /// unless a constructor made them.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Func<SceneObjectCopier, object, object>?> Makers = new();

    /// <summary>
    /// Compared by identity, so data that two components share in the original is normally shared
    /// by their two copies as well.
    /// </summary>
    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    private readonly record struct OwnedField(FieldInfo Field, bool IsEvent, bool IsSetByConstructor);

    public static SceneObject Copy(SceneObject original)
    {
        var copier = new SceneObjectCopier();
        var copy = copier.CopyTree(original);
        foreach (var component in copy.ComponentsBelow())
            copier.OwnFields(component);
        return copy;
    }

    private SceneObject CopyTree(SceneObject original)
    {
        var copy = new SceneObject(original.Name)
        {
            Layer = original.Layer,
            Tag = original.Tag,
            Active = original.Active,
        };
        copy.Transform.CopyFrom(original.Transform);
        copies[original] = copy;
        copies[original.Transform] = copy.Transform;
        foreach (var component in original.ComponentList)
        {
            // References to a component left out here find no entry in the map and keep pointing
            // to the original.
            if (component.IsDestroyed || !component.IsCopied)
                continue;
            var part = component.ShallowCopy();
            // Must be set by hand: the shallow copy still has the original's owner, and OwnFields
            // stops before the fields of Component.
            part.Owner = copy;
            copy.ComponentList.Add(part);
            copies[component] = part;
        }
        // The child is appended to a dormant parent, which keeps the sibling order and runs no
        // callbacks.
        foreach (var child in original.ChildList)
            CopyTree(child).SetParent(copy);
        return copy;
    }

    private void OwnFields(object holder)
    {
        foreach (var (field, isEvent, isMadeByConstructor) in Fields.GetOrAdd(holder.GetType(), FieldsToOwn))
        {
            var value = field.GetValue(holder);
            if (value == null)
                continue;
            // An event's field is cleared, so the copy starts without subscribers.
            var own = isEvent ? null : Own(value, isMadeByConstructor);
            if (!ReferenceEquals(own, value))
                field.SetValue(holder, own);
        }
    }

    /// <summary>
    /// Tries in order the known copy, the method for the type, and a record copy for what a
    /// constructor made; anything else is shared. Items of collections come without the flag, so a
    /// plain record in a list is shared unless it is marked as owned.
    /// </summary>
    private object Own(object value, bool isMadeByConstructor = false)
    {
        if (copies.TryGetValue(value, out var copy))
            return copy;
        // The value's own type decides, not the field's: a List<T> in a field declared as
        // IReadOnlyList<T> is copied.
        if (Makers.GetOrAdd(value.GetType(), FactoryOf) is { } make)
            return make(this, value);
        return isMadeByConstructor ? CopyRecord(this, value) : value;
    }

    private static Func<SceneObjectCopier, object, object>? FactoryOf(Type type)
    {
        // A new instance replaces the listeners, without taking over the original's contents; the
        // type needs a public constructor without parameters.
        if (typeof(Listeners).IsAssignableFrom(type))
            return static (_, listeners) => Activator.CreateInstance(listeners.GetType())!;
        if (type.IsSZArray)
            return Generic(nameof(CopyArray), type.GetElementType()!);
        // Arrays with several dimensions get their own storage but share their items.
        if (type.IsArray)
            return (_, array) => ((Array)array).Clone();
        if (type.IsDefined(typeof(OwnedAttribute), true))
            return CopyRecord;
        if (!type.IsGenericType)
            return null;
        var kind = type.GetGenericTypeDefinition();
        var name =
            kind == typeof(List<>) ? nameof(CopyList)
            : kind == typeof(Dictionary<,>) ? nameof(CopyMap)
            : kind == typeof(HashSet<>) ? nameof(CopySet)
            : kind == typeof(Queue<>) ? nameof(CopyQueue)
            : kind == typeof(Stack<>) ? nameof(CopyStack)
            : null;
        return name == null ? null : Generic(name, type.GetGenericArguments());

        // Reflection is needed just to build the delegate; later values of the same type call the
        // typed method directly.
        static Func<SceneObjectCopier, object, object> Generic(string name, params Type[] types) =>
            typeof(SceneObjectCopier)
                .GetMethod(name, BindingFlags.Static | BindingFlags.NonPublic)!
                .MakeGenericMethod(types)
                .CreateDelegate<Func<SceneObjectCopier, object, object>>();
    }

    private static object CopyRecord(SceneObjectCopier copier, object record)
    {
        var copy = ObjectGraph.ShallowCopy(record);
        // Recorded before the fields are followed, so two records that refer to each other end up
        // as two copies that do the same.
        copier.copies[record] = copy;
        copier.OwnFields(copy);
        return copy;
    }

    private static object CopyArray<T>(SceneObjectCopier copier, object array)
    {
        var copy = (T[])((T[])array).Clone();
        copier.copies[array] = copy;
        // Clone already completes arrays of value types and strings, such as int[]. References
        // inside structs stay shared.
        if (!typeof(T).IsValueType && typeof(T) != typeof(string))
            for (var i = 0; i < copy.Length; i++)
                copy[i] = copier.OwnItem(copy[i]);
        return copy;
    }

    private static object CopyList<T>(SceneObjectCopier copier, object list)
    {
        var copy = new List<T>(((List<T>)list).Count);
        copier.copies[list] = copy;
        foreach (var item in (List<T>)list)
            copy.Add(copier.OwnItem(item));
        return copy;
    }

    private static object CopyMap<TKey, TValue>(SceneObjectCopier copier, object map)
        where TKey : notnull
    {
        var original = (Dictionary<TKey, TValue>)map;
        // Passing on the comparer keeps lookups the same, for example in a map that ignores case.
        var copy = new Dictionary<TKey, TValue>(original.Count, original.Comparer);
        copier.copies[map] = copy;
        foreach (var (key, value) in original)
            copy.Add(copier.OwnItem(key), copier.OwnItem(value));
        return copy;
    }

    private static object CopySet<T>(SceneObjectCopier copier, object set) =>
        copier.copies[set] = new HashSet<T>(((HashSet<T>)set).Select(copier.OwnItem), ((HashSet<T>)set).Comparer);

    private static object CopyQueue<T>(SceneObjectCopier copier, object queue) =>
        copier.copies[queue] = new Queue<T>(((Queue<T>)queue).Select(copier.OwnItem));

    /// <summary>
    /// A stack lists its top first, but its constructor pushes in the order given. After pushing 1,
    /// 2, 3 it lists 3, 2, 1; reversed, the copy is pushed as 1, 2, 3 and has 3 on top again.
    /// </summary>
    private static object CopyStack<T>(SceneObjectCopier copier, object stack) =>
        copier.copies[stack] = new Stack<T>(((Stack<T>)stack).Reverse().Select(copier.OwnItem));

    private T OwnItem<T>(T item) => typeof(T).IsValueType || item is null or string ? item : (T)Own(item);

    private static OwnedField[] FieldsToOwn(Type type)
    {
        // Reading a type runs its constructor twice, in addition to the instances that the game
        // makes.
        var (one, other) = CreatePair(type);
        var fields = new List<OwnedField>();
        for (var each = type; each != null && each != typeof(Component) && each != typeof(object); each = each.BaseType)
        {
            var events = each.GetEvents(DeclaredMembers).Select(raised => raised.Name).ToHashSet();
            foreach (var field in each.GetFields(DeclaredMembers))
            {
                // The shallow copy already holds its own value for these.
                if (field.FieldType.IsValueType || field.FieldType == typeof(string))
                    continue;
                var isEvent = events.Contains(field.Name);
                // A plain delegate field isn't touched, so the copy calls the same target as the
                // original.
                if (!isEvent && typeof(Delegate).IsAssignableFrom(field.FieldType))
                    continue;
                fields.Add(new(field, isEvent, IsMadeByConstructor(field)));
            }
        }
        return [.. fields];

        // Compares two new instances: a texture that both reference is shared, a promise that each has for itself is not.
        bool IsMadeByConstructor(FieldInfo field) =>
            one != null
            && field.GetValue(one) is { } made and not (Delegate or SceneObject or Component or Transform)
            && !made.GetType().IsDefined(typeof(HandWrittenAttribute))
            && !ReferenceEquals(made, field.GetValue(other));
    }

    /// <summary>
    /// Private constructors count as well. Without a constructor that takes no parameters, or if it
    /// throws, both results are null; no field then counts as made by the constructor, and plain
    /// records stay shared.
    /// </summary>
    private static (object? One, object? Other) CreatePair(Type type)
    {
        if (type.GetConstructor(DeclaredMembers, []) is not { } constructor)
            return default;
        try
        {
            return (constructor.Invoke(null), constructor.Invoke(null));
        }
        catch (TargetInvocationException)
        {
            return default;
        }
    }
}
