/*
 * Checks music and effects by the sources that the sound manager leaves playing: which clips, how
 * loud, at which position and how many at once. A test gives orders to Sound, lets time pass with
 * Step and then reads Track for the looping music or Received for the names of what is heard.
 * Expected volumes come from the game's own sound configuration, so retuning it does not break the
 * tests. Only the test of the dying track feeds the sources to a mixer and measures samples.
 */
namespace Vitrail.Game.Tests;

public sealed class SoundTests : PopupRun
{
    private static SoundManager Sound => SoundManager.instance;

    private static float Volume(Bgm bgm) => ScriptableObjectData.SoundConfig.GetVolume(bgm);

    /// <summary>
    /// Single throws when no source loops and also while two tracks overlap, so each use checks as
    /// well that exactly one looping source is left.
    /// </summary>
    private static SoundSource Track => Sounds.Playing.Single(source => source.Loop);

    [Fact]
    public void Music_fades_from_one_track_into_the_next()
    {
        Sound.PlayBgm(Bgm.Main);
        Step(1);
        Assert.Equal(("Lobby", Volume(Bgm.Main)), (Track.Clip!.Name, Track.Volume));

        Sound.PlayBgm(Bgm.SplashScene);
        Step(0.25);
        Assert.Equal(["Lobby", "Title"], Received.Order());
        // After 0.25 seconds both tracks were heard; after 0.75 in all the fade must be over, or
        // Track would throw.
        Step(0.5);
        var position = Track.Position;
        // Asking for the track that already plays must not start it again, so its position keeps
        // growing.
        Sound.PlayBgm(Bgm.SplashScene);
        Step(0.25);
        Assert.True(Track.Position > position);

        // A story without a track of its own has that of all stories, whatever its map.
        Sound.PlayStoryboard(new(7, 20, Difficulty.Normal));
        Step(1);
        Assert.Equal(("Tale", ScriptableObjectData.SoundConfig.storyBoardVolume), (Track.Clip!.Name, Track.Volume));

        Sound.StopBgm();
        Assert.Empty(Received);
        // Without naming a track, this brings back the one that was stopped last.
        Sound.ReplayMusic();
        Assert.Equal(["Tale"], Received);
    }

    [Fact]
    public void A_track_goes_on_where_it_was_stopped_except_after_a_revival_and_when_music_is_switched_on()
    {
        Sound.PlayBgm(Bgm.Main, 0);
        Step(10);
        Sound.StopBgm();
        Sound.PlayBgm(Bgm.Map4, 0);
        Step(5);
        // Lobby was stopped at 10 seconds. The 5 seconds of the other track do not count for it,
        // so one more second makes 11.
        Sound.PlayBgm(Bgm.Main);
        Step(1);
        Assert.Equal(("Lobby", 11), Place());

        Sound.StopBgm();
        Step(1);
        Sound.ReplayMusic();
        Assert.Equal(("Lobby", 11), Place());

        // What is heard counts, not what plays on in silence behind a result.
        Sound.FadeOutBgm(0);
        Step(20);
        // Ember goes on from 5 and reaches 6. Lobby is still at 11 afterwards, so the 20 seconds
        // it spent faded out were not added.
        Sound.PlayBgm(Bgm.Map4, 0);
        Step(1);
        Assert.Equal(("Ember", 6), Place());
        Sound.PlayBgm(Bgm.Main, 0);
        Step(0.1);
        Assert.Equal(("Lobby", 11), Place());

        // From here on come the two exceptions: both FadeInBgm and switching the music on again
        // begin the track at 0.
        Sound.FadeInBgm(0);
        Assert.Equal(("Lobby", 0), Place());
        Step(3);
        Sound.MuteMusic(true);
        Step(3);
        Sound.MuteMusic(false);
        Assert.Equal(("Lobby", 0), Place());

        // Rounding to whole seconds absorbs short steps: 11 seconds and a further 0.1 still give
        // 11.
        static (string, double) Place() => (Track.Clip!.Name, Math.Round(Track.Position));
    }

    [Fact]
    public void A_track_that_gives_way_at_once_dies_away_instead_of_being_cut()
    {
        const int rate = 6000;
        // The signal is constant, so a change in the mixed level can only come from the gain.
        // Other clips get no samples, which keeps Ember out of the measurement.
        var steady = new SoundSamples([.. Enumerable.Repeat((short)16384, 2 * rate)], rate);
        var mixer = new SoundMixer(rate, clip => clip.Name == "Tale" ? steady : null);
        Sound.PlayStoryboard(new(4, 1, Difficulty.Normal), fadeTime: 0);
        var full = LevelAfter(1);

        Sound.PlayBgm(Bgm.Map4, 0);

        // The sources have already switched to Ember at full volume, yet the mixer still gives
        // part of the old level after 0.1 seconds and nothing 0.4 seconds later.
        Assert.Equal(("Ember", Volume(Bgm.Map4)), (Track.Clip!.Name, Track.Volume));
        Assert.InRange(LevelAfter(0.1) / full, 0.5, 0.9);
        Assert.Equal(0, LevelAfter(0.4));

        float LevelAfter(double seconds)
        {
            // Holds one frame of 1/60 second for two channels: 2 * 6000 / 60 = 200 values. The
            // last value of the last frame is the level.
            var mix = new float[2 * rate / 60];
            for (var i = 0; i < seconds * 60; i++)
            {
                Step(1 / 60.0);
                mixer.Sync(Sounds.Playing);
                mixer.Fill(mix);
            }
            return mix[^1];
        }
    }

    [Fact]
    public void Effects_share_a_fixed_number_of_sources()
    {
        Sound.PlaySfx(Sfx.None);
        Sound.PlaySfx(Sfx.DungeonWin, checkInterrupt: true);
        Step(1 / 60.0);
        // With checkInterrupt, the same effect one frame later does not sound a second time.
        Sound.PlaySfx(Sfx.DungeonWin, checkInterrupt: true);
        Assert.Equal(["DungeonWin"], Received);

        for (var i = 0; i < 40; i++)
        {
            Sound.PlaySfx(Sfx.DungeonLose);
            Step(1 / 60.0);
        }
        // The earlier DungeonWin is no longer among the sounds after forty newer ones.
        Assert.Equal(Enumerable.Repeat("DungeonLose", 40), Received);

        Sound.StopSfx(Sfx.DungeonLose);
        Sound.PlaySfx(Sfx.DungeonWin);
        Sound.PlaySfx(Sfx.BtnClick);
        // Without an argument, StopSfx ends DungeonWin but spares the button click.
        Sound.StopSfx();
        Assert.Equal(["BtnClick"], Received);
    }

    [Fact]
    public void Simultaneous_sounds_are_limited_whichever_recording_plays()
    {
        // The names alternate between Explosion1 and Explosion2, but both count towards the same
        // limit of 1, so only the first sounds.
        for (var i = 0; i < 10; i++)
            Sound.PlaySfx($"Audio/Battle/Explosion{1 + i % 2}", 1);
        Assert.Equal(["Explosion1"], Received);
        for (var i = 0; i < 10; i++)
        {
            Step(1 / 60.0);
            // Now Explosion2 comes first. Ten tries over ten frames leave one of each, so the
            // limit does not last until the first recording has ended.
            Sound.PlaySfx($"Audio/Battle/Explosion{2 - i % 2}", 1);
        }
        Assert.Equal(["Explosion1", "Explosion2"], Received.Order());
        Step(5);
        Sound.PlaySfx("Audio/Battle/Explosion1", 1);
        Assert.Equal(["Explosion1"], Received);
    }

    [Fact]
    public void After_a_jingle_the_music_returns_softly_unless_other_music_was_wanted()
    {
        Sound.PlayBgm(Bgm.Boss4, 0);
        Sound.FadeOutBgm(0);
        Sound.PlayJingle(Sfx.DungeonWin, Bgm.Map4);
        Step(1);
        Assert.Equal(["DungeonWin"], Received);
        Step(12);
        // Music that returns by itself after the jingle has half its volume.
        Assert.Equal(("Ember", Volume(Bgm.Map4) / 2), (Track.Clip!.Name, Track.Volume));
        Sound.PlayBgm(Bgm.Map4, 0);
        Step(0.25);
        // Asking for the same track raises it from half to full. It is halfway, at 0.75, after
        // 0.25 seconds, although a fade time of 0 was passed.
        Assert.Equal(Volume(Bgm.Map4) * 0.75, Track.Volume, 0.02);

        Sound.PlayJingle(Sfx.DungeonLose);
        Assert.Contains("DungeonLose", Received);
        // Wanting music again cuts the jingle short, and 12 seconds later the track has its full
        // volume, not the half of a return after a jingle.
        Sound.FadeInBgm(0);
        Assert.DoesNotContain("DungeonLose", Received);
        Step(12);
        Assert.Equal(("Ember", Volume(Bgm.Map4)), (Track.Clip!.Name, Track.Volume));
    }

    [Fact]
    public void The_players_settings_hold_over_a_restart()
    {
        Sound.PlayBgm(Bgm.Main, 0);
        Binder.GetInstance<ShowSettingPopupSignal>().Dispatch(SettingPopupTabType.Languages);
        Step(0.1);
        Assert.NotNull(Interface.Press(Scenes.Find("btn_music")!));
        Assert.DoesNotContain("Lobby", Received);
        Interface.Press(Scenes.Find("btn_sound")!);

        Restart();
        Sound.PlayBgm(Bgm.Main, 0);
        Sound.PlaySfx(Sfx.DungeonWin);
        // Both switches were turned off before the restart, so neither the music nor the effect
        // may be heard.
        Assert.Empty(Received);

        Binder.GetInstance<ShowSettingPopupSignal>().Dispatch(SettingPopupTabType.Languages);
        Step(0.1);
        // Switching on the music is enough to hear the track that was asked for while it was off.
        Interface.Press(Scenes.Find("btn_music")!);
        Assert.Equal(["Lobby"], Received);
    }
}
