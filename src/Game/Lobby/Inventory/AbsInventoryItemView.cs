namespace Vitrail.Lobby;

/// <summary>One recycled cell of an inventory; see <see cref="AbsRowLogic"/>.</summary>
public abstract class AbsInventoryItemView : View
{
    private List<IOverlay> overLayConfig = [];

    public ICollectData? collectData { get; private set; }

    protected ItemCell cell => Get<ItemCell>()!;

    /// <summary>Null leaves the place empty.</summary>
    public void Show(ICollectData? data)
    {
        collectData = data;
        Owner.Active = data != null;
        if (data == null)
            return;
        OnShow(data);
        ShowOverlay();
    }

    protected abstract void OnShow(ICollectData data);

    protected virtual IEnumerable<IOverlay> Overlay() => [];

    private void ShowOverlay()
    {
        foreach (var old in overLayConfig)
            old.OnDisable();
        overLayConfig = [.. Overlay().OrderBy(overlay => overlay.Priority)];
        foreach (var overlay in overLayConfig)
            overlay.OnDisable();
        overLayConfig.FindLast(overlay => overlay.IsEnable)?.OnEnable();
    }
}
