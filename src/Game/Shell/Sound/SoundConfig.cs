namespace Vitrail.Shell;

/// <summary>Which files the game's sounds and music come from, and how loud they are. What is missing is silent.</summary>
public sealed class SoundConfig
{
    public List<StoryboardPathInfo> storyBoardConfigs = [];
    public List<BgmPathInfo> bgmConfigs = [];
    public List<SfxPathInfo> sfxConfigs = [];
    public List<BgmVolume> bgmVolumes = [];
    public List<SfxCap> sfxCaps = [];

    /// <summary>Of all story music, 0 to 1.</summary>
    public float storyBoardVolume = 1;

    /// <summary>Of all effects, 0 to 1.</summary>
    public float sfxVolume = 1;

    public string GetPath(Bgm bgm) => bgmConfigs.Find(info => info.bgm == bgm)?.path ?? "";

    public string GetPath(Sfx sfx) => sfxConfigs.Find(info => info.sfx == sfx)?.path ?? "";

    public string GetStoryboardPath(Bgm bgm, int mapIndex) =>
        storyBoardConfigs.Find(info => info.bgm == bgm && info.mapIndex == mapIndex)?.path ?? "";

    public float GetVolume(Bgm bgm) => bgmVolumes.Find(info => info.bgm == bgm)?.volume ?? 1;

    public void UpdatePath(Bgm bgm, string path)
    {
        if (ScriptableObjectData.IsResourcePath(path))
            bgmConfigs.FindOrAdd(info => info.bgm == bgm, new() { bgm = bgm }).path = path;
    }

    public void UpdatePath(Sfx sfx, string path)
    {
        if (ScriptableObjectData.IsResourcePath(path))
            sfxConfigs.FindOrAdd(info => info.sfx == sfx, new() { sfx = sfx }).path = path;
    }

    public void UpdatePathStoryboard(Bgm bgm, int mapIndex, string path)
    {
        if (ScriptableObjectData.IsResourcePath(path))
            storyBoardConfigs
                .FindOrAdd(info => info.bgm == bgm && info.mapIndex == mapIndex, new() { bgm = bgm, mapIndex = mapIndex })
                .path = path;
    }
}

public sealed class BgmPathInfo
{
    public Bgm bgm;
    public string path = "";
}

public sealed class SfxPathInfo
{
    public Sfx sfx;
    public string path = "";
}

/// <summary>The music of one story.</summary>
public sealed class StoryboardPathInfo
{
    public Bgm bgm;

    /// <summary>The node whose story it is.</summary>
    public int mapIndex;

    public string path = "";
}

public sealed class BgmVolume
{
    public Bgm bgm;
    public float volume = 1;
}

/// <summary>Keeps a crowd from being deafening.</summary>
public sealed class SfxCap
{
    /// <summary>Names of sounds.</summary>
    public string[] clips = [];

    /// <summary>How often each of them may sound at once.</summary>
    public int count;
}
