namespace Vitrail.Foundation;

/// <summary>
/// The texts of every language, one file each in content/Texts, read when first needed. What a language lacks is read
/// in English. Languages go by their English names.
/// </summary>
public static class Localization
{
    private const string English = nameof(SystemLanguage.English);
    private const string HeroMark = "CHAR";
    private static readonly RunState<State> Current = new(() => new());

    public static string Language
    {
        get => Current.Value.Language;
        set => Current.Value.Language = value;
    }

    public static IEnumerable<string> Keys => Texts(English).Keys;

    /// <summary>Lets the labels of templates find their texts.</summary>
    public static void Define() => TextKeys.UseTranslations(key => Translate(key, Language));

    /// <summary>
    /// A term's text in a language; null when no such term exists. What the later heroes share with the first has one text:
    /// "CHAR3_HEALING_SKILL1_NAME" may be missing where "HEALING_SKILL1_NAME" stands.
    /// </summary>
    public static string? Translate(string key, string language)
    {
        var text = Texts(language).GetValueOrDefault(key) ?? Texts(English).GetValueOrDefault(key);
        return text == null && SharedKey(key) is { } shared ? Translate(shared, language) : text;
    }

    private static string? SharedKey(string key)
    {
        var afterHero = HeroMark.Length + 2;
        return
            key.Length > afterHero
            && key.StartsWith(HeroMark, StringComparison.Ordinal)
            && char.IsAsciiDigit(key[HeroMark.Length])
            && key[afterHero - 1] == '_'
            ? key[afterHero..]
            : null;
    }

    private static Dictionary<string, string> Texts(string language)
    {
        var code = LanguageCodeMethod.HandleLanguage(LanguageCodeMethod.Parse(language));
        var tables = Current.Value.Tables;
        return tables.TryGetValue(code, out var texts) ? texts : tables[code] = Read(code);
    }

    /// <summary>The file groups its texts by area of the game; the areas are for people only.</summary>
    private static Dictionary<string, string> Read(LanguageCode code)
    {
        var texts = new Dictionary<string, string>();
        try
        {
            var areas =
                Resources.LoadReadOnly<Dictionary<string, Dictionary<string, string>>>($"Texts/{code}")
                ?? throw new InvalidDataException("there is no such file");
            foreach (var (key, text) in areas.Values.SelectMany(area => area))
                texts[key] = text;
        }
        catch (InvalidDataException error)
        {
            Log.Error($"Texts/{code}.json can't be read", error);
        }
        return texts;
    }

    private sealed class State
    {
        public readonly Dictionary<LanguageCode, Dictionary<string, string>> Tables = [];
        public string Language = English;
    }
}
