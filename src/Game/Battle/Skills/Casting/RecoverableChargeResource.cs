/*
 * Keeps a stock of charges where each consume takes one and queues a timer, and Update runs a
 * single timer at a time. Two charges of 10 seconds spent together come back after about 10 and 20
 * seconds, since waiting timers stand still.
 */
namespace Vitrail.Battle;

/// <summary>Charges that come back one after the other, each after the same time.</summary>
public sealed class RecoverableChargeResource(float duration, int maxCharge) : Resource
{
    private readonly Queue<TimeCooldown> waiting = [];
    private TimeCooldown? running;
    private int currentCharge = maxCharge;
    private float durationRatio = 1;

    public float Duration => duration * durationRatio;

    /// <summary>Of the charge that recovers next.</summary>
    public float RemainingPercentage => running?.RemainingPercentage ?? 0;
    public override bool IsAvailable => currentCharge > 0;

    public override Name ShowName() => Name.Charge;

    public override string ShowReasonForUnavailability() => "Not yet cooldown";

    public int GetCurrentCharge() => currentCharge;

    public override void Update(float dt)
    {
        // Takes the next timer only when none runs; an empty queue leaves running null.
        if (running == null && !waiting.TryDequeue(out running))
            return;
        running.Update(dt);
        if (!running.IsComplete)
            return;
        currentCharge++;
        running = null;
    }

    /// <summary>Leaves the charge that is coming back as it is.</summary>
    public void AdjustDurationWithRatio(float value)
    {
        durationRatio = Math.Max(0, value);
        foreach (var timer in waiting)
        {
            timer.AdjustDurationWithRatio(value);
            timer.AdjustRemainingWithRatio(value);
        }
    }

    public void ReduceRemainingTimeBy(float value) => running?.ReduceRemainingTimeBy(value);

    protected override void DoConsume()
    {
        currentCharge--;
        var timer = new TimeCooldown(Duration);
        // Without the start the remaining time would be 0, and the charge would return at the
        // first update.
        timer.Start();
        waiting.Enqueue(timer);
    }
}
