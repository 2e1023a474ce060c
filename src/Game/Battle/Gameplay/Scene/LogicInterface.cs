namespace Vitrail.Battle;

/// <summary>The running battle as its interface and its commands see it.</summary>
public interface LogicInterface
{
    PromiseWorld World { get; }

    /// <summary>The controlled hero; null until it has been created.</summary>
    Entity? EntityToControl { get; }

    /// <summary>The entity that the developer overlay describes.</summary>
    Entity? EntityToDebug { get; }

    /// <summary>The map's camera object.</summary>
    SceneObject camera { get; }
    DungeonObjectiveManager DungeonObjectiveManager { get; }
    EntitySpawner EntitySpawner { get; }

    /// <param name="listener">Receives the stage's 1-based order and the number of stages.</param>
    void ListenOnChangeStage(Action<int, int> listener);

    void DoRestart();

    void ListenAfterUpdateWorld(Action listener);

    void ListenBeforeUpdateWorld(Action<float> listener);

    void ListenInputPolling(Action<float> listener);

    void DebugEntity(Entity entity);

    void BackToDungeonSelector();

    void ControlEntity(Entity entity);
}
