namespace Vitrail.Battle.Dungeons;

public sealed class WaitForSecondsTrigger(float waitTimeInSeconds = 0) : Trigger
{
    private float waitTimeInSeconds = waitTimeInSeconds;

    public bool IsFinished => waitTimeInSeconds < 0;
    public string UnfinishedReason => $"Remaining wait time of {waitTimeInSeconds} is >= 0";

    public void SetCookies(IReadOnlyList<string> cookies) => waitTimeInSeconds = cookies.Float(0);

    public void Update(float dt, int waveOrder)
    {
        if (!IsFinished)
            waitTimeInSeconds -= dt;
    }

    public override string ToString() => $"{nameof(WaitForSecondsTrigger)}: \n\t\t\t\t\tWaitTimeInSeconds: {waitTimeInSeconds}";
}
