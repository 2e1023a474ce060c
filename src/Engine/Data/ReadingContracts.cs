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
        foreach (var member in FilledMember.Of(type)) Add(contract, member);
        foreach (var modify in modifiers) modify(contract);
        return contract;
    }

    private static bool IsPlainCollection(Type type) =>
        type.IsGenericType && type.GetGenericTypeDefinition() is var kind && (kind == typeof(Dictionary<,>) || kind == typeof(List<>));

    private static void Add(JsonTypeInfo contract, FilledMember member)
    {
        if (contract.Properties.Any(known => known.Name == member.Name)) return;
        var filled = contract.CreateJsonPropertyInfo(member.Type, member.Name);
        filled.Set = member.Set;
        if (member.Info.GetCustomAttribute<JsonConverterAttribute>() is { ConverterType: { } converter }) filled.CustomConverter = (JsonConverter)Activator.CreateInstance(converter)!;
        filled.IsRequired = member.Info.IsDefined(typeof(RequiredMemberAttribute));
        contract.Properties.Add(filled);
    }
}
