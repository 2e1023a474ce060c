namespace Vitrail.Engine.Tests;

public class SoundTests : TestRun
{
    private const int Rate = 44100;

    private SoundSource Source(double length, bool loop = false) =>
        SceneObject.Create("Speaker").Add(new SoundSource { Clip = new("Bell", length), Loop = loop });

    [Fact]
    public void A_source_follows_the_clock_without_a_device()
    {
        var source = Source(1);
        source.Play();
        source.IsMuted = true;
        Frames(30);
        Assert.Equal((true, 0.5), (source.IsPlaying, Math.Round(source.Position, 3)));
        source.Pitch = 2;
        Frames(14);
        Assert.True(source.IsPlaying);
        Frames(2);
        Assert.False(source.IsPlaying);
        Assert.Empty(Sounds.Playing);

        var music = Source(1, loop: true);
        music.Play();
        Frames(75);
        Assert.Equal((true, 0.25), (music.IsPlaying, Math.Round(music.Position, 3)));
        music.Enabled = false;
        Assert.False(music.IsPlaying);
        music.Play();
        Assert.False(music.IsPlaying);
        music.Enabled = true;
        Assert.Equal((true, 0), (music.IsPlaying, music.Position));
        music.Clip = new("Horn", 1);
        Assert.False(music.IsPlaying);
    }

    [Fact]
    public void A_clips_length_comes_from_its_file()
    {
        Write(
            "Audio/Click.wav",
            [
                .. "RIFF\0\0\0\0WAVE"u8,
                .. "fmt "u8,
                16,
                0,
                0,
                0,
                1,
                0,
                2,
                0,
                .. Four(Rate),
                .. Four(Rate * 4),
                4,
                0,
                16,
                0,
                .. "LIST"u8,
                1,
                0,
                0,
                0,
                7,
                0,
                .. "data"u8,
                .. Four(Rate),
                .. new byte[Rate],
            ]
        );
        Write(
            "Audio/Song.ogg",
            [
                .. "OggS"u8,
                .. new byte[24],
                .. "\x01vorbis"u8,
                0,
                0,
                0,
                0,
                2,
                .. Four(Rate),
                .. new byte[300],
                .. "OggS"u8,
                0,
                4,
                .. Four(Rate * 90),
                0,
                0,
                0,
                0,
                .. new byte[90],
            ]
        );
        Write("Audio/Broken.ogg", new byte[100]);
        Resources.Open(ContentFolder);

        Assert.Equal(("Click", 0.25), Load("Audio/Click"));
        Assert.Equal(("Song", 90), Load("Audio/Song"));
        Assert.Null(Resources.Load<SoundClip>("Audio/Missing"));
        Assert.Contains("Broken.ogg", Assert.Throws<InvalidDataException>(() => Load("Audio/Broken")).Message);

        (string, double) Load(string path) => Resources.Load<SoundClip>(path) is { } clip ? (clip.Name, clip.Length) : default;
        static byte[] Four(int number) => BitConverter.GetBytes(number);
    }

    [Fact]
    public void Loops_have_no_seam_and_changes_make_no_click()
    {
        // Whole waves fill the second, so that its end leads on to its start.
        var wave = new SoundSamples(
            [.. Enumerable.Range(0, Rate * 2).Select(i => (short)(16000 * Math.Sin(Math.Tau * 441 * (i / 2) / Rate)))],
            Rate
        );
        var mixer = new SoundMixer(Rate, _ => wave);
        var source = Source(1, loop: true);
        source.Play();
        var received = new List<float>(Mix(mixer, 1.5));
        source.Volume = 0.1f;
        received.AddRange(Mix(mixer, 0.2));
        source.IsMuted = true;
        received.AddRange(Mix(mixer, 0.2));
        Assert.Equal(0, received[^1]);
        source.IsMuted = false;
        received.AddRange(Mix(mixer, 0.2));
        source.Stop();
        received.AddRange(Mix(mixer, 0.4));
        Assert.Equal(0, received[^1]);

        var steepest = 16000 / 32768f * MathF.Tau * 441 / Rate;
        for (var i = 1; i < received.Count; i++)
            Assert.InRange(MathF.Abs(received[i] - received[i - 1]), 0, steepest * 1.05f);
    }

    [Fact]
    public void What_is_stopped_or_begins_in_its_middle_fades_over_a_third_of_a_second()
    {
        var even = new SoundSamples([.. Enumerable.Repeat((short)16000, Rate * 2 * 4)], Rate);
        var mixer = new SoundMixer(Rate, _ => even);
        var source = Source(4);
        source.Play();
        var full = Mix(mixer, 0.1)[0];
        Assert.Equal(0.27f, full, 2);

        source.Stop();
        Assert.Equal([0.7, 0.4, 0.1, 0], Levels());

        source.Play();
        source.Position = 2;
        Assert.Equal([0.3, 0.6, 0.9, 1], Levels());

        // What plays on from elsewhere changes over without a gap.
        source.Position = 1;
        Assert.Equal([1, 1, 1, 1], Levels());

        double[] Levels() => [.. Enumerable.Range(0, 4).Select(_ => Math.Round(Mix(mixer, 0.1)[^1] / full, 1))];
    }

    [Fact]
    public void Many_sounds_together_stay_within_what_a_device_can_play()
    {
        var loud = new SoundSamples([.. Enumerable.Range(0, Rate).Select(i => (short)(i / 40 % 2 == 0 ? 30000 : -30000))], Rate);
        var mixer = new SoundMixer(Rate, _ => loud);
        for (var i = 0; i < 42; i++)
            Source(0.5).Play();
        var received = Mix(mixer, 0.4);
        Assert.InRange(received.Max(MathF.Abs), 0.8f, 1);
    }

    /// <summary>The left side of what a device would play in the given number of seconds.</summary>
    private List<float> Mix(SoundMixer mixer, double seconds)
    {
        var received = new List<float>();
        var mix = new float[Rate / 60 * 2];
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            Frames(1);
            mixer.Sync(Sounds.Playing);
            mixer.Fill(mix);
            received.AddRange(mix.Where((_, i) => i % 2 == 0));
        }
        return received;
    }

    private void Write(string path, byte[] content)
    {
        var file = Path.Combine(ContentFolder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, content);
    }
}
