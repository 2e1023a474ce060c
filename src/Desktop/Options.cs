/*
 * Turns the command line into an immutable record that the launcher reads to run the game or its
 * tours. Read takes the arguments from left to right and replaces the record with a changed copy
 * for each option, with helpers that check sizes and languages. Rules that link two options are
 * checked after the loop, so their order does not matter. Invalid input ends in a FormatException
 * whose message can be shown to the user.
 */
using System.Globalization;
using Vitrail.Engine;
using Vitrail.Foundation;

namespace Vitrail.Desktop;

/// <summary>The command-line options.</summary>
public sealed record Options
{
    /// <summary>
    /// Kept by hand beside the switch in Read: a new option needs an entry in both.
    /// </summary>
    public const string Usage = """
        Vitrail

          --size WxH       size of the window
          --data DIR       where settings and saves are kept
          --content DIR    where pictures, texts and sounds are
          --silent         no sound
          --offline        plays as if there were no connection
          --gizmos         outlines what movement and skills test
          --developer      enables the developers' scenes, panels and keys
          --scene NAME     with --developer: starts in that scene, such as Gallery
          --tour FILE      plays a player's path, keeps its pictures and ends; of a folder, all its tours
          --language CODE  the language until the player chooses one: de, ru, th...
          --headless       plays the tour without a window and draws only its pictures
          --no-pictures    checks the tour's screens, and keeps a picture only of a failed step
          --help           this text
        """;

    /// <summary>
    /// Null means the usual folder for a game, but a temporary one, deleted afterwards, for each
    /// tour.
    /// </summary>
    public string? DataFolder { get; init; }
    public string? ContentFolder { get; init; }
    /// <summary>
    /// One tour or a folder of them; when set, the launcher also registers the showroom's scenes.
    /// </summary>
    public string? TourFile { get; init; }
    public string? FirstScene { get; init; }

    /// <summary>In pixels; null chooses a size that suits the screen.</summary>
    public (int Width, int Height)? Size { get; init; }

    /// <summary>
    /// Null means the device's language for a game and English for a tour, so that tours run alike
    /// on different machines.
    /// </summary>
    public SystemLanguage? Language { get; init; }
    public bool IsHeadless { get; init; }
    public bool KeepsPictures { get; init; } = true;
    public bool IsSilent { get; init; }
    public bool IsOffline { get; init; }
    public bool ShowsGizmos { get; init; }
    public bool IsDeveloper { get; init; }
    public bool WantsHelp { get; init; }

    /// <summary>Throws a <see cref="FormatException"/> that names the invalid argument.</summary>
    public static Options Read(IReadOnlyList<string> arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Count; i++)
        {
            var name = arguments[i];
            // Each case copies the record with one change, so the last of several equal options
            // wins.
            options = name switch
            {
                "--data" => options with { DataFolder = Value() },
                "--content" => options with { ContentFolder = Value() },
                "--tour" => options with { TourFile = Value() },
                "--size" => options.WithSize(Value()),
                "--language" => options with { Language = ReadLanguage(Value()) },
                "--headless" => options with { IsHeadless = true },
                "--no-pictures" => options with { KeepsPictures = false },
                "--silent" => options with { IsSilent = true },
                "--offline" => options with { IsOffline = true },
                "--gizmos" => options with { ShowsGizmos = true },
                "--developer" => options with { IsDeveloper = true },
                "--scene" => options with { FirstScene = Value() },
                "--help" or "-h" => options with { WantsHelp = true },
                _ => throw new FormatException($"There is no option {name}; --help lists them"),
            };

            // Advances the loop's own counter, so that the value is not read as an option in the
            // next round.
            string Value() => ++i < arguments.Count ? arguments[i] : throw new FormatException($"{name} needs a value");
        }
        if (options is { IsHeadless: true, TourFile: null })
            throw new FormatException("--headless needs --tour");
        if (options is { FirstScene: not null, IsDeveloper: false })
            throw new FormatException("--scene needs --developer");
        return options;
    }

    private static SystemLanguage ReadLanguage(string code) =>
        LanguageCodeMethod.FromCode(code) ?? throw new FormatException($"\"{code}\" is not a language of the game, such as de");

    /// <summary>
    /// Exactly two parts are accepted, split at a small x: 1280x720 passes, while 1280X720 and
    /// 1280x720x2 throw.
    /// </summary>
    private Options WithSize(string text)
    {
        var parts = text.Split('x');
        if (parts.Length == 2 && Pixels(parts[0]) is { } width && Pixels(parts[1]) is { } height)
            return this with { Size = (width, height) };
        throw new FormatException($"\"{text}\" is not a size such as 1280x720");
    }

    /// <summary>
    /// NumberStyles.None allows digits alone, without signs or spaces. Text that is no number,
    /// overflows an int or lies outside 100 to 16384 gives null, which WithSize turns into its
    /// error: 100 passes, 99 does not.
    /// </summary>
    private static int? Pixels(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number is >= 100 and <= 16384
            ? number
            : null;
}
