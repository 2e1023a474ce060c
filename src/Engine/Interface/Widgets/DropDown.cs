namespace Vitrail.Engine;

/// <summary>Shows one of several entries on its label "text", and all of them when it is pressed.</summary>
public sealed class DropDown : Component
{
    [Child("text")]
    public Label? label;

    private SceneObject? list;
    private string value = "";

    /// <summary>Texts with marks.</summary>
    public List<string> Items { get; private set; } = [];

    /// <summary>Raised for every new value, whether set by the user or by code.</summary>
    public Listeners<string> Changed { get; set; } = new();

    public bool IsOpen => list is { IsAlive: true };

    public string Value
    {
        get => value;
        set
        {
            if (this.value == value)
                return;
            this.value = value;
            Show();
            Changed.Raise(value);
        }
    }

    public int SelectedIndex
    {
        get => Items.IndexOf(value);
        set
        {
            if (value >= 0 && value < Items.Count)
                Value = Items[value];
        }
    }

    public void SetItems(IEnumerable<string> items, string? first = null)
    {
        Items = [.. items];
        value = first ?? Items.FirstOrDefault() ?? "";
        Show();
    }

    public void Open()
    {
        if (IsOpen || Items.Count == 0)
            return;
        list = Kit.OpenList(this);
    }

    public void Close()
    {
        list?.Destroy();
        list = null;
    }

    protected internal override void OnCreated()
    {
        Owner.GetOrAdd<PressArea>().Clicked.AddBuiltIn(Open);
        if (value == "" && Items.Count > 0)
            value = Items[0];
        Show();
    }

    protected internal override void OnDeactivated() => Close();

    private void Show()
    {
        if (label != null)
            label.Text = value;
    }
}
