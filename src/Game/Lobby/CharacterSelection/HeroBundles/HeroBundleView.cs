/*
 * Fills a bundle offer from one pack and sends the purchase out as a signal. Show stores the pack
 * and redraws the title, banner, hero figures and price. The buy button is wired once, in
 * OnCreated, and reads the stored pack when clicked, so it buys whichever pack was shown last.
 */
namespace Vitrail.Lobby;

/// <summary>A pack of several heroes: their figures before a window, and its price.</summary>
public sealed class HeroBundleView : View
{
    [Child]
    private readonly TextureWidget background;

    [Child]
    private readonly List<HeroBundleFigureView> heroes;

    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    private PackItemProductInfo pack;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private BuyPackItemSignal BuyPackItemSignal { get; set; }

    public void Show(PackItemProductInfo shown, Label title)
    {
        pack = shown;
        title.Text = LocalizationText.GetString(pack.Name(Hero.CharacterId()));
        background.Show($"Textures/banner/{pack.Icon(Hero.CharacterId())}");
        foreach (var hero in heroes)
            hero.Show(pack);
        ShopUtils.GetPriceLocalize(Purchaser, pack.Sku(), pack.Price, pack.Discount, out var price, out var formerPrice);
        // With a Discount of 20 the badge reads "-20%" and the flag for the former price is true;
        // at 0 the flag is false.
        btnBuy.ShowLocalizedPriceWithFakePrice(price, pack.Discount > 0, formerPrice, $"-{pack.Discount}%");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBuy.Button.Clicked += () => BuyPackItemSignal.Dispatch(new(pack, EnableBuy: true));
    }
}
