namespace Vitrail.Battle;

/// <summary>The motion that states request directly. Jumps and dashes are skills.</summary>
public interface Movement
{
    event EventHandler<DashEndEventArgs>? DashEndHandler;

    /// <summary>A jump, a fall or a blast ended on the ground.</summary>
    event EventHandler<FallEndEventArgs>? FallEndHandler;

    /// <summary>Runs for one step.</summary>
    /// <param name="isBackward">Faces away from <paramref name="direction"/>.</param>
    void Run(Direction direction, bool isBackward);

    bool IsInTheAir();
    void Fall(float gravity);
    void AbortDash();
    Vector2 CurrentVelocity();
}
