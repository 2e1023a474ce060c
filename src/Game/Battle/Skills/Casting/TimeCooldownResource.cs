/*
 * Wraps one TimeCooldown, whose remaining time is 0 until the first consume, so the skill starts
 * out available. Consuming starts the timer, and Update has to be called for it to run down.
 */
namespace Vitrail.Battle;

/// <summary>The skill needs some time between two casts. Skills may share one.</summary>
public sealed class TimeCooldownResource(float duration, float scale = 1) : Resource
{
    /// <summary>
    /// With a scale of 6, a duration of 2 seconds needs 12 seconds of updates.
    /// </summary>
    private readonly TimeCooldown cooldown = new(duration, scale);

    public float Remaining => cooldown.Remaining;
    public float Duration => cooldown.Duration;
    public float RemainingPercentage => cooldown.RemainingPercentage;
    public override bool IsAvailable => cooldown.IsComplete;

    public override Name ShowName() => Name.Cooldown;

    public override string ShowReasonForUnavailability() => "Not yet cooldown";

    public override void Update(float dt) => cooldown.Update(dt);

    public void AdjustDurationWithRatio(float value) => cooldown.AdjustDurationWithRatio(value);

    public void ReduceRemainingTimeBy(float value) => cooldown.ReduceRemainingTimeBy(value);

    protected override void DoConsume() => cooldown.Start();
}
