namespace Vitrail.Foundation;

/// <summary>Something with a body in the scene.</summary>
public interface IHasSceneObject
{
    SceneObject? SceneObject { get; }
}
