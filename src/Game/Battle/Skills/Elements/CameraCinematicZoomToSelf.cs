/*
 * Starts a cinematic zoom on construction, moves its target along with the caster on each Update,
 * and finishes when the target raises Left.
 */
namespace Vitrail.Battle;

/// <summary>Zooms in on the caster and follows it until the camera leaves the zoom target.</summary>
public sealed class CameraCinematicZoomToSelf : Loopable
{
    private readonly Skills.Character caster;
    private readonly Vector2 offset;
    private readonly CinematicTarget target;

    public CameraCinematicZoomToSelf(CameraAction.CinematicZoomToSelfFx fx, Skills.Environment environment, Skills.Character caster)
    {
        this.caster = caster;
        // Mirrored once, so a caster that turns during the zoom keeps the offset of its first
        // facing.
        offset = caster.Mirrored(fx.offset);
        target = environment.PerformCameraCinematicZoom(Place, fx.easeDuration, fx.holdDuration, fx.zoomLevel);
        target.Left += () => IsFinished = true;
    }

    public bool IsFinished { get; private set; }

    private Vector2 Place => (Vector2)caster.Position + offset;

    public void Update(float dt)
    {
        if (target.Transform is { Owner.IsAlive: true } place)
            place.Position = Place;
    }

    public void LateUpdate(float dt) { }

    /// <summary>
    /// Doesn't end the zoom: IsFinished still waits for Left.
    /// </summary>
    public void Interrupt() { }
}
