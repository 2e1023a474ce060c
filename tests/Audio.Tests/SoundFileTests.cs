using System.Text.RegularExpressions;

namespace Vitrail.Audio.Tests;

public sealed partial class SoundFileTests
{
    private static readonly string Root = AudioLibrary.FindRoot(AppContext.BaseDirectory);

    [Fact]
    public void Every_sound_that_content_names_is_there()
    {
        var content = Path.Combine(Root, "content");
        var missing =
            from file in Directory.EnumerateFiles(content, "*.json", SearchOption.AllDirectories)
            from Match path in SoundPath().Matches(File.ReadAllText(file))
            where !File.Exists(Path.Combine(content, path.Value + ".ogg"))
            select $"{Path.GetFileName(file)}: {path.Value}";
        Assert.Empty(missing.Distinct());
    }

    [Fact]
    public void Every_description_has_a_generated_file()
    {
        var folder = Path.Combine(Root, "tools", "Audio", "Descriptions");
        var missing =
            from file in new AudioLibrary(Root).Find([])
            let path = Path.ChangeExtension(Path.Combine(Root, "content", "Audio", Path.GetRelativePath(folder, file)), null)
            where !File.Exists(path + ".ogg") && !File.Exists(path + "1.ogg")
            select Path.GetFileName(file);
        Assert.Empty(missing);
    }

    [GeneratedRegex(@"Audio/(Interface|Battle|Music)/\w+")]
    private static partial Regex SoundPath();
}
