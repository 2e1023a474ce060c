namespace Vitrail.Collection;

/// <summary>A switch between two tabs. Their actions run one per frame, in the order in which the tabs were selected.</summary>
public sealed class InventoryTabView : View
{
    [Child]
    private readonly InventoryButtonTabView buttonLeft;

    [Child]
    private readonly InventoryButtonTabView buttonRight;

    [Child]
    private readonly AbsCapacityView? capacity;

    private readonly Queue<Action> queue = [];
    private Action? onLeftAction,
        onRightAction;

    /// <summary>Adds to the actions that the tabs have already.</summary>
    public void Init(Action onLeft, Action onRight)
    {
        onLeftAction += onLeft;
        onRightAction += onRight;
    }

    public void ForceInvokeLeft() => Select(isLeft: true, onLeftAction);

    public void ForceInvokeRight() => Select(isLeft: false, onRightAction);

    protected override void OnCreated()
    {
        base.OnCreated();
        HoldAndClickDetector.Get(buttonLeft.Owner).Clicked += ForceInvokeLeft;
        HoldAndClickDetector.Get(buttonRight.Owner).Clicked += ForceInvokeRight;
    }

    protected override void OnActivated() => ForceInvokeLeft();

    protected override void OnFrame()
    {
        if (queue.TryDequeue(out var action))
            action();
    }

    private void Select(bool isLeft, Action? action)
    {
        (buttonLeft.IsSelected, buttonRight.IsSelected) = (isLeft, !isLeft);
        capacity?.Owner.Active = isLeft;

        // Opening a screen selects the left tab twice: on activation and by its parameter.
        if (action != null && queue.LastOrDefault() != action)
            queue.Enqueue(action);
    }
}

public sealed class InventoryButtonTabView : Component
{
    private bool isSelected;

    public bool IsSelected
    {
        get => isSelected;
        set => Get<Toggle>()!.Value = isSelected = value;
    }

    // The tab is selected on press. By the release, which would switch it on once more, the screen may have refused it.
    protected override void OnCreated() => Get<Toggle>()!.Validate = wanted => wanted == isSelected;
}
