/*
 * Fills records from JSON text by reflection, in one forward pass over its UTF-8 bytes. Read
 * positions the reader and calls Value, which chooses by the target type and hands nested values
 * to Record, FillDictionary, FillList or Array; these call Value again for their contents. Each of
 * them expects the reader on the first token of its value and leaves it on the last, so the
 * caller's next Read moves on to what follows. The members of each class are looked up once and
 * kept in Members.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vitrail.Engine;

/// <summary>
/// Reads records of texts, numbers, lists and dictionaries by the rules of <see cref="Json"/>. The serialiser builds a dozen
/// types for each class that it meets; over all tables that takes longer than everything else at the start.
/// </summary>
internal static class TableReader
{
    private static readonly JsonReaderOptions Options = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };
    /// <summary>
    /// Filled on first use of a type; concurrent, because tables may be read on several threads.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Member[]> Members = new();

    public static object? Read(string text, Type type)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var reader = new Utf8JsonReader(bytes, Options);
        try
        {
            reader.Read();
            var table = Value(ref reader, type);
            // Makes the reader look at what follows the value, so that "{} 5" fails instead of
            // passing as an empty record.
            reader.Read();
            return table;
        }
        catch (Exception error)
        {
            throw new JsonException($"Line {bytes.AsSpan(0, (int)reader.TokenStartIndex).Count((byte)'\n') + 1}: {error.Message}", error);
        }
    }

    private static object? Value(ref Utf8JsonReader reader, Type type)
    {
        // Value types reject null, nullable ones included.
        if (reader.TokenType == JsonTokenType.Null)
            return type.IsValueType ? throw new JsonException($"null is no {type.Name}") : null;
        if (type == typeof(string))
            return reader.GetString();
        // The number getters are strict: 1.5 or "1" is no int, and a number out of range fails.
        if (type == typeof(int))
            return reader.GetInt32();
        if (type == typeof(float))
            return reader.GetSingle();
        if (type == typeof(double))
            return reader.GetDouble();
        if (type == typeof(bool))
            return reader.GetBoolean();
        if (type == typeof(long))
            return reader.GetInt64();
        if (type.IsEnum)
            return reader.TokenType == JsonTokenType.Number
                ? Enum.ToObject(type, reader.GetInt64())
                : Enum.Parse(type, reader.GetString()!);
        // Must come before the next test, since an array type isn't generic and would be taken for
        // a record.
        if (type.IsArray)
            return Array(ref reader, type.GetElementType()!);
        if (!type.IsGenericType)
            return Record(ref reader, type);

        // Every generic type that gets here is treated as a dictionary or a list; another kind
        // fails at the cast to IList.
        var collection = Activator.CreateInstance(type)!;
        if (collection is IDictionary dictionary)
            FillDictionary(ref reader, dictionary, type.GenericTypeArguments[1]);
        else
            FillList(ref reader, (IList)collection, type.GenericTypeArguments[0]);
        return collection;
    }

    private static object Record(ref Utf8JsonReader reader, Type type)
    {
        Expect(ref reader, JsonTokenType.StartObject, type);
        var members = Members.GetOrAdd(type, MembersOf);
        // The constructor runs first, even a private one, so members without a key keep the values
        // it set.
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        var next = 0;
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            // The name has to be compared before the reader moves on to the value.
            var member = Find(ref reader, members, ref next);
            reader.Read();
            // If a key occurs twice, the later value overwrites the earlier one. Skip passes over
            // a whole nested object or list, so its keys aren't mistaken for this record's.
            if (member != null)
                member.Set(record, Value(ref reader, member.Type));
            else
                reader.Skip();
        }
        return record;
    }

    /// <summary>Rows mostly have their keys in the order of the members, so each search begins behind the previous match.</summary>
    private static Member? Find(ref Utf8JsonReader reader, Member[] members, ref int next)
    {
        // With members a, b, c and a match on b, next is 2. The key "c" then matches at once,
        // whereas "a" takes two tries. An unknown key costs a full round and leaves next where it
        // was. Without members the loop doesn't run, so the modulo never sees a zero.
        for (var tried = 0; tried < members.Length; tried++)
        {
            var member = members[next];
            next = (next + 1) % members.Length;
            if (reader.ValueTextEquals(member.Name))
                return member;
        }
        return null;
    }

    /// <summary>The writable members; a class's own member precedes an inherited one of the same name.</summary>
    private static Member[] MembersOf(Type type)
    {
        const BindingFlags declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var members = new List<Member>();
        for (var each = type; each != null && each != typeof(object); each = each.BaseType)
        {
            // Read-only fields are left out, as are those with names in "<", which lie behind
            // auto-properties; the property stands for them.
            foreach (var field in each.GetFields(declared))
                if (!field.IsInitOnly && field.Name[0] != '<' && IsFilled(field, field.IsPublic))
                    members.Add(new(NameOf(field), field.FieldType, field.SetValue));
            // The setter's visibility counts, not the property's: a public property with a private
            // setter needs JsonInclude.
            foreach (var property in each.GetProperties(declared))
                if (property.SetMethod is { } setter && property.GetIndexParameters().Length == 0 && IsFilled(property, setter.IsPublic))
                    members.Add(new(NameOf(property), property.PropertyType, property.SetValue));
        }
        return [.. members];
    }

    /// <summary>
    /// Other conditions of JsonIgnore concern writing, so such members are still filled.
    /// </summary>
    private static bool IsFilled(MemberInfo member, bool isPublic) =>
        isPublic
            ? member.GetCustomAttribute<JsonIgnoreAttribute>() is not { Condition: JsonIgnoreCondition.Always }
            : member.IsDefined(typeof(JsonIncludeAttribute));

    /// <summary>
    /// Kept as UTF-8, so that Find can compare it with the reader's bytes without creating a string
    /// for each key.
    /// </summary>
    private static byte[] NameOf(MemberInfo member) =>
        Encoding.UTF8.GetBytes(member.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name ?? member.Name);

    private static void FillDictionary(ref Utf8JsonReader reader, IDictionary dictionary, Type type)
    {
        Expect(ref reader, JsonTokenType.StartObject, dictionary.GetType());
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            var key = reader.GetString()!;
            reader.Read();
            // Keys are passed as strings, so the dictionary's key type must be string. The indexer
            // lets a repeated key replace the earlier value, where Add would throw.
            dictionary[key] = Value(ref reader, type);
        }
    }

    private static void FillList(ref Utf8JsonReader reader, IList list, Type type)
    {
        Expect(ref reader, JsonTokenType.StartArray, list.GetType());
        // A nested list consumes its own end, so the EndArray seen here belongs to this list.
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            list.Add(Value(ref reader, type));
    }

    private static Array Array(ref Utf8JsonReader reader, Type type)
    {
        // The length is known only at the end, so the values are collected first and then copied
        // into an array of the element type.
        var values = new ArrayList();
        FillList(ref reader, values, type);
        return values.ToArray(type);
    }

    /// <summary>
    /// Without this check, a number in place of a list would make the loop swallow the tokens that
    /// follow it.
    /// </summary>
    private static void Expect(ref Utf8JsonReader reader, JsonTokenType token, Type type)
    {
        if (reader.TokenType != token)
            throw new JsonException($"A {type.Name} can't be read from {reader.TokenType}");
    }

    private sealed record Member(byte[] Name, Type Type, Action<object, object?> Set);
}
