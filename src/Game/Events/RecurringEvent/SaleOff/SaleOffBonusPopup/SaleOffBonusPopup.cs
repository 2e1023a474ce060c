/*
 * Shows how far the player's purchases have come in the sale and the chests they open. OnShowPopup
 * fills the label, the bar and the chest views from the popup's parameter. After a claim,
 * OnSuccessClaimChest redraws the chests alone from the server's reply, so the progress keeps the
 * values the popup was opened with.
 */
namespace Vitrail.Events;

/// <summary>The chests of the sale, in the order in which purchases open them.</summary>
public sealed class SaleOffBonusPopup : AbsPopup<ShowSaleOffBonusPopupParameter>
{
    [Child("btn_close")]
    private readonly Button btnClose;

    [Child]
    private readonly SceneObject chestContainer;

    [Child]
    private readonly Label lb_currentChestProgress;

    [Child]
    private readonly ProgressBar spProgress;

    private readonly List<SaleOffChestItemView> itemViews = [];

    protected override bool EnableBack => true;

    public void OnSuccessClaimChest(ClaimSaleOffChestResponseData reply) => ShowChests(reply.saleOffChests);

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btnClose);
    }

    protected override void OnShowPopup(ShowSaleOffBonusPopupParameter parameter)
    {
        lb_currentChestProgress.Text = $"{parameter.totalSaleOffBonus}/{parameter.maxSaleOffBonus}";
        // The cast keeps the fraction: 3 of 12 gives 0.25, where integer division would give 0.
        spProgress.Value = (float)parameter.totalSaleOffBonus / parameter.maxSaleOffBonus;
        ShowChests(parameter.listSaleOffChestData);
        // Needs the views that ShowChests has just filled, and at least one chest, as itemViews[0]
        // throws on an empty list.
        Focus.Enter((itemViews.Find(chest => chest.IsClaimable) ?? itemViews[0]).MainControl);
    }

    private void ShowChests(SaleOffChestData[] chests) =>
        itemViews.Fill(
            chestContainer,
            AssetPaths.SALE_OFF_BONUS_CHEST_COMMON,
            chests.OrderBy(chest => chest.totalSaleOffBonusRequire),
            (view, chest) => view.Show(chest)
        );
}
