/*
 * Runs one countdown of 8 seconds, frame by frame: the first 3 pass unseen, the last 5 are shown
 * as a number, and then the duel is ended through DieSystem. StartFatalityCounter begins from the
 * full time again, and StopFatalityCounter ends the count without touching the duel.
 */
namespace Vitrail.Modes;

/// <summary>Counts down while a duellist waits for the finishing move, and ends the duel if it is not cast.</summary>
public sealed class ArenaFatalityView : Component
{
    private const float DelaySeconds = 3,
        CountdownSeconds = 5;

    [Child]
    private readonly SceneObject container;

    [Child]
    private readonly Label lbTime;

    private float remainingSeconds;

    public bool IsCounting { get; private set; }

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Group(name).With(Kit.Column("container", Kit.BigNumber("lbTime", size: 72)).Hidden()).With(new ArenaFatalityView());

    public void StartFatalityCounter()
    {
        remainingSeconds = DelaySeconds + CountdownSeconds;
        IsCounting = true;
        Hide();
    }

    public void StopFatalityCounter()
    {
        IsCounting = false;
        Hide();
    }

    public void Hide() => container.Active = false;

    protected override void OnFrame()
    {
        if (!IsCounting)
            return;
        remainingSeconds -= Clock.Delta;
        if (remainingSeconds <= 0)
        {
            EndDuel();
        }
        else if (remainingSeconds < CountdownSeconds)
        {
            container.Active = true;
            // The cast drops the fraction, so 4.9 shows as 4 and the last second as 0.
            lbTime.Text = $"{(int)remainingSeconds}";
        }
    }

    private void EndDuel()
    {
        // Clears IsCounting first, so that the next frame can't end the duel again.
        StopFatalityCounter();
        if (DieSystem.instance is { pvpAllDie: true } system)
            system.KillBothPlayer();
        else
            DieSystem.instance?.CastFinishSkill();
    }
}
