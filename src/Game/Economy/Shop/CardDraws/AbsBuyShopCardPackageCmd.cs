namespace Vitrail.Economy;

public sealed class BuyShopCardSuccessSignal : Signal;

/// <summary>What a bought draw and the tutorial's have in common: the cards are granted, saved and revealed.</summary>
public abstract class AbsBuyShopCardPackageCmd : Command
{
    [Inject]
    protected ShopCardPackageInfo Package { get; private set; }

    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    protected AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; private set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private ShowCardShopBoughtPopupSignal ShowCardShopBoughtPopupSignal { get; set; }

    [Inject]
    private BuyShopCardSuccessSignal BuyShopCardSuccessSignal { get; set; }

    [Inject]
    private ShowCurrentRewardAddedSignal ShowCurrentRewardAddedSignal { get; set; }

    protected void Grant(List<AbsRewardLogic> cards, AddReason reason)
    {
        AddRewardFromItemInfoSignal.Dispatch(
            new AddRewardParameter(cards, () => { }, showPopup: false, reason).ListenRewardAfterGenerate(WaitGenerate)
        );
        BuyShopCardSuccessSignal.Dispatch();
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
    }

    /// <summary>Price, counters and cards go into one save before the player sees a card.</summary>
    private void WaitGenerate(List<AbsRewardLogic> granted)
    {
        SaveAndLoadController.SaveFrame();
        ShowCardShopBoughtPopupSignal.Dispatch(new(granted, Package, () => ShowCurrentRewardAddedSignal.Dispatch()));
    }
}
