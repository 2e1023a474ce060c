namespace Vitrail.Shell;

/// <summary>Preloads the next battle's assets in small steps while the player is in the lobby.</summary>
public sealed class PreLoadBackgroundManager(ConfigManager configManager) : SimTimeObserver
{
    private readonly FullCharacterPreLoadAssets fullCharacterPreLoadAssets = new(configManager.GetConfig<HeroAndMonsterConfig>());
    private readonly AssetsPathPreLoadAssets assetsPathPreLoadAssets = new();
    private readonly AIPreLoadAssets aiPreLoadAssets = new();

    public void LoadFullAssetsCharacter(CharacterId id) => fullCharacterPreLoadAssets.Add(id.StringValue);

    public void LoadAssetsPath(string path) => assetsPathPreLoadAssets.Add(path);

    /// <summary>Characters without AI have an empty tag or "NULL".</summary>
    public void LoadAITag(string? tag)
    {
        if (!string.IsNullOrEmpty(tag) && tag is not ("NULL" or "null"))
            aiPreLoadAssets.Add(tag);
    }

    public void OnSimTime(float dt)
    {
        fullCharacterPreLoadAssets.Step(dt);
        assetsPathPreLoadAssets.Step(dt);
        aiPreLoadAssets.Step(dt);
    }
}
