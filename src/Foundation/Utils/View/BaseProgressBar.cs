namespace Vitrail.Foundation;

/// <summary>A bar that fills with an animation, possibly several times, and updates its counter.</summary>
public sealed class BaseProgressBar : Component
{
    /// <summary>Frames for a whole bar, and the fewest that a bonus leaves.</summary>
    private const float DELTA = 100,
        MinFrames = 7.5f;

    [Child("progress")]
    private readonly ProgressBar progress;

    [Child]
    private readonly Label lbProgress;

    private TaskHandle? process;
    private float bonusSpeed;

    public ProgressBar ProgressBar => progress;

    /// <summary>Shows a fraction of a maximum in figures, in whole multiples only.</summary>
    public void SetValueLabel(float value, float maximum, int multiples = 1)
    {
        progress.Value = value;
        // 0.29 of 100 must be 29 despite single-precision rounding.
        var whole = (int)(progress.Value * maximum + 1e-3f);
        lbProgress.Text = $"{whole / multiples * multiples}/{maximum}";
    }

    public void SetTextMaximumLevel() => lbProgress.Text = LocalizationText.MAXED;

    /// <summary>Frames that a whole bar takes less.</summary>
    public void SetSpeed(float bonus) => bonusSpeed = bonus;

    /// <summary>Animates from one fraction to another through the given number of full bars.</summary>
    public void StartProcess(float current, float target, int cycles, Action? finish = null, Action? cycle = null, Action? frame = null)
    {
        StopProcess();
        process = Tasks.Run(Steps(), owner: this);

        IEnumerator<Wait> Steps()
        {
            do
            {
                yield return Wait.Frame;
                current = MathF.Min(current + 1 / MathF.Max(DELTA - bonusSpeed, MinFrames), cycles > 0 ? 1 : target);
                progress.Value = current;
                frame?.Invoke();
                if (cycles == 0 || current < 1)
                    continue;
                cycles--;
                current = 0;
                cycle?.Invoke();
            } while (cycles > 0 || current < target);
            finish?.Invoke();
        }
    }

    public void StopProcess() => process?.Stop();
}
