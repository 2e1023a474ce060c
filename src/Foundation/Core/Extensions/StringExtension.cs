using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text;
using System.Text.Json.Nodes;

namespace Vitrail.Foundation;

/// <summary>Reads and splits texts.</summary>
public static class StringExtension
{
    /// <summary>The value of that exact name; a number in decimal digits is taken as the value, any other string throws.</summary>
    public static T Parse<T>(this string text)
        where T : struct, Enum
    {
        if (text != null && Parsed<T>.Cache.TryGetValue(text, out var known))
            return (T)known;
        var value = (T)Enum.Parse(typeof(T), text!);
        Parsed<T>.Cache[text!] = value;
        return value;
    }

    /// <summary>The same into a variable, which stays as it is when the text throws.</summary>
    public static bool Parse<T>(this string text, ref T value)
        where T : struct, Enum
    {
        value = text.Parse<T>();
        return true;
    }

    public static int ToInt(this string text) => int.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Blanks don't count; an empty piece throws.</summary>
    public static int[] SplitToIntArray(this string text, char separator) =>
        Array.ConvertAll(text.Replace(" ", "").Split(separator), ToInt);

    /// <summary>The ids that a table joins by ";". Non-numeric entries are skipped.</summary>
    public static IEnumerable<int> SplitToIds(this string text)
    {
        foreach (var piece in text.Split(';'))
            if (int.TryParse(piece, CultureInfo.InvariantCulture, out var id))
                yield return id;
    }

    public static bool IsNullOrEmpty(this string[]? texts) => texts is null or [];

    /// <summary>The index of a character's n-th occurrence, counted from 1; -1 if there are fewer.</summary>
    public static int GetNthIndex(this string text, char character, int n)
    {
        var index = -1;
        for (var found = 0; found < n; found++)
        {
            index = text.IndexOf(character, index + 1);
            if (index < 0)
                return -1;
        }
        return index;
    }

    /// <summary>"DashAttack" gives "Dash" and "Attack".</summary>
    public static string[] SplitOnCapitalLetters(this string text) => SplitWhere(text, (_, next) => char.IsUpper(next));

    /// <summary>"Atk10Def5" gives "Atk", "10", "Def" and "5".</summary>
    public static string[] SplitOnDigitOrLetter(this string text) =>
        text == "" ? [] : SplitWhere(text, (last, next) => char.IsDigit(last) ? char.IsLetter(next) : char.IsDigit(next));

    /// <summary>"ICE blade" gives "Ice Blade".</summary>
    public static string ToFirstLetterUpcase(this string text)
    {
        var letters = text.ToLowerInvariant().ToCharArray();
        for (var i = 0; i < letters.Length; i++)
            if (i == 0 || letters[i - 1] == ' ')
                letters[i] = char.ToUpperInvariant(letters[i]);
        return new(letters);
    }

    public static string FirstCharacterToLower(this string text) =>
        string.IsNullOrEmpty(text) || char.IsLower(text[0]) ? text : char.ToLowerInvariant(text[0]) + text[1..];

    /// <summary>Breaks the line at every marker.</summary>
    public static string SplitLineBreakLocalize(this string text, string marker) =>
        string.IsNullOrEmpty(text) ? text : string.Join('\n', text.Split(marker));

    /// <summary>In paths written by tools, "Assets" means the content folder.</summary>
    public static string IOPathToAssetDatabasePath(this string path) => path.Replace(EngineRun.Settings.ContentFolder, "Assets");

    public static string AssetDatabasePathToIOPath(this string path) => EngineRun.Settings.ContentFolder + path.Replace("Assets", "");

    public static string AssetDatabasePathGetName(this string path) => path.Split('/')[^1].Split('.')[0];

    /// <summary>
    /// Reads a text of sheets, each an object of rows. A row fills the non-public fields and properties named like its columns: strings as
    /// strings, everything else as integers. Rows keep their order.
    /// </summary>
    public static Dictionary<string, List<T>> MapSheetToDictionary<T>(
        this string content,
        ICollection<string> ignores,
        IItemValidator? itemValidator = null
    )
        where T : new()
    {
        itemValidator ??= new DefaultItemValidator();
        var sheets = new Dictionary<string, List<T>>();
        foreach (var (name, sheet) in Json.Parse(content)!.AsObject())
        {
            if (ignores.Contains(name))
                continue;
            sheets[name] = [.. sheet!.AsObject().Select(row => MapData<T>(row.Value!.AsObject())).Where(itemValidator.IsValid)];
        }
        return sheets;
    }

    public static T MapData<T>(JsonObject row)
        where T : new()
    {
        var record = new T();
        foreach (var (column, value) in row)
        {
            const BindingFlags hidden = BindingFlags.Instance | BindingFlags.NonPublic;
            if (typeof(T).GetField(column, hidden) is { } field)
                field.SetValue(record, Cell(value, field.FieldType));
            else if (typeof(T).GetProperty(column, hidden) is { } property)
                property.SetValue(record, Cell(value, property.PropertyType));
        }
        return record;
    }

    private static object? Cell(JsonNode? value, Type type) => type == typeof(string) ? value?.GetValue<string>() : value!.GetValue<int>();

    private static string[] SplitWhere(string text, Func<char, char, bool> isBoundary)
    {
        var spaced = new StringBuilder();
        for (var i = 0; i < text.Length; i++)
        {
            if (i > 0 && isBoundary(text[i - 1], text[i]))
                spaced.Append(' ');
            spaced.Append(text[i]);
        }
        return spaced.ToString().Split(' ');
    }

    /// <summary>
    /// Names met before, for tables that are read on several threads. The values are boxed: a dictionary of a type of
    /// its own would have to be compiled for each enumeration, in the middle of the start.
    /// </summary>
    private static class Parsed<T>
    {
        public static readonly ConcurrentDictionary<string, object> Cache = new();
    }

    /// <summary>Selects which rows of a sheet are taken.</summary>
    public interface IItemValidator
    {
        bool IsValid<T>(T item);
    }

    public sealed class DefaultItemValidator : IItemValidator
    {
        public bool IsValid<T>(T item) => true;
    }
}
