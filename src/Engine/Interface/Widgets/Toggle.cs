namespace Vitrail.Engine;

/// <summary>A switch; toggles of one group are mutually exclusive. Its children "on" and "off" show the state.</summary>
public sealed class Toggle : Component
{
    /// <summary>The group of all toggles that have the same parent.</summary>
    public const int Siblings = -1;

    private static readonly RunState<List<Toggle>> All = new(() => []);
    private static readonly RunState<int> Switches = new(() => 0);

    [Child]
    public SceneObject? on;

    [Child]
    public SceneObject? off;

    private bool value;
    private int switchedAt;

    /// <summary>0 for a switch by itself.</summary>
    public int Group { get; set; }

    /// <summary>A click may switch off the last of its group.</summary>
    public bool CanAllBeOff { get; set; }

    /// <summary>Called with the new value before a change; may reject it.</summary>
    public Func<bool, bool>? Validate { get; set; }

    /// <summary>Raised for every change, whether made by the user or by code.</summary>
    public Listeners<bool> Changed { get; set; } = new();

    public bool Value
    {
        get => value;
        set => Set(value);
    }

    /// <summary>The one of a group that is on.</summary>
    public static Toggle? Chosen(int group) => All.Value.Find(toggle => toggle.Group == group && toggle.value);

    /// <summary>Sets the initial value without validation or events.</summary>
    public void Start(bool first)
    {
        value = first;
        Show();
    }

    protected internal override void OnCreated()
    {
        Owner.GetOrAdd<PressArea>().Clicked.AddBuiltIn(OnClicked);
        Show();
    }

    protected internal override void OnActivated()
    {
        All.Value.Add(this);
        if (!value || Group == 0)
            return;
        // Of those that were switched on while they were hidden, the latest stays.
        foreach (var other in All.Value.ToArray())
            if (value && IsGroupedWith(other) && other.value)
                (other.switchedAt < switchedAt ? other : this).Set(false);
    }

    protected internal override void OnDeactivated() => All.Value.Remove(this);

    private bool IsGroupedWith(Toggle other) =>
        other != this && other.Group == Group && (Group != Siblings || other.Owner.Parent == Owner.Parent);

    private void OnClicked()
    {
        if (Group != 0 && value && !CanAllBeOff)
            return;
        Value = !value;
    }

    private void Set(bool wanted)
    {
        if (wanted == value || Validate?.Invoke(wanted) == false)
            return;
        value = wanted;
        switchedAt = ++Switches.Value;
        if (value && Group != 0)
            foreach (var other in All.Value.ToArray())
                if (IsGroupedWith(other))
                    other.Set(false);
        Show();
        // Otherwise the confirm key would go back to the tab on which the frame stood. Listeners may lead it on.
        if (value && Group != 0 && Interface.CurrentTouch?.Over == Owner)
            Focus.Enter(Owner);
        Changed.Raise(value);
    }

    private void Show()
    {
        if (on != null)
            on.Active = value;
        if (off != null)
            off.Active = !value;
    }
}
