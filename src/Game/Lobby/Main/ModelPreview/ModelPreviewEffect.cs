/*
 * Turns a model in answer to drags and frames it with the lobby's camera. The constructor sets the
 * camera fields together, only if the model sits under a CameraOffsetTarget and the background has
 * both a pointer and a camera; otherwise they stay null and the camera steps do nothing. After
 * that, a screen change reaches OnShowPopupContext, which picks the framing and applies it through
 * Enable. Release must be called at the end, because the constructor subscribes to the pointer.
 */
namespace Vitrail.Lobby;

/// <summary>
/// What dragging does to a model, and how the lobby's camera looks at it. Elsewhere there is no such camera, and the model only turns.
/// </summary>
public sealed class ModelPreviewEffect
{
    /// <summary>Degrees for each unit of a drag. A flat figure only shows the half turns, so they must come soon.</summary>
    public const float ROTATE_SPEED = 0.6f;

    private const float ZoomSpeed = 0.006f;

    private readonly Transform character;
    private readonly Transform? animation;
    private readonly BackgroundPointer? backgroundPointer;
    private readonly CameraOffsetTarget? offsetTarget;
    private readonly Camera2D? camera2D;

    public ModelPreviewEffect(Transform character, Transform? animation, MainBackgroundView? mainBackgroundView)
    {
        this.character = character;
        this.animation = animation;
        if (character.Owner.GetInParents<CameraOffsetTarget>() is not { } target)
            return;
        if (mainBackgroundView is not { background: { } pointer, cameraPro2d: { } camera })
            return;
        (offsetTarget, backgroundPointer, camera2D) = (target, pointer, camera);
        pointer.OnShowPopupContext += OnShowPopupContext;
        Init(target.context);
    }

    private CameraTarget? FirstTarget => camera2D?.Targets.FirstOrDefault();

    public void Init(UIContext context)
    {
        ResetPetPosition(context);
        if (offsetTarget == null)
            return;
        // Other contexts keep the framing that the target already has.
        if (context is UIContext.PetPopup or UIContext.CharacterSelection)
            offsetTarget.OnShow(context);
        // Init also runs again from Enable, so the check keeps the model from being added twice.
        if (!camera2D!.Targets.Exists(target => target.Transform == offsetTarget.Transform))
            camera2D.AddTarget(offsetTarget.Transform, offset: offsetTarget.Offset.minimum);
    }

    public void Enable()
    {
        if (offsetTarget == null)
            return;
        // Disable may have removed the target; Init adds it back, so the offset below has a target
        // to go to.
        if (FirstTarget == null)
            Init(offsetTarget.context);
        FirstTarget!.Offset = offsetTarget.Offset.minimum;
    }

    public void Disable()
    {
        if (FirstTarget is { } target)
            camera2D!.RemoveTarget(target.Transform);
    }

    /// <summary>Releases the model.</summary>
    public void Release() => backgroundPointer?.OnShowPopupContext -= OnShowPopupContext;

    /// <summary>Another screen shows the model.</summary>
    public void OnShowPopupContext(UIContext context)
    {
        ResetPetPosition(context);
        offsetTarget?.OnShow(context);
        Enable();
    }

    public void OnDragStart() => backgroundPointer?.OnDragStartEvt?.Invoke();

    public void OnDragStop() => backgroundPointer?.OnStopStartEvt?.Invoke();

    public void OnDrag(float dx, float dy) => Rotate(dx);

    public void Rotate(float delta)
    {
        if (animation == null)
            return;
        // A drag of 100 units turns the model 60 degrees about its own position, so it stays in
        // place. The pointer gets the raw 100, not the degrees.
        animation.RotateAround(animation.Position, delta * ROTATE_SPEED, Vector3.Down);
        backgroundPointer?.OnRotate(animation.Position, delta);
    }

    /// <summary>Within what the screen allows.</summary>
    public void Zoom(float delta)
    {
        if (FirstTarget is not { } target)
            return;
        var (height, limits) = (target.Offset.Y, offsetTarget!.Offset);
        // Only a step further out is refused, so a height at a limit can still come back. A delta
        // of 50 adds 50 * 0.006 = 0.3.
        if (delta < 0 && height <= limits.minimum.Y || delta > 0 && height >= limits.maximum.Y)
            return;
        target.Offset += new Vector2(0, delta * ZoomSpeed);
    }

    public void MoveCamera(float delta)
    {
        if (FirstTarget is { } target)
            target.Offset += new Vector2(delta, 0);
    }

    public void ResetPetPosition(UIContext context)
    {
        if (context == UIContext.PetPopup)
            character.Owner.Get<PetPreviewEffect>()?.MoveToDefault();
    }
}
