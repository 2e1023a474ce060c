namespace Vitrail.Collection;

/// <summary>The list of all sets that have bonuses for the hero.</summary>
public sealed class InventorySetEquipmentView : View
{
    [Child]
    private readonly SceneObject table;

    private readonly List<(int SetId, SetEquipmentView Row)> setEquipments = [];

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>Shows the list from its start. The rows are made at the first call, to keep the inventory quick to open.</summary>
    public void Show()
    {
        Owner.Active = true;
        if (setEquipments.Count == 0)
            InitSetItem();
        ReupdateUI();
        Get<ScrollView>()!.ResetPosition();
    }

    public void ReupdateUI()
    {
        if (!Owner.ActiveInScene)
            return;
        foreach (var (setId, row) in setEquipments)
            row.Show(setId);
    }

    public void MarkSelected(EquipmentCollectData? piece) => setEquipments.ForEach(set => set.Row.MarkSelected(piece));

    private void InitSetItem()
    {
        foreach (var setId in SetEquipmentUtils.AllSetId(Hero.groupId.ToCharacter(), ConfigManager))
            setEquipments.Add((setId, TemplateUtils.InstantiateTemplate(table, AssetPaths.SET_EQUIPMENT_VIEW)!.Get<SetEquipmentView>()!));
    }
}
