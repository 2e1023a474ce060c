/*
 * Lists a piece's sub-stats and lights up the one that has just grown. OnCreated makes the rows
 * once, in order of rarity, and Show and UpdateSubStat only refill them, so both need it to have
 * run. SubStatsMediator passes on each success signal.
 */
namespace Vitrail.Collection;

/// <summary>The five sub-stats of a piece.</summary>
public sealed class SubStatsContainer : View
{
    private const int Count = 5;

    [Child]
    private readonly Flow table;

    private readonly List<SubStatsItemView> rows = [];
    private EquipmentCollectData? shown;

    [Inject]
    private MainCharacterData Hero { get; set; }

    public void Show(EquipmentCollectData piece)
    {
        shown = piece;
        // Slots are paired with rows by position, so they must come in order of rarity, as the
        // rows do.
        foreach (var (row, slot) in rows.Zip(Hero.inventoryData.GetAllSubStat(piece)))
        {
            // Stopped first, or a running tween would go on writing its colour over what Show
            // sets.
            row.StopHighlight();
            row.Show(slot, piece);
        }
    }

    /// <summary>A sub-stat has just grown.</summary>
    public void UpdateSubStat(SubStatsData slot)
    {
        if (shown == null)
            return;
        foreach (var row in rows)
            row.StopHighlight();
        // The distance from Uncommon is the row's index: an Uncommon slot gives 0, the next rarity
        // 1.
        var grown = rows[slot.rarity - Rarity.Uncommon];
        grown.Show(slot, shown);
        grown.Highlight();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        for (var i = 0; i < Count; i++)
        {
            var row = TemplateUtils.InstantiateTemplate(table.Owner, AssetPaths.SUB_STATS_ITEM_VIEW)!.Get<SubStatsItemView>()!;
            row.ShowLocked(Rarity.Uncommon + i);
            rows.Add(row);
        }
    }
}

/// <summary>Shows a rise in the frame after it happened.</summary>
public sealed class SubStatsMediator : Mediator<SubStatsContainer>
{
    [Inject]
    private OnUpgradeSubStatSuccessSignal OnUpgradeSubStatSuccessSignal { get; set; }

    protected override void OnRegister() => Listen(OnUpgradeSubStatSuccessSignal, OnUpgraded);

    private void OnUpgraded(SubStatsData slot) =>
        MainThread.Enqueue(() =>
        {
            // The view may have been destroyed between the signal and this queued call.
            if (view.IsAlive)
                view.UpdateSubStat(slot);
        });
}
