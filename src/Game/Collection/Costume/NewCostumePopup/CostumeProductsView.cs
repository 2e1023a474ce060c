/*
 * Shows what can be bought from the selected pack, and a way to the wardrobe. Show derives the
 * visible parts from three facts: whether the remote config enables the pack, how many of its
 * costumes the hero owns, and whether the config has a set for it. Clicks only dispatch signals,
 * using the pack and set that Show stored last.
 */
namespace Vitrail.Collection;

/// <summary>What a pack sells: its pieces, and the whole set while the hero owns none of them.</summary>
public sealed class CostumeProductsView : View
{
    private const int MaxProducts = 3;

    [Child]
    private readonly SceneObject table;

    [Child]
    private readonly SceneObject setOffer;

    [Child]
    private readonly SceneObject eventNotifyContainer;

    [Child]
    private readonly ButtonWithPrice2 btnSet;

    [Child]
    private readonly Button btnEquip;

    private readonly List<CostumeProductItemView> views = [];
    private PackCostumeInfo packInfo;
    /// <summary>
    /// Null if the config has no set for the pack. The offer is then hidden together with its
    /// button, which is why the click handler can rely on a value.
    /// </summary>
    private SetCostumeInfo? setInfo;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private FirebaseRemoteConfigServices FirebaseRemoteConfigServices { get; set; }

    [Inject]
    private PurchaseSetCostumeSignal PurchaseSetCostumeSignal { get; set; }

    [Inject]
    private ShowInventoryPopupSignal ShowInventoryPopupSignal { get; set; }

    public void Show(PackCostumeInfo pack)
    {
        var config = ConfigManager.GetConfig<CostumeConfig>();
        (packInfo, setInfo) = (pack, config.GetSet(pack.SetId));
        var isForSale = FirebaseRemoteConfigServices.EnableCostumeFromRemoteConfig(pack.RemoteId);
        var owned = CostumeUtils.CountOwned(pack, Hero, ConfigManager);
        // Ids for which the config returns null are dropped before Take, so they don't use up one
        // of the three places.
        var products = pack.Ids.Select(config.GetCostume).OfType<CostumeInfo>().Take(MaxProducts);
        views.Fill(table, AssetPaths.COSTUME_PRODUCT_VIEW, products, (view, product) => view.Show(pack, product, isForSale));
        btnEquip.Owner.Active = owned > 0;
        // With the sale closed, a pack of three shows the notice at two owned, but not at three,
        // when nothing is left to get.
        eventNotifyContainer.Active = !isForSale && owned < pack.Ids.Count;
        // Owning a single piece withdraws the offer. A pack of one costume doesn't get it either,
        // as that costume has its own buy button.
        setOffer.Active = isForSale && setInfo != null && owned == 0 && pack.Ids.Count > 1;
        // Without a set there is no price to fill in, and the offer is already hidden.
        if (setInfo == null)
            return;
        ShopUtils.GetPriceLocalize(Purchaser, setInfo.Sku, setInfo.Price, setInfo.Discount, out var price, out var formerPrice);
        btnSet.ShowLocalizedPriceWithFakePrice(price, showFakePrice: true, formerPrice, sale: "");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnSet.Button.Clicked += () => PurchaseSetCostumeSignal.Dispatch(setInfo!, packInfo);
        btnEquip.Clicked += () => ShowInventoryPopupSignal.Dispatch(new(InventoryTab.Costume));
    }
}
