/*
 * Renders sound and score descriptions into audio files of even loudness. The constructor reads
 * themes and instruments once; Find then lists descriptions, and Make passes each to MakeMusic or
 * MakeSound by its extension. Both render first and measure the result, since only then is the
 * gain known that leads to the wanted loudness. Save applies that gain, limits the peaks, writes
 * the file and returns its measurement.
 */
namespace Vitrail.Audio;

/// <summary>Input and output folders, and the target loudness of each kind.</summary>
public sealed class AudioLibrary
{
    /// <summary>
    /// In decibels, like the loudnesses. It is applied after the gain, so it has the last word on
    /// peaks.
    /// </summary>
    private const double Ceiling = -1.5;
    /// <summary>
    /// Applies only to files that are both stereo and looping; music that plays once is written
    /// with EffectQuality.
    /// </summary>
    private const double MusicQuality = 3;
    private const double EffectQuality = 4;
    private const string Instruments = "Instruments";

    /// <summary>Decibels below full; the game turns music down further.</summary>
    private static readonly Dictionary<string, double> Loudnesses = new()
    {
        ["Battle"] = -15,
        ["Interface"] = -21,
        ["Music"] = -17,
    };

    private readonly string descriptions;
    private readonly string output;
    private readonly Dictionary<string, Sound> instruments;
    private readonly IReadOnlyDictionary<string, string> themes;

    /// <param name="root">The folder that holds everything of the game.</param>
    public AudioLibrary(string root)
    {
        descriptions = Path.Combine(root, "tools", "Audio", "Descriptions");
        output = Path.Combine(root, "content", "Audio");
        themes = Score.ReadThemes(Path.Combine(descriptions, "Themes.txt"));
        // The key is the file name without its extension, which is the name FindInstrument looks
        // up.
        instruments = Directory
            .GetFiles(Path.Combine(descriptions, Instruments), "*.sound")
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file), Sound.Read);
    }

    /// <summary>The game's own folder, seen from one inside it.</summary>
    public static string FindRoot(string inside)
    {
        // Climbs to the nearest folder that holds the solution file. Above the topmost folder
        // Parent is null, which ends the loop and leads to the exception.
        var folder = new DirectoryInfo(inside);
        while (folder != null && !File.Exists(Path.Combine(folder.FullName, "Vitrail.slnx")))
            folder = folder.Parent;
        return folder?.FullName ?? throw new DescriptionException($"{inside} is not inside the game's folder");
    }

    /// <summary>The descriptions whose names contain one of the words; all without a word.</summary>
    public IEnumerable<string> Find(string[] words) =>
        from folder in Loudnesses.Keys
        from file in Directory.EnumerateFiles(Path.Combine(descriptions, folder)).Order(StringComparer.Ordinal)
        where words.Length == 0 || words.Any(word => file[descriptions.Length..].Contains(word, StringComparison.OrdinalIgnoreCase))
        select file;

    /// <summary>Makes the files of one description.</summary>
    public List<Measurement> Make(string file)
    {
        // The path below the descriptions is kept and the extension dropped: Battle/Hit.sound
        // becomes content/Audio/Battle/Hit, to which a version number may be added.
        var target = Path.ChangeExtension(Path.Combine(output, Path.GetRelativePath(descriptions, file)), null);
        return file.EndsWith(".score") ? [MakeMusic(file, target)] : MakeSound(file, target);
    }

    private Measurement MakeMusic(string file, string target)
    {
        var score = Score.Read(file, themes);
        var loops = score.Header.Once == 0;
        var music = new Performance(score, FindInstrument, Seed(target)).Render();
        var wanted = Wanted(file) + score.Header.Loudness;
        // All values are decibels, so the gain is a difference: -17 wanted and -20 measured give
        // +3. A loop is measured as a whole, a piece that plays once by OfMoment.
        return Save(music, target, wanted - (loops ? Loudness.OfWhole(music) : Loudness.OfMoment(music, 1)), true, loops);
    }

    private List<Measurement> MakeSound(string file, string target)
    {
        var sound = Sound.Read(file);
        var measurements = new List<Measurement>();
        // Versions of 0 still makes one file, without a number; 3 makes three, ending in 1, 2 and
        // 3.
        for (var version = 1; version <= Math.Max(1, sound.Finish.Versions); version++)
        {
            var path = sound.Finish.Versions == 0 ? target : target + version;
            // The seed comes from the name including the version number, so versions get different
            // seeds but each stays the same between runs.
            var rendered = sound.Render(new(Seed(path)));
            measurements.Add(
                Save(
                    rendered,
                    path,
                    Wanted(file) + sound.Finish.Loudness - Loudness.OfMoment(rendered),
                    sound.Finish.Wide == 1,
                    sound.Finish.Loop > 0
                )
            );
        }
        return measurements;
    }

    private static Measurement Save(Stereo sound, string path, double gain, bool stereo, bool loops)
    {
        sound.Scale(Stereo.Gain(gain));
        Limiter.Run(sound, Stereo.Gain(Ceiling), loops);
        var written = SoundFile.Write(path, sound, stereo, stereo && loops ? MusicQuality : EffectQuality);
        return Measurement.Of(sound, written);
    }

    /// <summary>
    /// The folder directly above the file decides, so a description must lie immediately in Battle,
    /// Interface or Music; any other folder name throws.
    /// </summary>
    private static double Wanted(string file) => Loudnesses[Path.GetFileName(Path.GetDirectoryName(file)!)];

    private Sound FindInstrument(string name) =>
        instruments.GetValueOrDefault(name) ?? throw new DescriptionException($"There is no instrument \"{name}\"");

    /// <summary>Derived from the name, so that a sound does not depend on which others are generated.</summary>
    private static int Seed(string path) => Path.GetFileName(path).Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter));
}
