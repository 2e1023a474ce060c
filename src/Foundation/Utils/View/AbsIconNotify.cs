namespace Vitrail.Foundation;

/// <summary>A red dot that periodically checks whether it should show.</summary>
public abstract class AbsIconNotify : View
{
    [Child]
    private SceneObject? icon_notify;

    private float time;

    /// <summary>Seconds between two looks.</summary>
    protected virtual float delay => 1;

    protected abstract bool IsNotify();

    public virtual void CheckIconNotify()
    {
        if (icon_notify != null)
            icon_notify.Active = IsNotify();
    }

    /// <summary>For dots that are made later; a dot that is there already stays.</summary>
    public void SetIconNotify(SceneObject icon) => icon_notify ??= icon;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.WaitUntilFinshRegister(CheckIconNotify);
    }

    protected override void OnFrame()
    {
        time += Clock.RealDelta;
        if (time < delay)
            return;
        time = 0;
        if (registeredWithContext)
            CheckIconNotify();
    }
}
