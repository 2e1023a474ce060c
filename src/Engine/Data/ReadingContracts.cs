using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vitrail.Engine;

/// <summary>
/// Tells the serialiser which members of a class can be filled, and no more. Its own contracts are made for writing too
/// and compile code for each member, which takes most of the time when many classes are read for the first time.
/// </summary>
internal sealed class ReadingContracts(params Action<JsonTypeInfo>[] modifiers) : IJsonTypeInfoResolver
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Nothing for what isn't a class with a constructor of its own or names its converter: the serialiser knows these best.</summary>
    public JsonTypeInfo? GetTypeInfo(Type type, JsonSerializerOptions options)
    {
        if (IsPlainCollection(type))
        {
            var collection = JsonTypeInfo.CreateJsonTypeInfo(type, options);
            collection.CreateObject = () => Activator.CreateInstance(type)!;
            return collection;
        }
        if (!type.IsClass || type.IsGenericType || type.IsArray || type == typeof(string) || type == typeof(object) || type.IsDefined(typeof(JsonConverterAttribute), true)) return null;
        if (!type.IsAbstract && type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) == null) return null;
        var contract = JsonTypeInfo.CreateJsonTypeInfo(type, options);
        if (contract.Kind != JsonTypeInfoKind.Object) return null;

        if (!type.IsAbstract) contract.CreateObject = () => Activator.CreateInstance(type, nonPublic: true)!;
        for (var each = type; each != null && each != typeof(object); each = each.BaseType)
        {
            foreach (var field in each.GetFields(Declared))
                if (!field.IsInitOnly && field.Name[0] != '<') Add(contract, field, field.FieldType, field.IsPublic, field.SetValue);
            foreach (var property in each.GetProperties(Declared))
                if (property.SetMethod is { } setter && setter.GetParameters().Length == 1) Add(contract, property, property.PropertyType, setter.IsPublic, property.SetValue);
        }
        foreach (var modify in modifiers) modify(contract);
        return contract;
    }

    private static bool IsPlainCollection(Type type) =>
        type.IsGenericType && type.GetGenericTypeDefinition() is var kind && (kind == typeof(Dictionary<,>) || kind == typeof(List<>));

    private static void Add(JsonTypeInfo contract, MemberInfo member, Type type, bool isPublic, Action<object, object?> set)
    {
        if (isPublic ? member.GetCustomAttribute<JsonIgnoreAttribute>() is { Condition: JsonIgnoreCondition.Always } : !member.IsDefined(typeof(JsonIncludeAttribute))) return;
        var name = member.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name ?? member.Name;
        if (contract.Properties.Any(known => known.Name == name)) return;
        var filled = contract.CreateJsonPropertyInfo(type, name);
        filled.Set = set;
        if (member.GetCustomAttribute<JsonConverterAttribute>() is { ConverterType: { } converter }) filled.CustomConverter = (JsonConverter)Activator.CreateInstance(converter)!;
        filled.IsRequired = member.IsDefined(typeof(RequiredMemberAttribute));
        contract.Properties.Add(filled);
    }
}
