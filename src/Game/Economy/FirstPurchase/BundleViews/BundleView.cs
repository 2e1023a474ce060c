/*
 * Displays one bundle at a time and starts its purchase. Show stores the bundle, then fills the
 * texts, picture, rewards and price, and reports the view for analytics. The helpers and the buy
 * button all read the stored bundle, so the view can be reused for another one by calling Show
 * again. The effects on the reward slots are created once in OnCreated and afterwards only
 * switched on or off.
 */
namespace Vitrail.Economy;

/// <summary>One bundle: its picture, its contents and the button that buys it.</summary>
public sealed class BundleView : View
{
    /// <summary>
    /// MAX_ITEM is also the number of slots the template builds; rewards beyond it are not shown.
    /// </summary>
    public const int MAX_ITEM = 10,
        MAX_COLUMN = 4;

    private const int EffectDepth = 1;

    [Child]
    private readonly TextureWidget background;

    [Child]
    private readonly TextureWidget chest;

    [Child]
    private readonly SceneObject vfxList;

    [Child]
    private readonly SceneObject obTag;

    [Child]
    private readonly Label lbExtra;

    [Child]
    private readonly Label lbDesc;

    [Child]
    private readonly List<ItemView> rewards;

    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    [Child]
    private readonly SceneObject lb_note;

    [Child("rewards")]
    private readonly GridFlow table;

    /// <summary>
    /// One entry per reward slot, in the same order; an entry may be null.
    /// </summary>
    private List<SceneObject?> vfx = [];
    private BundleProductInfo bundle;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private BuyFirstPurchaseSignal BuyFirstPurchaseSignal { get; set; }

    /// <param name="trigger">What opened the popup, for analytics.</param>
    public void Show(BundleProductInfo shown, Label title, string trigger)
    {
        // Set first, because ShowArt, ShowItemList and ShowPrice read the field.
        bundle = shown;
        var category = PackUtils.GroupOf(bundle, ConfigManager).PackCategory;
        // Special bundles have a localized name of their own and no chest; others are titled by
        // their product name without the amount.
        var isSpecial = category is PackCategory.Started or PackCategory.Offer;
        title.Text = isSpecial ? LocalizationText.GetString(bundle.LocalizationNamePack) : ShopUtils.NameWithoutAmount(bundle);
        lbDesc.Text = LocalizationText.GetString(bundle.LocalizationDescPack);
        lbExtra.Text = $"+{bundle.ExtraValue}%";
        // An offer decides by its own flag, even if its extra value is 0. Other bundles show the
        // tag only for a value above 0.
        obTag.Active = category == PackCategory.Offer ? bundle.ExtraTag : bundle.ExtraValue > 0;
        ShowArt(withChest: !isSpecial);
        ShowItemList();
        ShowPrice();
        Metrics.ShopAndIap.SendIAPPackView(Hero, ConfigManager, bundle.Sku, $"{category}", trigger);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Done once per slot, so that showing another bundle doesn't pile up effects.
        vfx = rewards.ConvertAll(item => EffectType.StarterPackItem.Instantiate(item.Owner, EffectDepth, updateRenderqueue: true));
        // Reads the field on the click, so it buys the bundle shown then and not the one shown
        // first.
        btnBuy.Button.Clicked += () => BuyFirstPurchaseSignal.Dispatch(bundle);
    }

    private void ShowArt(bool withChest)
    {
        background.Show($"UI/Pack/{bundle.BgSprite}");
        // Without a chest its texture is left as it was, since the node is inactive.
        chest.Owner.Active = withChest;
        if (withChest)
            chest.Show($"UI/Pack/{bundle.IconName}");
        // VFXId counts from 1 and the children from 0, so 2 lights the second group; 0 lights
        // none.
        foreach (var (index, effect) in vfxList.Children.Index())
            effect.Active = index == bundle.VFXId - 1;
    }

    private void ShowItemList()
    {
        var contents = BundleContents.Find(bundle, Hero, ConfigManager).Take(MAX_ITEM).ToList();
        // Up to four rewards keep four columns. More are split over two rows, the upper one taking
        // the odd reward: 5 give three columns, 7 give four and 10 give five.
        table.Columns = contents.Count > MAX_COLUMN ? (contents.Count + 1) / 2 : MAX_COLUMN;
        rewards.ShowRewards(contents.ConvertAll(item => item.Reward), Hero, ConfigManager);
        // Slots and contents pair up by position. Zip ends with the shorter list, so effects of
        // slots past the last reward are not touched.
        foreach (var (effect, item) in vfx.Zip(contents))
            effect?.Active = item.Shines;
    }

    private void ShowPrice()
    {
        // The note that nothing is charged matters only where the price is in money.
        lb_note.Active = bundle.ShopType == ShopItemType.Money;
        // Each currency has its own look on the button; a type not listed leaves the button as it
        // was.
        switch (bundle.ShopType)
        {
            case ShopItemType.Free:
                btnBuy.ShowFree();
                break;
            case ShopItemType.Ad:
                btnBuy.ShowAdPrice(Hero);
                break;
            case ShopItemType.Soul:
                // The cast drops any fraction, as it does for Blood below.
                btnBuy.ShowSoulPrice((int)bundle.Price);
                break;
            case ShopItemType.Blood:
                btnBuy.ShowBloodPrice((int)bundle.Price);
                break;
            case ShopItemType.Money:
                // Only money prices are localized, by way of the Purchaser and the product's Sku.
                // The former price is shown just when FakeSale is above 0.
                ShopUtils.GetPriceLocalize(Purchaser, bundle.Sku, bundle.Price, bundle.FakeSale, out var price, out var formerPrice);
                btnBuy.ShowLocalizedPriceWithFakePrice(price, bundle.FakeSale > 0, formerPrice, "");
                break;
        }
    }
}
