namespace Vitrail.Foundation;

/// <summary>When an attack may hand over to the next state.</summary>
public class AttackStateWindow(float start, float end)
{
    private readonly AcceptWindow aw = new(start, end);

    public virtual bool IsTransitionAvailable(float time) => aw.IsAccept(time);
    public virtual void StartSoonerBy(float value) => aw.StartSoonerBy(value);
    public virtual void ReturnToOriginalValue() => aw.ReturnToOriginalValue();
    public virtual float Start() => aw.Start();
}
