/*
 * Shows one deal with either its buy button or the bought mark. Show keeps the deal and switches
 * those two at once, but leaves the texts and rewards to ShowGoods, which needs the injected Hero
 * and ConfigManager and so waits for registration.
 */
namespace Vitrail.Events;

/// <summary>A bundle that can be bought once.</summary>
public sealed class Event7DayDealView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbSale;

    [Child]
    private readonly Label lbExp;

    [Child]
    private readonly List<ItemView> itemViews;

    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    [Child]
    private readonly SceneObject hasBuyOb;

    private Event7DayConfig.EventDailyDeal deal;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private BuyEvent7DayHotDealSignal BuyEvent7DayHotDealSignal { get; set; }

    public void Show(Event7DayConfig.EventDailyDeal shown, bool isBought)
    {
        deal = shown;
        (btnBuy.Owner.Active, hasBuyOb.Active) = (!isBought, isBought);
        this.WaitUntilFinshRegister(ShowGoods);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Subscribed once, but reads the field at the click, so a view that was filled again buys
        // the deal it shows now.
        btnBuy.Button.Clicked += () => BuyEvent7DayHotDealSignal.Dispatch(deal);
    }

    private void ShowGoods()
    {
        lbName.Text = LocalizationText.GetString(deal.Name);
        // A HotDeal of 30 reads "-30 %".
        lbSale.Text = $"-{deal.HotDeal} %";
        lbExp.Text = $"+{deal.ExpBonus}";
        btnBuy.ShowPrice(ResourcesType.Soul, deal.SoulPrice);
        itemViews.ShowRewards(Event7DayUtils.Rewards(deal.BundleId, ConfigManager), Hero, ConfigManager);
    }
}
