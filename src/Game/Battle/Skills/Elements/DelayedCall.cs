namespace Vitrail.Battle;

/// <summary>Calls back after some seconds of its skill's time, unless the skill ends first.</summary>
public sealed class DelayedCall(float delay, Action callback) : Loopable
{
    private float elapsed;

    public bool IsFinished { get; private set; }

    public void Update(float dt)
    {
        elapsed += dt;
        if (elapsed < delay)
            return;
        IsFinished = true;
        callback();
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() => IsFinished = true;
}
