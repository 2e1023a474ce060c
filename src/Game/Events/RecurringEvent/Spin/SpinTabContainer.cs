namespace Vitrail.Events;

/// <summary>NotBuilt.Yet(): the lucky wheel.</summary>
public sealed class SpinTabContainer() : TabContainer(RecurringEventTabType.SPIN)
{
    public void SpinWheel(RecurringEventSpinResponse reply, Action onEndSpinWheel) => onEndSpinWheel();

    protected override void Fill() { }
}
