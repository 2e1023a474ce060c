namespace Vitrail.Foundation;

/// <summary>Lets a control slow the game down.</summary>
public sealed class ChangeScale : Component
{
    private const float Slow = 0.05f;

    public void Slowmotion() => Clock.Scale = Slow;
}
