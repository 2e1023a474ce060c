namespace Vitrail.Battle;

/// <summary>Dresses a hero in battle as it is dressed outside.</summary>
public sealed class CustomizeVisualComponent : PromiseComponent
{
    private readonly Promise p;

    /// <remarks>A hero whose clothes fail fights as it is.</remarks>
    public CustomizeVisualComponent(MainCharacterData mainCharacterData, ConfigManager configManager, SceneObjectComponent sceneObjectComponent) =>
        p = sceneObjectComponent.GetCreationPromise().Catch(error => DLog.LogException(error));

    public Promise GetCreationPromise() => p;
}
