/*
 * Finds the fields and properties of a type that carry InjectAttribute and pairs each with a
 * binding key and a setter. Of reads a type by reflection and keeps the array, so
 * InjectionBinder.Fill walks the same instances for each target of that type. Fill looks up Key
 * and calls Set with the result, or asks IsOptional when nothing is found.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Vitrail.Contexts;

/// <summary>One member marked <see cref="InjectAttribute"/>. A type is read once.</summary>
internal sealed class InjectedMember
{
    /// <summary>
    /// DeclaredOnly because Read climbs the base types itself. Without it, inherited members would
    /// be listed again at each level.
    /// </summary>
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private static readonly ConcurrentDictionary<Type, InjectedMember[]> Cache = new();

    private readonly MemberInfo member;
    private readonly Action<object, object?> set;
    private bool? isOptional;

    private InjectedMember(MemberInfo member, Type type, object? name, Action<object, object?> set)
    {
        this.member = member;
        this.set = set;
        // A nullable value type is keyed by its underlying type, so a member of type int? is
        // filled by a binding for int.
        Key = new(Nullable.GetUnderlyingType(type) ?? type, name);
    }

    public BindingKey Key { get; }

    /// <summary>Whether the member is declared nullable. Evaluated only when a binding is missing, because the lookup is slow.</summary>
    public bool IsOptional =>
        isOptional ??=
            NullabilityState.Nullable
            == (
                member is PropertyInfo property
                    ? new NullabilityInfoContext().Create(property).WriteState
                    : new NullabilityInfoContext().Create((FieldInfo)member).WriteState
            );

    public static InjectedMember[] Of(Type type) => Cache.GetOrAdd(type, Read);

    public void Set(object target, object? value) => set(target, value);

    private static InjectedMember[] Read(Type type)
    {
        var members = new List<InjectedMember>();
        for (var each = type; each != null && each != typeof(object); each = each.BaseType)
        {
            foreach (var field in each.GetFields(Declared))
                if (field.GetCustomAttribute<InjectAttribute>() is { } mark)
                    members.Add(new(field, field.FieldType, mark.Name, field.SetValue));
            // With inherit: false, an unmarked override is skipped here; its marked base property
            // is still found at the base type's own level.
            foreach (var property in each.GetProperties(Declared))
                if (property.GetCustomAttribute<InjectAttribute>(inherit: false) is { } mark)
                    members.Add(new(property, property.PropertyType, mark.Name, Setter(property)));
        }
        return [.. members];
    }

    private static Action<object, object?> Setter(PropertyInfo property)
    {
        // Thrown while Read runs, so nothing is cached and the next Of for this type throws again.
        var method =
            property.SetMethod
            ?? throw new InvalidOperationException($"{property.DeclaringType}.{property.Name} is injected, so it needs a setter");
        var invoker = MethodInvoker.Create(method);
        return (target, value) => invoker.Invoke(target, value);
    }
}
