namespace Vitrail.Battle;

/// <summary>The body of an entity. Every subclass is registered under this class.</summary>
public abstract class EntitySceneObjectComponent : PromiseComponent
{
    public abstract Promise GetCreationPromise();

    /// <summary>The whole entity is ready.</summary>
    public abstract void OnCreationComplete();

    /// <summary>Null until the body has been made.</summary>
    public abstract SceneObject? SceneObject { get; }

    /// <summary>Returns the body to its source.</summary>
    public abstract void Destroy();
}
