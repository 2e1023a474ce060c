namespace Vitrail.Battle;

/// <summary>Stands for work that was done when the event fired.</summary>
public class ImmediatelyFinishedLoopable : Loopable
{
    public bool IsFinished => true;

    public void Update(float dt) { }

    public void LateUpdate(float dt) { }

    public void Interrupt() { }
}
