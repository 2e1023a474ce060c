/*
 * Sells one stack of stamina keys per dispatch of `BuyStaminaKeySignal`, for `Soul` or for a
 * watched video. `Execute` checks the limit and picks the way to pay; both ways end in `Success`,
 * which counts the purchase, grants the keys and reports them. The number of earlier purchases
 * comes with the signal and is not read from the hero here, so the sender must pass the count that
 * belongs to the chosen currency.
 */
namespace Vitrail.Player;

/// <summary>Buys the next stack of stamina keys.</summary>
public sealed class BuyStaminaKeySignal : Signal<StaminaKeyParam>;

/// <summary>A stack was bought.</summary>
public sealed class OnBuyStaminaKeySuccessSignal : Signal;

/// <param name="numPurchase">How many were bought this way today.</param>
/// <param name="currency">Sapphires or a video.</param>
public sealed record StaminaKeyParam(int numPurchase, ResourcesType currency);

public sealed class BuyStaminaKeyCmd : Command
{
    [Inject]
    private StaminaKeyParam Param { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private WatchVideoSignal WatchVideoSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnBuyStaminaKeySuccessSignal OnBuyStaminaKeySuccessSignal { get; set; }

    private StaminaShopConfig Shop => ConfigManager.GetConfig<StaminaShopConfig>();

    public override void Execute()
    {
        // With a maximum of 3, counts 0 to 2 pass and 3 ends here without any signal.
        if (Param.numPurchase >= Shop.GetMaxBuy)
            return;
        if (Param.currency == ResourcesType.Ads)
            WatchVideo();
        else if (Param.currency == ResourcesType.Soul)
            Pay();
    }

    private void Pay()
    {
        var max = StaminaUtils.GetMaxStamina(Hero, ConfigManager);
        var (price, keys) = (Shop.GetBuyStaminaPriceAtNum(Param.numPurchase, max), Shop.GetBuyStaminaValueAtNum(Param.numPurchase, max));
        // Nothing is counted or granted at this point: `Success` is only handed over as the
        // callback of the payment, with the number of keys already fixed.
        CheckAndConsumeResourcesSignal.Dispatch(
            new(ResourcesType.Soul, price, ConsumeReason.BuyStaminaKey, () => Success(keys, forAds: false))
        );
    }

    private void WatchVideo() => WatchVideoSignal.Dispatch(new(AdRewardReason.FreeStaminaKey, OnVideoWatched));

    private void OnVideoWatched()
    {
        Success(Shop.GetStaminaShopConfigAtNum(Param.numPurchase).AdStaminaValue, forAds: true);
        Log.Info("Watch ads and get stamina key!");
    }

    private void Success(int keys, bool forAds)
    {
        SoundManager.instance.PlaySfx(Sfx.BuyItemShopSuccess);
        Hero.staminaData.AddNumPurchased(forAds);
        AddRewardFromItemInfoSignal.Dispatch(new(new StaminaKeyRewardLogic(keys), () => { }, true, AddReason.BuyStaminaShop));
        // Comes after the count was raised, because the open popup answers by reading the hero's
        // counts again; sent earlier, it would show the old price and number left.
        OnBuyStaminaKeySuccessSignal.Dispatch();
        Metrics.Resource.SendStaminaIn(Hero, ConfigManager, $"{Param.currency}", keys);
    }
}
