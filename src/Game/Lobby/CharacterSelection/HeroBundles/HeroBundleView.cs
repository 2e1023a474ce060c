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
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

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
        var saving = Saving();
        ShopUtils.GetPriceLocalize(Purchaser, pack.Sku(), pack.Price, saving, out var price, out var formerPrice);
        btnBuy.ShowLocalizedPriceWithFakePrice(price, saving > 0, formerPrice, $"-{saving}%");
    }

    /// <summary>Per cent of what the heroes that the player lacks cost one by one.</summary>
    private double Saving()
    {
        var single = ConfigManager.GetConfig<ShopResourceConfig>().GetPriceOneByOne(pack, UserData, ConfigManager);
        return double.IsFinite(single) && single > pack.Price ? Math.Round(100 * (1 - pack.Price / single)) : 0;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBuy.Button.Clicked += () => BuyPackItemSignal.Dispatch(new(pack, EnableBuy: true));
    }
}
