/*
 * Shows one offer of the arena shop and starts its purchase. ShowRemoteItem fills the view and
 * keeps the offer, its goods and a callback, so it has to run before the button is used. A click
 * sends the offer to NewArenaPurchaseInShopCmd together with Grant, which that command calls once
 * the coins are paid.
 */
namespace Vitrail.Modes;

public sealed class ArenaShopItemView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbLimit;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    [Child]
    private readonly SceneObject obSoldOut;

    private ShowArenaPopupCmd.ArenaShopItem itemRemote;
    private AbsRewardLogic rewardLogic;
    private Action onBought;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private NewArenaPurchaseInShopSignal NewArenaPurchaseInShopSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public void ShowRemoteItem(ShowArenaPopupCmd.ArenaShopItem offer, Action bought)
    {
        // The goods must be found: a null here would fail at NameText below.
        var reward = NewArenaUtils.FindGoods(offer, Hero, ConfigManager)!;
        (itemRemote, rewardLogic, onBought) = (offer, reward, bought);
        lbName.Text = reward.NameText(Hero.CharacterId(), ConfigManager);
        // Bought so far over the limit: two bought of five reads 2/5.
        lbLimit.Text = $"{Hero.newArenaData.GetPurchaseTime(offer.itemId)}/{offer.quantity}";
        itemView.ShowWithTooltip(reward, Hero, ConfigManager);
        btnBuy.ShowArenaCoin(offer.cost);
        obSoldOut.Active = NewArenaUtils.IsSoldOut(offer, Hero, ConfigManager);
        btnBuy.Owner.Active = !obSoldOut.Active;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Hooked up once, but itemRemote is read at the click, so a refilled view sells its latest
        // offer.
        btnBuy.Button.Clicked += () => NewArenaPurchaseInShopSignal.Dispatch(itemRemote, Grant);
    }

    /// <summary>
    /// The purchase is already logged when this runs, so onBought can read the new count.
    /// </summary>
    private void Grant()
    {
        AddRewardFromItemInfoSignal.Dispatch(new(rewardLogic, () => { }, showPopup: true, AddReason.BuyShopArena));
        onBought();
    }
}
