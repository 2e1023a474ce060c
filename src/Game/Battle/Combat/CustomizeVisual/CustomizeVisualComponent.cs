namespace Vitrail.Battle;

/// <summary>Dresses a hero in battle as it is dressed outside.</summary>
public sealed class CustomizeVisualComponent(MainCharacterData mainCharacterData, ConfigManager configManager, SceneObjectComponent sceneObjectComponent) : PromiseComponent
{
    public MainCharacterData MainCharacterData { get; } = mainCharacterData;
    public ConfigManager ConfigManager { get; } = configManager;

    /// <summary>Nobody waits for clothes: without them the hero fights as it is.</summary>
    public Promise GetCreationPromise() => sceneObjectComponent.GetCreationPromise().Catch(_ => { });
}
