/*
 * Opens the card shop and reports the visit. The base command shows ShopCardPopup from the asset
 * path given here; the parameter's pack type then picks the tab, and its reason goes into the
 * popup's view metric.
 */
namespace Vitrail.Economy;

/// <summary>Opens the card shop on the tab of a pack.</summary>
public sealed class ShowShopCardPopupSignal : Signal<ShowShopCardParameter>;

public sealed class ShowShopCardParameter(ShopCardPackType packType, TriggerReason triggerReason) : AbsShowPopupParameter
{
    public ShopCardPackType ShopCardPackType { get; } = packType;
    public TriggerReason TriggerReason { get; } = triggerReason;
}

public sealed class ShowShopCardPopupCmd : AbsShowPopupCmd<ShopCardPopup, ShowShopCardParameter>
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    public override void Execute()
    {
        base.Execute();
        // These two are sent once for each opening, while the popup itself reports every tab
        // shown.
        Metrics.ShopAndIap.SendViewCardShop(Hero);
        Metrics.ShopAndIap.SendViewArcana(Hero, ConfigManager);
    }

    protected override string GetAssetPath() => AssetPaths.SHOP_CARD_POPUP;
}
