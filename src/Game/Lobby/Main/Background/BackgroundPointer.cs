namespace Vitrail.Lobby;

/// <summary>The place behind the menus where a hero and a companion stand. Dragging it turns what stands there.</summary>
public sealed class BackgroundPointer : Component
{
    [Child]
    private readonly Transform? petPosition;

    /// <summary>Degrees for ten units.</summary>
    public float speed { get; init; } = 3;

    /// <summary>Where the companion goes while the hero is being turned.</summary>
    public Transform? PetTransformPoint => petPosition;

    public Action? OnDragStartEvt { get; set; }
    public Action? OnStopStartEvt { get; set; }

    /// <summary>Receives the screen for which the background is shown.</summary>
    public Action<UIContext>? OnShowPopupContext { get; set; }

    public void OnRotate(Vector3 point, float delta) => Transform.RotateAround(point, speed * delta / 10, Vector3.Down);

    public void OnShowPopup(UIContext context) => OnShowPopupContext?.Invoke(context);

    protected override void OnCreated()
    {
        if (Get<PressArea>() is not { } area)
            return;
        area.DragStarted += () => OnDragStartEvt?.Invoke();
        area.DragEnded += () => OnStopStartEvt?.Invoke();
    }
}
