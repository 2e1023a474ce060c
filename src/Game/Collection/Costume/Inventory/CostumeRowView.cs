/*
 * Shows a costume set and lets the player act on all its owned pieces at once. Show looks up the
 * pieces and chooses the button; the handlers bound in OnCreated later work on the list it stored.
 * The view does not listen for equipment changes, so its buttons change only when Show is called
 * again.
 */
namespace Vitrail.Collection;

/// <summary>One set in the inventory, with a button to wear its owned pieces, to take them off, or to go to the shop.</summary>
public sealed class CostumeRowView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly List<ItemView> itemViews;

    [Child]
    private readonly Button btnCollect;

    [Child]
    private readonly Button btnEquip;

    [Child]
    private readonly Button btnUnEquip;

    /// <summary>One entry for each piece; null where the hero does not own it.</summary>
    private List<CostumeCollectData?> collects = [];

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowCostumePopupSignal ShowCostumePopupSignal { get; set; }

    [Inject]
    private ShowCostumeInfoPopupSignal ShowCostumeInfoPopupSignal { get; set; }

    [Inject]
    private EquipCostumeSignal EquipCostumeSignal { get; set; }

    [Inject]
    private UnEquipCostumeSignal UnEquipCostumeSignal { get; set; }

    /// <summary>
    /// A new list on each read, so a loop over it is not disturbed if a dispatch leads to Show and
    /// collects is replaced.
    /// </summary>
    private List<CostumeCollectData> Owned => [.. collects.OfType<CostumeCollectData>()];

    public void Show(PackCostumeInfo pack)
    {
        Owner.Name = $"set_{pack.SetId}";
        // Keeps the order and length of pack.Ids, nulls included, because Click looks pieces up by
        // position.
        collects = pack.Ids.ConvertAll(id => CostumeUtils.GetCostumeFromBundleId(id, Hero, ConfigManager));
        CostumeUtils.ShowPackName(lbName, pack, ConfigManager);
        CostumeUtils.ShowPieces(itemViews, pack, Hero, ConfigManager);
        var owned = Owned;
        // All is true for an empty list, so a hero without any piece counts as wearing everything.
        // That hides btnEquip, and the count check below hides btnUnEquip, leaving only
        // btnCollect. With two pieces owned and one worn it is false, and only btnEquip shows.
        var isAllWorn = owned.All(costume => Hero.pvePresetData.HasEquipCostume(costume, Hero, ConfigManager));
        btnCollect.Owner.Active = owned.Count == 0;
        btnEquip.Owner.Active = !isAllWorn;
        btnUnEquip.Owner.Active = owned.Count > 0 && isAllWorn;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnCollect.Clicked += Collect;
        // Sends one signal per owned piece, worn or not, so EquipCostumeCmd runs in full for each:
        // two pieces mean two saves.
        btnEquip.Clicked += () => Owned.ForEach(EquipCostumeSignal.Dispatch);
        btnUnEquip.Clicked += () => Owned.ForEach(UnEquipCostumeSignal.Dispatch);
        // Each turn of the loop has its own index variable, so every handler keeps the position of
        // its icon.
        foreach (var (index, icon) in itemViews.Index())
        {
            icon.EnableCollider();
            icon.Get<PressArea>()!.Clicked += () => Click(index);
        }
    }

    private void Click(int index)
    {
        // With only the second of two pieces owned, collects is [null, costume]: index 0 does
        // nothing and index 1 opens the panel. An index past the end also gives null.
        if (collects.ElementAtOrDefault(index) is { } costume)
            ShowCostumeInfoPopupSignal.Dispatch(new(costume, CostumeInfoPopupParameter.Slide.Right));
    }

    private void Collect()
    {
        Metrics.Costume.SendCollectCostume(Hero, ConfigManager);
        ShowCostumePopupSignal.Dispatch();
    }
}
