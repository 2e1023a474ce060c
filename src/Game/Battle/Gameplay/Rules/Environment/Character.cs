namespace Vitrail.Battle.Dungeons;

/// <summary>A hero as the dungeon logic sees it.</summary>
public interface Character
{
    Vector2 Position { get; }
    bool IsDead { get; }
}

/// <summary>Counts as dead while its object is inactive.</summary>
public sealed class SceneObjectCharacter(SceneObject sceneObject) : Character
{
    public Vector2 Position => sceneObject.Transform.Position;
    public bool IsDead => !sceneObject.ActiveInScene;
}
