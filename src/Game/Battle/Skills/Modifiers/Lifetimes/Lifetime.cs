namespace Vitrail.Battle;

/// <summary>Decides when a modifier ends. An ended lifetime never restarts.</summary>
public abstract class Lifetime
{
    public bool IsEnd { get; private set; }

    public abstract LifetimeType ShowType();

    public virtual void Update(float dt) { }

    public void End() => IsEnd = true;
}
