namespace Vitrail.Battle;

public class DungeonLogic
{
    public enum StageCycle
    {
        Start = 0,
        Clear = 1,
        End = 2,
    }

    public enum GateCycle
    {
        Opened = 0,
        Closed = 1,
    }

    public enum DungeonEvent
    {
        Restart = 0,
    }

    /// <summary>Whether the battle's rules go on from frame to frame.</summary>
    public bool IsStarted { get; private set; }

    public virtual void Start() => IsStarted = true;

    public virtual void Stop() => IsStarted = false;
}
