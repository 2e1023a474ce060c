/*
 * Moves the companion to another parent when a drag starts and can bring it home again. It listens
 * to the BackgroundPointer while it is active, and ModelPreviewEffect calls MoveToDefault when the
 * companion's screen opens.
 */
namespace Vitrail.Lobby;

/// <summary>Moves the companion aside while the player turns the hero.</summary>
public sealed class PetPreviewEffect : Component
{
    public BackgroundPointer? pointer;
    private SceneObject? parent;
    private Vector3 localPosition;

    public void MoveToDefault()
    {
        if (parent == null)
            return;
        // The parent changes first, because the local position is measured from it and the move
        // keeps the world place.
        SetParent(parent);
        Transform.LocalPosition = localPosition;
    }

    public void MoveToEnvironment() => SetParent(pointer?.PetTransformPoint?.Owner);

    public void SetParent(SceneObject? newParent)
    {
        if (newParent is { IsAlive: true })
            Owner.SetParent(newParent, keepWorldPlace: true);
    }

    protected override void OnActivated()
    {
        // Taken only at the first activation, since later the companion may be under the
        // environment's parent.
        if (parent == null)
            (parent, localPosition) = (Owner.Parent, Transform.LocalPosition);
        pointer ??= MainBackgroundView.Instance?.background;
        pointer?.OnDragStartEvt += MoveToEnvironment;
    }

    protected override void OnDeactivated() => pointer?.OnDragStartEvt -= MoveToEnvironment;
}
