namespace Vitrail.Battle;

/// <summary>The body of an entity. Whatever kind it is, it is registered under this class.</summary>
public abstract class EntitySceneObjectComponent : PromiseComponent
{
    public abstract Promise GetCreationPromise();

    /// <summary>The whole entity is ready.</summary>
    public abstract void OnCreationComplete();

    /// <summary>Null until the body has been made.</summary>
    public abstract SceneObject? SceneObject { get; }

    /// <summary>Gives the body back to where it came from.</summary>
    public abstract void Destroy();
}
