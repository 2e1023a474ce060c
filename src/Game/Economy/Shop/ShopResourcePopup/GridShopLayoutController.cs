/*
 * Fills the shop's grid with the offers of one tab and sets the banner above it. Show walks the
 * offers in listing order, takes a pooled view for each, then hides the views left over. Views are
 * never removed from the pool, only reused for offers of the same kind. The last tab shown is
 * remembered to decide whether the scroll position survives.
 */
namespace Vitrail.Economy;

/// <summary>The offers of a tab. All tabs share one pool of views, which grows as needed.</summary>
public sealed class GridShopLayoutController : View
{
    /// <summary>The key of each banner's text, and the colour of its window.</summary>
    private static readonly Dictionary<ShopTabType, (string Text, Tone Tone)> Banners = new()
    {
        [ShopTabType.Soul] = ("SOUL_DESC", Tone.Blue),
        [ShopTabType.Blood] = ("BLOOD_DESC", Tone.Red),
        [ShopTabType.Arcana] = ("CLAIM_EQUIPMENT", Tone.Amber),
        [ShopTabType.Potion] = ("SHOP_POTION_DESC", Tone.Green),
        [ShopTabType.Aeon] = ("SHOP_AEON_DESC", Tone.Amber),
        [ShopTabType.Essence] = ("SHOP_ESSENCE_DESC", Tone.Violet),
        [ShopTabType.Equipment] = ("RARE_RANDOM_EQUIPMENT_CARD_DESC", Tone.Blue),
    };

    /// <summary>
    /// Kind is kept beside the view because a view is built from its kind's template and can serve
    /// no other.
    /// </summary>
    private readonly List<(ShopItemType Kind, BaseShopItemView View)> poolItemViews = [];

    [Child]
    private readonly Label lb_about;

    [Child]
    private readonly Sprite sp_tab;

    [Child]
    private readonly SceneObject window;

    [Child]
    private readonly Label lb_tab;

    [Child]
    private readonly SceneObject lb_note;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly SceneObject grid;

    private ShopTabType? shownTab;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>
    /// Also serves as the refresh of the current tab, so it may be called repeatedly with the same
    /// one.
    /// </summary>
    public void Show(ShopTabType tab)
    {
        ShowBanner(tab);
        List<BaseShopItemView> taken = [];
        // Offers whose bundle yields no rewards are skipped and leave no gap in the grid.
        foreach (var offer in ShopUtils.GetShownOffers(tab, Hero, ConfigManager))
            if (ShopUtils.GetRewards(offer.Bundle, Hero, ConfigManager) is { Count: > 0 } rewards)
                Take(offer.ShopItemType, taken).Show(offer, rewards);
        // Views used by the previous tab stay active until this pass turns them off.
        foreach (var (_, view) in poolItemViews)
            view.Owner.Active = taken.Contains(view);
        lb_note.Active = taken.Exists(view => view is MoneyShopItemView);

        // A refresh keeps the player's place, clamped because the list may have become shorter;
        // another tab starts from the top.
        if (tab == shownTab)
            scrollView.ClampToBounds();
        else
            scrollView.ResetPosition();
        shownTab = tab;
    }

    /// <summary>Gifts stand first.</summary>
    public void FocusFirst()
    {
        // If nothing matches, Find returns a default tuple whose View is null, and the focus stays
        // where it is.
        if (poolItemViews.Find(pooled => pooled.View.Owner is { Active: true, SiblingIndex: 0 }).View is { } first)
            Focus.Enter(first.BuyButton);
    }

    /// <summary>
    /// With null stored, the next Show matches no tab and scrolls to the top, even for the tab
    /// shown last.
    /// </summary>
    protected override void OnDeactivated() => shownTab = null;

    private void ShowBanner(ShopTabType tab)
    {
        lb_tab.Text = tab.ToLocalize();
        // Throws for a tab without an entry in Banners. Currency and Pack have none, because
        // SelectTab replaces them with a sub tab.
        lb_about.Text = LocalizationText.GetString(Banners[tab].Text);
        sp_tab.Show(Kit.IconAtlas, tab.Icon());
        sp_tab.Accent = Look.Bright(Banners[tab].Tone);
        Kit.TintRose(window, Look.Bright(Banners[tab].Tone));
    }

    /// <summary>Puts a free view of the kind behind those that are taken.</summary>
    private BaseShopItemView Take(ShopItemType kind, List<BaseShopItemView> taken)
    {
        // With pool [Soul a, Money b] and offers Money, Soul, Soul, b and a are reused at places 0
        // and 1, and a new Soul view is built for place 2.
        var view = poolItemViews.Find(pooled => pooled.Kind == kind && !taken.Contains(pooled.View)).View;
        if (view == null)
        {
            view = TemplateUtils.InstantiateTemplate(grid, ShopItemViewTemplate.PathOf(kind))!.Get<BaseShopItemView>()!;
            view.Owner.SetLayerOfAll(grid.Layer);
            poolItemViews.Add((kind, view));
        }
        // The count before adding is the next free place, which keeps the grid in the order of the
        // offers.
        view.Owner.SiblingIndex = taken.Count;
        taken.Add(view);
        return view;
    }
}
