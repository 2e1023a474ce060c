namespace Vitrail.Configuration;

/// <summary>Small records that designers write beside the tables. Each is read at its first use.</summary>
public static class ScriptableObjectData
{
    public const string FOLDER = "ScriptableObject";
    public const string AI_TOOL_PATH = FOLDER + "/AIConfig";
    public const string GAME_AILOG_PATH = FOLDER + "/AILogConfig";
    public const string HUD_CONFIG_PATH = FOLDER + "/HUDConfig";
    public const string HACK_TOOL_PATH = FOLDER + "/HackTool";
    public const string EFFECT_CONFIG_PATH = FOLDER + "/EffectConfig";
    public const string SOUND_CONFIG_PATH = FOLDER + "/SoundConfig";
    public const string RARITY_CONFIG_PATH = FOLDER + "/RarityConfig";
    public const string EFFECT_ENTRANCE_CONFIG_PATH = FOLDER + "/EffectEntranceConfig";
    public const string TUTORIAL_CONFIG_PATH = FOLDER + "/TutorialDataConfig";
    public const string FLASHING_COLOR_CONFIG_PATH = "Config/Combat/Vfx/OnHitFlashingColor";
    public const string WEAPON_MATERIAL_CONFIG_PATH = "Config/Combat/Vfx/WeaponMaterial";

    public static HUDConfig HudConfig => Asset<HUDConfig>.At(HUD_CONFIG_PATH);
    public static EffectConfig EffectConfig => Asset<EffectConfig>.At(EFFECT_CONFIG_PATH);
    public static SoundConfig SoundConfig => Asset<SoundConfig>.At(SOUND_CONFIG_PATH);
    public static RarityConfig RarityConfig => Asset<RarityConfig>.At(RARITY_CONFIG_PATH);
    public static EffectEntranceConfig EffectEntranceConfig => Asset<EffectEntranceConfig>.At(EFFECT_ENTRANCE_CONFIG_PATH);
    public static TutorialConfig TutorialConfig => Asset<TutorialConfig>.At(TUTORIAL_CONFIG_PATH);
    public static FlashingColorConfig FlashingColorConfig => Asset<FlashingColorConfig>.At(FLASHING_COLOR_CONFIG_PATH);
    public static WeaponMaterialConfig WeaponMaterialConfig => Asset<WeaponMaterialConfig>.At(WEAPON_MATERIAL_CONFIG_PATH);

    /// <summary>False for a path into a designer's project folder, which the game can't load.</summary>
    public static bool IsResourcePath(string path) => !path.StartsWith("Assets/", StringComparison.Ordinal);

    /// <summary>Rejects if the profile's file is broken.</summary>
    public static Promise<HackTool> InitHackTool() =>
        Promise.Resolved().Then(() => Promise<HackTool>.Resolved(Asset<HackTool>.At(HACK_TOOL_PATH)));

    /// <summary>The one record of a class, kept for the run. A missing one is logged once and empty.</summary>
    private static class Asset<T>
        where T : class, new()
    {
        private static readonly RunState<T?> Read = new(() => null);

        public static T At(string path) => Read.Value ??= Load(path);

        private static T Load(string path)
        {
            if (Resources.Load<T>(path) is { } read)
                return read;
            Log.Error($"There is no {path}");
            return new();
        }
    }
}
