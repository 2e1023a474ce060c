namespace Vitrail.Battle;

/// <summary>Placeholder for work that completed when the event fired.</summary>
public class ImmediatelyFinishedLoopable : Loopable
{
    public bool IsFinished => true;

    public void Update(float dt) { }

    public void LateUpdate(float dt) { }

    public void Interrupt() { }
}
