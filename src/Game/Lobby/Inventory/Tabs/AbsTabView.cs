namespace Vitrail.Lobby;

/// <summary>One tab. It reacts on press; a locked one shows a notice instead.</summary>
public abstract class AbsTabView<T> : View
    where T : struct, Enum
{
    [Inject]
    private readonly ShowTooltipPopupSignal ShowTooltipPopupSignal = null!;

    [Child]
    protected readonly Sprite? sp_icon;

    [Child]
    protected readonly SceneObject? wg_highlight;

    [Child]
    private readonly SceneObject? wg_lock;

    [Child]
    private readonly Label? label;

    private Action<T>? onSelect;

    public T tabType { get; private set; }
    public bool isLock { get; private set; }

    protected Toggle toggle => Get<Toggle>()!;

    /// <summary>The tab's caption.</summary>
    protected abstract string GetTabName(T type);

    public void Lock(bool isLock)
    {
        this.isLock = isLock;
        Get<Button>()!.IsGrey = isLock;
        if (wg_lock != null)
            wg_lock.Active = isLock;
    }

    /// <summary>Another tab was chosen, or this one.</summary>
    public void OnChangeTab(T type)
    {
        toggle.Value = tabType.Equals(type);
        if (toggle.Value)
            onSelect?.Invoke(type);
    }

    /// <summary>The bar was shown.</summary>
    public virtual void OnShow() { }

    internal void Init(T type, Action<T> onSelect)
    {
        tabType = type;
        this.onSelect = onSelect;
        if (label != null)
            label.Text = GetTabName(type);
        OnInit();
        ShowHighlight(type);
    }

    protected virtual void OnInit() { }

    /// <summary>Marks the tabs that deserve it.</summary>
    protected virtual void ShowHighlight(T type) { }

    protected virtual void OnChangeValue(bool isOn) { }

    protected override void OnCreated()
    {
        base.OnCreated();
        toggle.Validate = isOn => !isOn || !isLock;
        toggle.Changed += OnChangeValue;
        HoldAndClickDetector.Get(Owner).Clicked += Select;
    }

    private void Select()
    {
        if (isLock)
            ShowTooltipPopupSignal.Dispatch(new(LocalizationText.COMING_SOON));
        else
            OnChangeTab(tabType);
    }
}
