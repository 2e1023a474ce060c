namespace Vitrail.Foundation;

/// <summary>Small records that designers write beside the tables. Each is read at its first use.</summary>
public static class ScriptableObjectData
{
    public const string FOLDER = "ScriptableObject";
    public const string HUD_CONFIG_PATH = FOLDER + "/HUDConfig";
    public const string EFFECT_CONFIG_PATH = FOLDER + "/EffectConfig";
    public const string SOUND_CONFIG_PATH = FOLDER + "/SoundConfig";
    public const string RARITY_CONFIG_PATH = FOLDER + "/RarityConfig";

    public static HUDConfig HudConfig => Asset<HUDConfig>.At(HUD_CONFIG_PATH);
    public static EffectConfig EffectConfig => Asset<EffectConfig>.At(EFFECT_CONFIG_PATH);
    public static SoundConfig SoundConfig => Asset<SoundConfig>.At(SOUND_CONFIG_PATH);
    public static RarityConfig RarityConfig => Asset<RarityConfig>.At(RARITY_CONFIG_PATH);

    /// <summary>The one record of a class, kept for the run. A missing one is logged once and empty.</summary>
    private static class Asset<T> where T : class, new()
    {
        private static readonly RunState<T?> Read = new(() => null);

        public static T At(string path) => Read.Value ??= Load(path);

        private static T Load(string path)
        {
            if (Resources.Load<T>(path) is { } read) return read;
            Log.Error($"There is no {path}");
            return new();
        }
    }
}
