/*
 * Counts a wait down by dt until it is below zero, and offers Random to vary such a wait.
 */
namespace Vitrail.Battle.Dungeons;

public sealed class WaitForSecondsTrigger(float waitTimeInSeconds = 0) : Trigger
{
    private float waitTimeInSeconds = waitTimeInSeconds;

    /// <summary>
    /// The test is strict: a wait of 0 still takes one Update, while a negative wait is finished
    /// from the beginning.
    /// </summary>
    public bool IsFinished => waitTimeInSeconds < 0;
    public string UnfinishedReason => $"Remaining wait time of {waitTimeInSeconds} is >= 0";

    /// <summary>Draws one of <paramref name="density"/> evenly spaced times around a base time.</summary>
    public static float Random(float baseSeconds, float amplitude, int density)
    {
        var index = BattleUtils.RandomRangeInt(0, density);
        // Leaves before density - 1 would become a zero divisor.
        if (density == 1)
            return baseSeconds;
        // Base 10, amplitude 4 and density 5 give a step of 1, so index 0 yields 8 and index 4
        // yields 12.
        var step = amplitude == 1 ? 0.5f : amplitude / (density - 1);
        return baseSeconds - amplitude / 2 + step * index;
    }

    public void SetCookies(IReadOnlyList<string> cookies) => waitTimeInSeconds = cookies.Float(0);

    public void Update(float dt, int waveOrder)
    {
        if (!IsFinished)
            waitTimeInSeconds -= dt;
    }

    public override string ToString() => $"{nameof(WaitForSecondsTrigger)}: \n\t\t\t\t\tWaitTimeInSeconds: {waitTimeInSeconds}";
}
