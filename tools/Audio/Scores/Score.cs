/*
 * Reads a score from its text, line by line, into a header, parts, sections and the order in which
 * they are played. Read passes each line to ReadLine, which handles the words that hold for the
 * whole score and leaves the rest to ReadSectionLine, which fills the section opened last. Names
 * are looked up at once, so parts and sections must be written before the lines that use them.
 * Themes are read beforehand with ReadThemes and put in place of their names.
 */
namespace Vitrail.Audio;

/// <summary>A piece of music as it is written.</summary>
public sealed class Score
{
    private readonly Dictionary<string, Section> sections = [];
    private readonly IReadOnlyDictionary<string, string> themes;
    /// <summary>
    /// Null until the first section line; from then on there is always an open section.
    /// </summary>
    private Section? open;

    private Score(IReadOnlyDictionary<string, string> themes) => this.themes = themes;

    public Header Header { get; } = new();
    public List<Part> Parts { get; } = [];
    public List<Section> Order { get; } = [];
    /// <summary>
    /// A section counts as often as it is played.
    /// </summary>
    public int Bars => Order.Sum(section => section.Bars);

    /// <param name="themes">Melodies that several scores share, by name.</param>
    public static Score Read(string file, IReadOnlyDictionary<string, string> themes)
    {
        var score = new Score(themes);
        Description.Read(file, score.ReadLine);
        // Without a section to play, the piece would have no length, and Performance divides by
        // its bars.
        if (score.Order.Count == 0)
            throw new DescriptionException($"{Path.GetFileName(file)} has no line \"play\"");
        return score;
    }

    /// <summary>Reads melodies: a name and its bars on each line.</summary>
    public static IReadOnlyDictionary<string, string> ReadThemes(string file)
    {
        var themes = new Dictionary<string, string>();
        Description.Read(
            file,
            line =>
            {
                var (name, bars) = Description.Split(line);
                // The "@" becomes part of the key, so a melody is found only where it is written
                // with it. A repeated name replaces the earlier melody.
                themes["@" + name] = bars;
            }
        );
        return themes;
    }

    private void ReadLine(string line)
    {
        var (name, rest) = Description.Split(line);
        var words = Description.Words(rest);
        switch (name)
        {
            case "score":
                Settings.Fill(Header, words);
                break;
            case "part":
                if (words.Length < 2)
                    throw new DescriptionException("A part needs a name and an instrument");
                // The first two words are fixed; what follows them are settings, and there may be
                // none.
                Parts.Add(Settings.Fill(new Part { Name = words[0], Instrument = words[1] }, words.AsSpan(2)));
                break;
            case "section":
                // The section after "like" must already be known. A name used again replaces the
                // section for later lookups, but a play line read before keeps the old one.
                open = sections[words[0]] = new(words[0], words.Length > 2 && words[1] == "like" ? Find(words[2]) : null);
                break;
            case "play":
                // Several play lines add up. The order holds the sections themselves, not copies,
                // so lines added to an open section later still count.
                Order.AddRange(words.Select(Find));
                break;
            // Before the first section the key holds for the whole score; after it, the line falls
            // through to the open section.
            case "key" when open == null:
                Header.Key = rest;
                break;
            default:
                ReadSectionLine(name, rest);
                break;
        }
    }

    private void ReadSectionLine(string name, string rest)
    {
        if (open == null)
            throw new DescriptionException($"\"{name}\" is unknown outside a section");
        switch (name)
        {
            case "key":
                open.Key = rest;
                break;
            case "chords":
                open.Chords = Section.SplitBars(WithThemes(rest));
                break;
            case "loudness":
                open.Loudness = Glide.Read(rest);
                break;
            default:
                // The keywords are matched first, so a part needs a name that is none of them.
                if (Parts.All(part => part.Name != name))
                    throw new DescriptionException($"There is no part \"{name}\"");
                open.AddLine(name, WithThemes(rest));
                break;
        }
    }

    /// <summary>
    /// Replaces whole words only and leaves unknown ones as they are. The inserted text is not
    /// searched again, so a theme can't contain another.
    /// </summary>
    private string WithThemes(string line) =>
        string.Join(' ', Description.Words(line).Select(word => themes.GetValueOrDefault(word, word)));

    private Section Find(string name) =>
        sections.GetValueOrDefault(name) ?? throw new DescriptionException($"There is no section \"{name}\"");
}
