namespace Vitrail.Events;

/// <summary>NotBuilt.Yet(): the developers' list of the wheel's rates.</summary>
public sealed class SpinRateContainer : View
{
    public void OnShow(SpinRateData[] rates) { }
}
