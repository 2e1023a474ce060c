namespace Vitrail.Battle;

// The phases of a battle's frame, in their order. The dungeon logic follows them.

public sealed class UserInputPollingPhase : SimTimeObserver
{
    public event Action<float>? poolingListeners;

    /// <summary>Called after all polling listeners.</summary>
    public event Action<float>? consumtionListeners;

    public void OnSimTime(float dt)
    {
        poolingListeners?.Invoke(dt);
        consumtionListeners?.Invoke(dt);
    }
}

public sealed class PreWorldUpdatePhase : SimTimeObserver
{
    public event Action<float>? listeners;

    public void OnSimTime(float dt) => listeners?.Invoke(dt);
}

public sealed class WorldUpdatePhase(EntityWorld world) : SimTimeObserver
{
    public void OnSimTime(float dt) => world.Update(dt);
}

public sealed class PostWorldUpdatePhase : SimTimeObserver
{
    public event Action<float>? listeners;

    public void OnSimTime(float dt) => listeners?.Invoke(dt);
}
