/*
 * Fills the shop page of one tier. Show turns the tab into a tier, writes the headings and calls
 * ShowPasses, which paints both offers and the rows of levels. The two buttons dispatch a purchase
 * with ShowPasses as its callback, so prices, badges and rewards are refreshed without another
 * Show. All of them depend on the field tier, which Show sets before anything else.
 */
namespace Vitrail.Economy;

/// <summary>One tier of the level pass inside the shop: its two passes, and their rewards level by level.</summary>
public sealed class PassShopLayoutController : View
{
    private readonly List<PassShopItemView> rows = [];

    [Child]
    private readonly Label lbLevel;

    [Child]
    private readonly Label lbTitle;

    [Child]
    private readonly Label lbRewardDes;

    [Child]
    private readonly HeroFigureView heroFigure;

    [Child]
    private readonly ButtonWithPrice2 btnNormal;

    [Child]
    private readonly ButtonWithPrice2 btnPremium;

    [Child]
    private readonly SceneObject boughtNormal;

    [Child]
    private readonly SceneObject boughtPremium;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject table;

    private int tier;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private PurchaseLevelPassSignal PurchaseLevelPassSignal { get; set; }

    public void Show(ShopTabType tab)
    {
        // Tiers count from LevelPass1: that tab gives 0, and the tab one value above it gives 1.
        tier = tab - ShopTabType.LevelPass1;
        heroFigure.Show();
        // Capped at the tier's last level: a hero of level 45 reads 30 in the first tier and 45 in
        // the second.
        lbLevel.Text = $"{Math.Min((int)Hero.level, LevelPassUtils.LastLevel(tier))}";
        lbTitle.Text = LevelPassUtils.Title(tier);
        lbRewardDes.Text = string.Format(LocalizationText.GetString("LEVEL_PASS_DES2"), LevelPassUtils.TotalQuantity(tier, ConfigManager));
        ShowPasses();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Bound once, while the lambda reads tier at the click, so the purchase follows the tab
        // shown at that moment.
        btnNormal.Button.Clicked += () => PurchaseLevelPassSignal.Dispatch(new(tier, IsNormalPass: true, ShowPasses));
        btnPremium.Button.Clicked += () => PurchaseLevelPassSignal.Dispatch(new(tier, IsNormalPass: false, ShowPasses));
    }

    /// <summary>Also called by the store's window, which may outlive the shop.</summary>
    private void ShowPasses()
    {
        if (!IsAlive)
            return;
        ShowPrice(btnNormal, boughtNormal, isNormal: true);
        ShowPrice(btnPremium, boughtPremium, isNormal: false);
        var levels = LevelPassUtils.Levels(tier, ConfigManager);
        rows.Fill(table, AssetPaths.PASS_SHOP_ITEM_VIEW, levels, (row, level) => row.Show(level));

        // Reset comes first, so that the list starts from the beginning when no reward is waiting.
        scrollView.ResetPosition();
        // IsActive keeps rows that are not on display out of the search.
        if (rows.Find(row => row.IsActive && row.CanClaim) is { } waiting)
            scrollView.ScrollIntoView(waiting.Owner);
    }

    private void ShowPrice(ButtonWithPrice2 button, SceneObject bought, bool isNormal)
    {
        var price = ConfigManager.GetConfig<GrowthPassConfig>().GetPrice(tier, isNormal);
        // The badge and the button exclude each other: a bought pass shows the badge, an unbought
        // one its price.
        bought.Active = Hero.levelPass.HasPurchase(tier, isNormal);
        button.Owner.Active = !bought.Active;
        button.ShowLocalizedPrice(Purchaser.GetPriceText(price.Sku, price.price));
    }
}
