/*
 * Fills one sheet of the costume panel and handles its buttons. Show must run before a button is
 * used, because it stores the costume that the handlers send. Wearing and taking off are left to
 * the commands behind the two signals; the view only dispatches and then closes the popup.
 */
namespace Vitrail.Collection;

/// <summary>An owned costume with its bonus, its set and the button to wear it or take it off.</summary>
public sealed class CostumeInfoView : View
{
    [Child]
    private readonly Button btnClose;

    [Child]
    private readonly Button btnEquip;

    [Child]
    private readonly Button btnUnEquip;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbKind;

    [Child]
    private readonly Label lbDesc;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly CostumeStatView itemStat;

    [Child]
    private readonly CostumeStatView setStat;

    [Child]
    private readonly SceneObject containerBonus;

    [Child]
    private readonly List<ItemView> setItemViews;

    /// <summary>
    /// Set by Show and read when a button is clicked, so the handlers bound once in OnCreated act
    /// on the costume shown last.
    /// </summary>
    private CostumeCollectData collectData;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private EquipCostumeSignal EquipCostumeSignal { get; set; }

    [Inject]
    private UnEquipCostumeSignal UnEquipCostumeSignal { get; set; }

    public void Show(CostumeCollectData costume)
    {
        collectData = costume;
        var (id, config) = (costume.costumeConfigId, ConfigManager.GetConfig<CostumeConfig>());
        // Also gives lbName the colour of the rarity, which lbKind copies below; the order
        // matters.
        CostumeUtils.ShowCostume(itemView, lbName, id, Hero, ConfigManager);
        lbKind.Text = LocalizationText.GetString(GetKindKey(id.costumeType));
        lbKind.Color = lbName.Color;
        lbDesc.Text = config.GetVisual(id.visualId) is { } visual
            ? LocalizationText.GetString(visual.LocalizeDesc(Hero.CharacterId()))
            : "";
        // A costume without a product in the table gives null, which hides the bonus line.
        itemStat.Set(config.GetCostume(id.visualId));
        // Searches only the set packs of this hero's character. Find returns null for a costume
        // that belongs to no set, and the set part is then hidden.
        UpdateCostumePiece(config.GetAllPack(Hero.CharacterId(), CostumeTabType.Set).Find(pack => pack.Ids.Contains(id.visualId)));
        // Read once per Show. This is enough because both buttons close the panel, so the state
        // cannot go stale through them.
        var isWorn = Hero.pvePresetData.HasEquipCostume(costume, Hero, ConfigManager);
        (btnEquip.Owner.Active, btnUnEquip.Owner.Active) = (!isWorn, isWorn);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClose.Clicked += Hide;
        btnEquip.Clicked += () => DispatchAndHide(EquipCostumeSignal);
        btnUnEquip.Clicked += () => DispatchAndHide(UnEquipCostumeSignal);
    }

    /// <summary>
    /// The three weapon slots share one caption through the default case; only Body and Head have
    /// their own.
    /// </summary>
    private static string GetKindKey(CostumeType type) =>
        type switch
        {
            CostumeType.Body => "ARCANA_ARMOR",
            CostumeType.Head => "HELMET",
            _ => "ARCANA_WEAPON",
        };

    private void UpdateCostumePiece(PackCostumeInfo? pack)
    {
        // A set whose StatValue is 0 counts as having no bonus, so its container is hidden even
        // though the pack exists.
        containerBonus.Active = pack != null && CostumeUtils.GetSetBonus(pack, ConfigManager) != null;
        if (pack == null)
            return;
        setStat.SetBonusOf(pack, Hero, ConfigManager);
        CostumeUtils.ShowPieces(setItemViews, pack, Hero, ConfigManager);
    }

    private void DispatchAndHide(Signal<CostumeCollectData> signal)
    {
        signal.Dispatch(collectData);
        Hide();
    }

    /// <summary>
    /// Closes the whole popup and not just this sheet; does nothing if the popup is no longer
    /// shown.
    /// </summary>
    private void Hide() => PopupManager.GetPopupShow<CostumeInfoPopup>()?.Hide();
}
