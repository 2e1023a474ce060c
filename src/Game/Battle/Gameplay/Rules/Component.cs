/*
 * Defines the hooks that DungeonLogic calls on its parts, with empty defaults so that an
 * implementer must supply just Update. The environment and stage wrappers pass dt on only while
 * running; the gate and activator wrappers ignore Start and Stop.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Something that <see cref="DungeonLogic"/> drives every frame.</summary>
public interface Component
{
    void StartUp() { }

    void ShutDown() { }

    void Start() { }

    void Stop() { }

    void Update(float dt);
}

/// <summary>Updates only between <see cref="Start"/> and <see cref="Stop"/>.</summary>
public abstract class PausableComponent(Action<float> update) : Component
{
    /// <summary>
    /// False at construction, so a pausable component added in the middle of a battle needs its own
    /// Start call.
    /// </summary>
    private bool isRunning;

    public void Start() => isRunning = true;

    public void Stop() => isRunning = false;

    public void Update(float dt)
    {
        if (isRunning)
            update(dt);
    }
}

public sealed class EnvironmentComponent(DefaultDungeonEnvironment environment) : PausableComponent(environment.Elapse);

public sealed class StageComponent(DefaultStage stage) : PausableComponent(stage.Update)
{
    public DefaultStage Stage { get; } = stage;
}

public sealed class GateComponent(GateController gate) : Component
{
    public void Update(float dt) => gate.Update(dt);
}

public sealed class StageActivatorComponent(StageActivator stageActivator) : Component
{
    public void Update(float dt) => stageActivator.Update(dt);
}
