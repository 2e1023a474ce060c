namespace Vitrail.Lobby;

/// <summary>The price of an offer: a currency, money, a video or nothing. Templates get one from <c>Kit.OfferButton</c>.</summary>
public sealed class ButtonWithPrice2 : AbsPriceButton
{
    [Child]
    private readonly SceneObject widget_fake;

    [Child]
    private readonly Label lb_fakePrice;

    [Child]
    private readonly Label lb_sale;

    /// <summary>Keeps the icon.</summary>
    public void ShowPrice(int price) => Write(price.ToNumberQuantityFormat(), withIcon: true);

    /// <summary>With the icon overridden, a resource that offers are not sold for changes nothing.</summary>
    public void ShowPrice(ResourcesType type, int price, bool overrideIcon = true)
    {
        if (!overrideIcon)
        {
            ShowPrice(price);
            return;
        }
        var itemType = type switch
        {
            ResourcesType.Blood => ItemType.Blood,
            ResourcesType.Soul => ItemType.Soul,
            ResourcesType.VantleTicket => ItemType.VantleTicket,
            ResourcesType.ArenaCoin => ItemType.ArenaCoin,
            ResourcesType.TokenEvent => ItemType.RecurringEventToken,
            _ => ItemType.Undefinied,
        };
        ShowPrice(itemType, price);
    }

    /// <summary>An item that offers are not sold for changes nothing.</summary>
    public void ShowPrice(ItemType type, int price)
    {
        switch (type)
        {
            case ItemType.Blood:
                ShowBloodPrice(price);
                break;
            case ItemType.Soul:
                ShowSoulPrice(price);
                break;
            case ItemType.VantleTicket:
                ShowVantleTicket(price);
                break;
            case ItemType.ArenaCoin:
                ShowArenaCoin(price);
                break;
            case ItemType.RecurringEventToken:
                ShowEventTokenPrice(price);
                break;
        }
    }

    public void ShowSoulPrice(int price) => ShowPrice(CountedReward.Soul, price);

    public void ShowBloodPrice(int price) => ShowPrice(CountedReward.Blood, price);

    public void ShowVantleTicket(int price) => ShowPrice(CountedReward.VantleTicket, price);

    public void ShowArenaCoin(int price) => ShowPrice(CountedReward.ArenaCoin, price);

    public void ShowEventTokenPrice(int price)
    {
        SetEventTokenIcon();
        ShowPrice(price);
    }

    public void ShowFree() => Write(LocalizationText.CLAIM, withIcon: false);

    /// <summary>A video, unless the hero has bought time without breaks.</summary>
    public void ShowAdPrice(MainCharacterData hero)
    {
        if (hero.CheckHasRemainTimeRemoveAdsPack())
        {
            ShowFree();
            return;
        }
        SetIcon(AtlasNames.SHOP_ICON, IconNames.ICON_VIDEO);
        Write(LocalizationText.CLAIM, withIcon: true);
    }

    /// <param name="localizedPrice">As the store formats it.</param>
    public void ShowLocalizedPrice(string localizedPrice) => Write(localizedPrice, withIcon: false);

    /// <param name="fakePrice">The former price, which is struck out.</param>
    public void ShowLocalizedPriceWithFakePrice(string localizedPrice, bool showFakePrice, string fakePrice, string sale)
    {
        ShowLocalizedPrice(localizedPrice);
        widget_fake.Active = showFakePrice;
        (lb_fakePrice.Text, lb_sale.Text) = (fakePrice, sale);
    }

    /// <summary>Adds a price that is struck out, unless it is empty. Call it after the price is set.</summary>
    public void ShowFormerPrice(string price) => (widget_fake.Active, lb_fakePrice.Text, lb_sale.Text) = (price != "", price, "");

    private void ShowPrice(CountedReward currency, int price)
    {
        SetIcon(currency);
        ShowPrice(price);
    }

    private void Write(string text, bool withIcon)
    {
        lb_price.Text = text;
        sp_price.Owner.Active = withIcon;
        widget_fake.Active = false;
    }
}
