namespace Vitrail.Foundation;

/// <summary>A mask over a button whose feature is locked. Code that unlocks the feature must request a recheck.</summary>
public abstract class AbsNonActiveButtonMask : View
{
    [Child]
    protected readonly SceneObject buttonNonActiveMask;

    protected abstract bool IsFeatureRelateActive();

    public void CheckFeatureRelateActive() => buttonNonActiveMask.Active = !IsFeatureRelateActive();

    protected override void OnCreated()
    {
        base.OnCreated();
        this.WaitUntilFinshRegister(CheckFeatureRelateActive);
    }
}
