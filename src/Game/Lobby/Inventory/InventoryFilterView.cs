namespace Vitrail.Lobby;

/// <summary>Chooses the rarity that an inventory is narrowed down to.</summary>
public sealed class InventoryFilterView : View
{
    [Inject]
    private readonly ConfigManager ConfigManager = null!;

    [Child]
    private readonly DropDown popupList_sort;

    [Child]
    private readonly Sprite? spriteFilter;

    private IReadOnlyList<EquipmentRarityFilter> filters = [];
    private Action<EquipmentRarityFilter>? onChangeValue;

    public void ListenOnChange(Action<EquipmentRarityFilter> listener) => onChangeValue += listener;

    /// <summary>Resets the filter to "all".</summary>
    public void Show() => popupList_sort.SelectedIndex = filters.Count - 1;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.WaitUntilFinshRegister(() =>
        {
            filters = EquipmentUtils.InitPopupListRarity(popupList_sort, ConfigManager);
            popupList_sort.Changed += OnChange;
            UpdateFilterIcon(EquipmentRarityFilter.All);
        });
    }

    private void OnChange()
    {
        var filter = filters[popupList_sort.SelectedIndex];
        UpdateFilterIcon(filter);
        onChangeValue?.Invoke(filter);
    }

    private void UpdateFilterIcon(EquipmentRarityFilter filter)
    {
        if (spriteFilter != null)
            spriteFilter.Accent = filter == EquipmentRarityFilter.All ? Color.White : filter.ToRarity().ToColor();
    }
}
