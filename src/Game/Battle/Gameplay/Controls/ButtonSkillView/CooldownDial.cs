namespace Vitrail.Battle;

/// <summary>The shade and the seconds on a battle button whose skill recovers.</summary>
public sealed class CooldownDial : Component
{
    [Child]
    private readonly Label lb_cooldown;

    private float shownSeconds;

    /// <summary>Hidden at 0 seconds.</summary>
    /// <param name="fraction">Of the whole cooldown, still to run.</param>
    public void Show(float seconds, float fraction)
    {
        Owner.Active = seconds > 0;
        Get<Engine.Shape>()!.Fill = fraction;
        var rounded = MathF.Round(seconds, seconds < 1 ? 1 : 0, MidpointRounding.AwayFromZero);
        if (seconds <= 0 || rounded == shownSeconds)
            return;
        shownSeconds = rounded;
        lb_cooldown.Text = rounded < 1 ? $"[b]{rounded.ToReadable("0.0")}" : $"[b]{rounded:0}";
    }
}
