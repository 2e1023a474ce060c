namespace Vitrail.Lobby;

/// <summary>What the lobby's background shows, and how it is dressed.</summary>
public interface IModelLogic
{
    string ModelPath { get; }

    SceneObject ModelContainer { get; }

    /// <summary>Loaded ahead, because the player is likely to look at them next.</summary>
    IEnumerable<string> TemplateDependencyPaths => [];

    void OnInstantiateTemplate(ModelPreview model);

    /// <summary>Removes what the logic added beside the model.</summary>
    void ClearOldTemplate() { }
}
