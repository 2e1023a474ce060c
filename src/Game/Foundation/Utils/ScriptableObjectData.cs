namespace Vitrail.Foundation;

/// <summary>Small records that designers write beside the tables. Each is read at its first use.</summary>
public static class ScriptableObjectData
{
    public const string FOLDER = "ScriptableObject";
    public const string SOUND_CONFIG_PATH = FOLDER + "/SoundConfig";

    private static readonly RunState<SoundConfig> Sounds = new(() => Read<SoundConfig>(SOUND_CONFIG_PATH));

    public static SoundConfig SoundConfig => Sounds.Value;

    private static T Read<T>(string path) where T : class, new()
    {
        if (Resources.Load<T>(path) is { } read) return read;
        Log.Error($"There is no {path}");
        return new();
    }
}
