/*
 * Writes the speed to the clip states once at start, so a later change of the field needs another
 * call of AdjustSpeed.
 */
namespace Vitrail.Foundation;

/// <summary>Gives all clips of its object one speed.</summary>
public sealed class AnimationSpeed : Component
{
    public float speed = 1;

    public void AdjustSpeed()
    {
        if (Get<ClipPlayer>() is { } player)
            foreach (var state in player.States)
                state.Speed = speed;
        else
            Enabled = false;
    }

    protected override void OnStarted() => AdjustSpeed();
}
