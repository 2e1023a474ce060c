/*
 * Draws one chest of the sale: the purchases it needs, its rewards and its state. Show sets all of
 * it from the chest's data. IsClaimable and MainControl then read the state back from the claim
 * button, so call them only after Show.
 */
namespace Vitrail.Events;

public sealed class SaleOffChestItemView : View
{
    [Child]
    private readonly Label lbPurchaseValue;

    [Child]
    private readonly Button btnClaim;

    [Child]
    private readonly SceneObject claimedObj;

    [Child]
    private readonly SceneObject lockedObj;

    [Child]
    private readonly List<ItemView> listItemView;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ClaimSaleOffChestSignal ClaimSaleOffChestSignal { get; set; }

    public bool IsClaimable => btnClaim.Owner.Active;

    /// <summary>"Claim" or, while the chest is closed, what it holds.</summary>
    public SceneObject MainControl => IsClaimable ? btnClaim.Owner : listItemView[0].Owner;

    public void Show(SaleOffChestData chest)
    {
        lbPurchaseValue.Text = $"{LocalizationText.GetString("SALE_PURCHASES")}: {chest.totalSaleOffBonusRequire}";
        listItemView.ShowRewards(
            RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, chest.items),
            Hero.CharacterId(),
            ConfigManager
        );
        // Exactly one of the three is active. A claimed chest shows the check whatever isClaimable
        // says; an unclaimed one shows the button or the lock.
        claimedObj.Active = chest.isClaimed;
        lockedObj.Active = chest is { isClaimable: false, isClaimed: false };
        btnClaim.Owner.Active = chest is { isClaimable: true, isClaimed: false };
        // LastSelectedEventId is read when the button is pressed, not when the chest is drawn.
        btnClaim.Clicked.Set(() => ClaimSaleOffChestSignal.Dispatch(new(RecurringEventUtils.LastSelectedEventId, chest)));
    }
}
