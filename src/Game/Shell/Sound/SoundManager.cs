namespace Vitrail.Shell;

/// <summary>All game audio: cross-fading music and a fixed number of simultaneous effects.</summary>
public sealed class SoundManager : Component
{
    private const int audioPoolSize = 40;

    /// <summary>The default cross-fade time, in real seconds.</summary>
    private const float fadeTime = 0.5f;

    /// <summary>Of the usual volume, for the music behind a battle's result.</summary>
    private const float BackgroundShare = 0.5f;

    private const float ReturnSeconds = 3;

    /// <summary>Keep playing when all effects are stopped, so that the click that leaves a scene is not cut off.</summary>
    private static readonly Sfx[] exceptList = [Sfx.BtnClick, Sfx.BtnCancel, Sfx.ClosePopup, Sfx.ClickAdventure, Sfx.ClickInventory];

    private static readonly char[] Digits = [.. "0123456789"];
    private static readonly RunState<SoundManager?> Current = new(() => null);

    private readonly List<SoundSource> audioSourcePool = [];

    /// <summary>How often a sound may be heard at once, whichever of its recordings plays.</summary>
    private readonly Dictionary<string, int> sfxCap = [];

    /// <summary>The frame in which a sound last started.</summary>
    private readonly Dictionary<string, long> startedIn = [];

    private MusicVoice music,
        otherMusic;
    private Bgm curMusicScene;
    private bool isSuspended;

    /// <summary>The track that follows a jingle, the real time at which it does, and the jingle unless it could not be loaded.</summary>
    private (Bgm Track, double At, SoundClip? Jingle)? afterJingle;

    public static SoundManager instance => Current.Value.IfAlive() ?? Singletons.FindOrCreate<SoundManager>();

    public bool muteMusic { get; private set; }
    public bool muteSfx { get; private set; }

    /// <summary>Silences looping effects in a pause that lets game time go on.</summary>
    public bool AreLoopsHeld { get; set; }

    private static SoundConfig Config => ScriptableObjectData.SoundConfig;

    private float MusicVolume => muteMusic ? 0 : Config.GetVolume(curMusicScene);

    /// <summary>Cross-fades to a track, which goes on where it was last heard. One that is already playing just continues.</summary>
    /// <param name="fromStart">Begins at the track's opening, even if it is already playing.</param>
    public void PlayBgm(Bgm bgm, float fadeTime = fadeTime, bool fromStart = false)
    {
        DLog.Log($"play: {bgm}");
        curMusicScene = bgm;
        PlayBgm(Config.GetPath(bgm), Config.GetVolume(bgm), fadeTime, fromStart);
    }

    /// <summary>Cross-fades to the music of a battle's story, by default that of all stories.</summary>
    public void PlayStoryboard(DungeonId dungeonId, float fadeTime = fadeTime)
    {
        DLog.Log($"Play:Storyboard: Map{dungeonId.MapId}_{dungeonId.NodeId}");
        var own = Enum.TryParse<Bgm>($"Map{dungeonId.MapId}", out var bgm) ? Config.GetStoryboardPath(bgm, dungeonId.NodeId) : "";
        PlayBgm(own == "" ? Config.GetPath(Bgm.Map0) : own, Config.storyBoardVolume, fadeTime);
    }

    /// <summary>Plays a jingle in place of the music, which has been faded out and returns softly afterwards.</summary>
    /// <param name="bgm">The track that follows; by default the same one.</param>
    public void PlayJingle(Sfx sfx, Bgm? bgm = null)
    {
        var track = bgm ?? curMusicScene;
        afterJingle = (track, Clock.RealTime, null);
        PlaySfx(sfx, callback: (_, clip) => afterJingle = (track, Clock.RealTime + clip.Length, clip));
    }

    /// <summary>Ends the music until <see cref="ReplayMusic"/> plays it again.</summary>
    public void StopBgm()
    {
        EndJingle();
        music.Source.Enabled = false;
    }

    public void ReplayMusic() => music.Resume();

    /// <summary>Fades the music out. The same track, requested again, goes on from there.</summary>
    public void FadeOutBgm(float seconds) => music.Leave(seconds);

    /// <summary>Plays the music from its start, at the volume of the last track requested by name.</summary>
    public void FadeInBgm(float seconds)
    {
        EndJingle();
        music.Source.Play();
        music.FadeTo(MusicVolume, seconds);
    }

    /// <summary>Switched on again, the music restarts.</summary>
    public void MuteMusic(bool mute)
    {
        muteMusic = mute;
        otherMusic.Leave(0);
        if (music.Source.IsPlaying)
            music.Source.Play();
        music.FadeTo(MusicVolume, 0);
    }

    /// <summary>Sounds that are already playing continue.</summary>
    public void MuteSound(bool mute) => muteSfx = mute;

    /// <summary>Clears the current track, so that it no longer determines the music's volume.</summary>
    public void ClearCacheBgmAndAmbience() => curMusicScene = Bgm.None;

    public void PlaySfx(Sfx sfx, bool loop = false, bool checkInterrupt = false, Action<string, SoundClip>? callback = null)
    {
        if (sfx != Sfx.None)
            PlaySfx(Config.GetPath(sfx), Config.sfxVolume, loop, checkInterrupt, callback: callback);
    }

    /// <summary>
    /// Plays a sound file. Two of one sound in one frame would only add up to a louder one, so the first of them plays alone.
    /// </summary>
    /// <param name="checkInterrupt">Skips it while it is still playing.</param>
    /// <param name="speed">Also changes the pitch.</param>
    /// <param name="callback">Receives the clip, even if effects are off.</param>
    public void PlaySfx(
        string path,
        float volume,
        bool loop = false,
        bool checkInterrupt = false,
        float speed = 1,
        Action<string, SoundClip>? callback = null
    )
    {
        if (LoadSound(path) is not { } clip)
            return;
        if (
            !muteSfx
            && startedIn.GetValueOrDefault(SoundOf(clip.Name), -1) != Clock.Frame
            && !(checkInterrupt && SfxIsPlaying(clip))
            && !IsAtCap(clip)
        )
        {
            startedIn[SoundOf(clip.Name)] = Clock.Frame;
            Play(getSourceFromPool(checkInterrupt ? clip : null), clip, volume, loop, speed);
        }
        callback?.Invoke(path, clip);
    }

    public void StopSfx(Sfx sfx)
    {
        if (LoadSound(Config.GetPath(sfx)) is { } clip)
            StopSfx(clip);
    }

    public void StopSfx(SoundClip clip)
    {
        foreach (var source in GetAudioSourcesPlayClip(clip))
            source.Stop();
    }

    /// <summary>Stops all effects but those of presses.</summary>
    public void StopSfx()
    {
        var spared = Array.ConvertAll(exceptList, Config.GetPath);
        foreach (var source in audioSourcePool)
            if (!spared.Any(path => path.EndsWith($"/{source.Clip?.Name}", StringComparison.Ordinal)))
                source.Stop();
    }

    public bool SfxIsPlaying(SoundClip clip) => audioSourcePool.Exists(source => source.IsPlaying && source.Clip == clip);

    public SoundSource? getPlayingSfxSource(SoundClip clip) => audioSourcePool.Find(source => source.Clip == clip);

    public List<SoundSource> GetAudioSourcesPlayClip(SoundClip clip) => audioSourcePool.FindAll(source => source.Clip?.Name == clip.Name);

    /// <summary>Mutes everything that is playing; playback continues silently.</summary>
    public void Suspend() => SetSuspended(true);

    public void Continue() => SetSuspended(false);

    /// <summary>The two sources of music, then those of effects.</summary>
    public List<SoundSource> ListAllAudioSources() => [.. Owner.Components.OfType<SoundSource>()];

    protected override void OnCreated()
    {
        if (Current.Value.IfAlive() != null)
        {
            DestroyNow();
            return;
        }
        Current.Value = this;
        Owner.Survives = true;
        InitConfigCapSfx();
        var places = new Dictionary<string, double>();
        (music, otherMusic) = (new(AddSource(loop: true), places), new(AddSource(loop: true), places));
        for (var i = 0; i < audioPoolSize; i++)
            audioSourcePool.Add(AddSource(loop: false));
        MuteMusic(!PlayerPrefsX.GetBool(PlayerPrefsX.MUSIC_CONFIG, true));
        MuteSound(!PlayerPrefsX.GetBool(PlayerPrefsX.SOUND_CONFIG, true));
        Interface.ClickSoundRequested += PlayPress;
    }

    protected override void OnFrame()
    {
        music.Advance(Clock.RealDelta);
        otherMusic.Advance(Clock.RealDelta);
        MuteEffects();
        if (afterJingle is not var (track, at, _) || Clock.RealTime < at)
            return;
        curMusicScene = track;
        PlayBgm(Config.GetPath(track), BackgroundShare * Config.GetVolume(track), ReturnSeconds);
    }

    protected override void OnDestroyed() => Interface.ClickSoundRequested -= PlayPress;

    /// <summary>Other music was wanted, and must not sound together with it.</summary>
    private void EndJingle()
    {
        if (afterJingle is not var (_, _, jingle))
            return;
        afterJingle = null;
        if (jingle != null)
            StopSfx(jingle);
    }

    private void InitConfigCapSfx()
    {
        foreach (var cap in Config.sfxCaps)
        foreach (var clip in cap.clips)
            sfxCap[SoundOf(clip)] = cap.count;
    }

    private bool IsAtCap(SoundClip clip) =>
        SoundOf(clip.Name) is var sound
        && sfxCap.TryGetValue(sound, out var cap)
        && audioSourcePool.Count(source => source.IsPlaying && source.Clip is { } playing && SoundOf(playing.Name) == sound) >= cap;

    /// <summary>The recordings of one sound differ only in the number at the end of their names.</summary>
    private static string SoundOf(string clip) => clip.TrimEnd(Digits);

    private void PlayPress(SceneObject control) => PlaySfx(control.Get<CustomSound>()?.sfx ?? Sfx.BtnClick);

    private void PlayBgm(string path, float volume, float seconds, bool fromStart = false)
    {
        EndJingle();
        if (path == "")
            return;
        if (LoadSound(path.Replace(".wav", "").Replace(".mp3", "")) is not { } clip)
        {
            DLog.Log($"Tried to play music : {path} but soundManager could not find it!");
            return;
        }
        if (fromStart || !music.IsPlaying(clip))
        {
            DLog.Log($"Play music : {path}");
            music.Leave(seconds);
            (music, otherMusic) = (otherMusic, music);
            music.Begin(clip, fromStart);
        }
        else
        {
            // A sudden change of what is already heard would be noticed.
            seconds = MathF.Max(seconds, fadeTime);
        }
        music.FadeTo(muteMusic ? 0 : volume, seconds);
    }

    /// <summary>Only the file's header is read here, so this can be synchronous.</summary>
    private static SoundClip? LoadSound(string path)
    {
        if (path == "")
            return null;
        var loaded = ResourceLoaderPromise.Load<SoundClip>(path, ResourceContext.OutOfDungeon, ResourceLoadMode.Instantly);
        if (loaded.IsResolved && loaded.Value is { } clip)
            return clip;
        DLog.LogError(loaded.Reason?.Message ?? $"There is no sound {path}");
        return null;
    }

    private static void Play(SoundSource source, SoundClip clip, float volume, bool loop, float speed)
    {
        source.Clip = clip;
        source.Volume = volume;
        source.Loop = loop;
        source.Pitch = speed;
        source.Play();
    }

    private SoundSource getSourceFromPool(SoundClip? clip)
    {
        if (clip != null && audioSourcePool.Find(source => source.Clip?.Name == clip.Name) is { } own)
            return own;
        if (audioSourcePool.Find(source => !source.IsPlaying) is { } free)
            return free;
        DLog.LogWarning($"Audio Source Pool passed limit of {audioPoolSize}, stealing sound from first source");
        return audioSourcePool[0];
    }

    private SoundSource AddSource(bool loop) => Owner.Add(new SoundSource { Loop = loop });

    private void SetSuspended(bool value)
    {
        isSuspended = music.Source.IsMuted = otherMusic.Source.IsMuted = value;
        MuteEffects();
    }

    /// <summary>A looping effect belongs to something that moves, and is silent while a pause holds that.</summary>
    private void MuteEffects()
    {
        foreach (var source in audioSourcePool)
            source.IsMuted = isSuspended || (source.Loop && (AreLoopsHeld || Clock.Scale == 0));
    }
}
