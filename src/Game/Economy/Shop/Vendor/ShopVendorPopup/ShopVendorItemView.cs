/*
 * Shows one offer of the vendor in a slot and sends it to BuyShopVendorItemSignal when the button
 * is clicked. ShopVendorPopup calls Show at each update, so a slot may change its offer.
 */
namespace Vitrail.Economy;

public sealed class ShopVendorItemView : View
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    [Child]
    private readonly SceneObject soldOut;

    private ShopVendorItemData itemData;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private BuyShopVendorItemSignal BuyShopVendorItemSignal { get; set; }

    /// <summary>Null hides the slot.</summary>
    public void Show(ShopVendorItemData? item)
    {
        Owner.Active = item != null;
        if (item?.Reward() is not { } reward)
            return;
        itemData = item;
        lbName.Text = reward.NameText(Hero.CharacterId(), ConfigManager);
        // The colour moves 30% of the way to white, so a channel of 0.5 becomes 0.65; without HUD
        // text info it starts from cream.
        lbName.Color = Color.Lerp(reward.NameTextType().HudTextInfo()?.color ?? Look.Cream, Color.White, 0.3f);
        itemView.ShowWithTooltip(reward, Hero, ConfigManager);
        btnBuy.ShowPrice(item.productInfo.ResourcesType, item.productInfo.Price);
        soldOut.Active = item.soldOut;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The handler reads the field at the click, so a reused slot sends the offer it was last
        // given.
        btnBuy.Button.Clicked += () => BuyShopVendorItemSignal.Dispatch(itemData);
    }
}
