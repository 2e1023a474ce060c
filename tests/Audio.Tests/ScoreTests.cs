namespace Vitrail.Audio.Tests;

public sealed class ScoreTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("vitrail").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    // Steps of the key, held and shared places; pitch:start:length.
    [InlineData("1-[35].1'---", "62:0:2 65:2:0.5 69:2.5:0.5 74:4:4")]
    // Accidentals and octaves.
    [InlineData("#7,---_2---", "61:0:4 63:4:4")]
    // Tones of the chord follow it in the middle of the bar.
    [InlineData("a-r-a-r-", "62:0:2 62:2:2 61:4:2 69:6:2")]
    [InlineData("(135)-------", "62:0:8 65:0:8 69:0:8")]
    public void A_line_becomes_notes(string line, string expected)
    {
        var score = Read(
            $"""
            key D minor
            part lead Box from C4
            section A
            chords 1 5M
            lead {line}
            play A
            """
        );
        var notes =
            from note in Arranger.Arrange(score, score.Parts[0])
            select FormattableString.Invariant($"{note.Pitch}:{note.Start}:{note.Length}");
        Assert.Equal(expected, string.Join(' ', notes));
    }

    [Fact]
    public void A_bar_of_the_wrong_length_is_named()
    {
        var score = Read(
            """
            part lead Box
            section Street
            chords 1 | 1
            lead 1------- | 1------
            play Street
            """
        );
        var error = Assert.Throws<DescriptionException>(() => Arranger.Arrange(score, score.Parts[0]));
        Assert.Contains("Street, lead, bar 2", error.Message);
    }

    [Fact]
    public void A_loop_fills_whole_buffers_and_has_no_seam()
    {
        var score = Read(
            """
            score tempo 180 hall 1
            part lead Box from C4
            section A
            chords 1 | 5
            lead 1-3-5-1'- | 5---7--1
            play A
            """
        );
        var instrument = Path.Combine(folder, "Box.sound");
        File.WriteAllText(instrument, "sine attack 0.02 release 0.8");
        var loop = new Performance(score, _ => Sound.Read(instrument), 1).Render();

        Assert.Equal(0, loop.Length % 4096);
        var maxStep = loop.Left.Zip(loop.Left.Skip(1), (a, b) => Math.Abs(a - b)).Max();
        Assert.InRange(Math.Abs(loop.Left[^1] - loop.Left[0]), 0, maxStep);
        Assert.True(loop.Left.Take(20).Any(sample => Math.Abs(sample) > loop.Peak / 100), "The end does not ring on over the start");
    }

    private Score Read(string text)
    {
        var file = Path.Combine(folder, "Test.score");
        File.WriteAllText(file, text);
        return Score.Read(file, new Dictionary<string, string>());
    }
}
