namespace Vitrail.Online.Analytics;

/// <summary>Carries events to one service.</summary>
public interface Receiver
{
    void Obtain(string key, Data data);
}
