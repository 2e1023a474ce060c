/*
 * Turns a paid bundle into rewards. BuyFirstPurchaseCmd dispatches the signal once payment has
 * succeeded; the command then works out the rewards, records the purchase, hides the popup, hands
 * the rewards on, saves and announces the success. The order matters, because both the rewards and
 * the stamina marks depend on whether the purchase is already counted.
 */
namespace Vitrail.Economy;

/// <summary>Grants a bundle that was paid for.</summary>
public sealed class BuyFirstBundleSuccessSignal : Signal<BundleProductInfo>;

public sealed class OnBuyFirstBundleSuccessSignal : Signal;

public sealed class BuyFirstBundleSuccessCmd : Command
{
    [Inject]
    private BundleProductInfo Bundle { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private PopupManager PopupManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnBuyFirstBundleSuccessSignal OnBuyFirstBundleSuccessSignal { get; set; }

    public override void Execute()
    {
        // Before the purchase is recorded, which ends the doubling.
        var rewards = FindRewards();
        Hero.firstBundleData.AddLogBuyFirstBundle(Bundle.Id);
        // Has to follow the log entry above, since it evaluates the offer against the new purchase
        // count.
        PackUtils.TriggerStaminaWhenBuyPack(Bundle, Hero, ConfigManager);
        ShopUtils.SaveHistoryClaimItemInShop(Bundle, Hero);

        // Takes the close action away from the popup, so that it runs from the reward's callback
        // and not when the popup hides. Without an open popup it is null and the callback does
        // nothing.
        var onClose = PopupManager.GetPopupShow<FirstPurchasePopup>()?.HideAfterPurchase();
        AddRewardFromItemInfoSignal.Dispatch(new(rewards, () => onClose?.Invoke(), showPopup: true, AddReason.BuyFirstPurchase));
        SaveAndLoadController.SaveFrame();
        OnBuyFirstBundleSuccessSignal.Dispatch();
    }

    private List<AbsRewardLogic> FindRewards()
    {
        var bonus = PackUtils.GroupOf(Bundle, ConfigManager).PackCategory == PackCategory.Soul ? Bundle.Sale : 0;
        var rewards = BundleContents.Find(Bundle, Hero, ConfigManager, bonus).ConvertAll(item => item.Reward);
        // Adding a reward's own quantity to itself doubles it: 50 becomes 100.
        if (BundleContents.IsDoubled(Bundle, Hero, ConfigManager))
            rewards.ForEach(reward => reward.IncreaseQuantity(reward.Quantity()));
        return rewards;
    }
}
