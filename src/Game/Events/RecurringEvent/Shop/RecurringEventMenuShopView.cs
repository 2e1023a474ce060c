/*
 * Holds the item list and the bundle list of a combined tab and shows one at a time. OnShow sets
 * which toggles are visible and which list opens first. After that, the bundle toggle's Changed
 * event calls Open.
 */
namespace Vitrail.Events;

/// <summary>For an event that shows its token shop and its bundles in one tab: switches between the two lists.</summary>
public sealed class RecurringEventMenuShopView : Component
{
    [Child]
    private readonly Toggle tabItemButton;

    [Child]
    private readonly Toggle tabBundleButton;

    [Child]
    private readonly SceneObject tabItemContainer;

    [Child]
    private readonly SceneObject tabBundleContainer;

    public static SceneObject Build(string name, SceneObject items, SceneObject bundles) =>
        Kit.Column(
                name,
                Kit.TabBar("tabs", Kit.Tab("tabItemButton", "SHOP"), Kit.Tab("tabBundleButton", "BUNDLE")),
                Kit.Column("tabItemContainer", items).Grow(),
                Kit.Column("tabBundleContainer", bundles).Grow().Hidden()
            )
            .With(new RecurringEventMenuShopView());

    public void OnShow(bool showShopItem, bool showShopBundle)
    {
        (tabItemButton.Owner.Active, tabBundleButton.Owner.Active) = (showShopItem, showShopBundle);
        // Without shop items the bundles open whatever the open context says; with them, only the
        // SHOP_BUNDLE context does so.
        Open(isBundle: !showShopItem || RecurringEventUtils.shopOpenContext == SHOP_OPEN_TYPE.SHOP_BUNDLE);
    }

    /// <summary>
    /// The bundle toggle's new state is exactly the isBundle argument, so Open can be the handler
    /// itself.
    /// </summary>
    protected override void OnCreated() => tabBundleButton.Changed += Open;

    private void Open(bool isBundle)
    {
        // Both toggles get opposite states, so they agree with the one visible container.
        tabItemButton.Start(!isBundle);
        tabBundleButton.Start(isBundle);
        (tabItemContainer.Active, tabBundleContainer.Active) = (!isBundle, isBundle);
    }
}
