/*
 * Shows one costume of a pack with its price, and sends a purchase or a tooltip request when
 * clicked. Show stores the pack and the costume; the handlers are added once and read both at the
 * click, so the item can be filled again.
 */
namespace Vitrail.Collection;

/// <summary>One costume with its price. A click on the icon explains it.</summary>
public sealed class CostumeProductItemView : View
{
    [Child]
    private readonly ItemCell icon;

    [Child]
    private readonly SceneObject wgSoldOut;

    [Child]
    private readonly ButtonWithPrice2 btnBuy;

    private PackCostumeInfo pack;
    private CostumeInfo product;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Purchaser Purchaser { get; set; }

    [Inject]
    private PurchaseCostumeSignal PurchaseCostumeSignal { get; set; }

    [Inject]
    private ShowCostumeTooltipSignal ShowCostumeTooltipSignal { get; set; }

    /// <summary>
    /// The caller decides isForSale for the whole pack; whether the costume is already owned is
    /// checked here.
    /// </summary>
    public void Show(PackCostumeInfo packInfo, CostumeInfo costumeInfo, bool isForSale)
    {
        (pack, product) = (packInfo, costumeInfo);
        Owner.Name = $"product_{product.ID}";
        CostumeUtils.ShowCostumeIcon(icon, product.ID, Hero, ConfigManager);
        ShopUtils.GetPriceLocalize(Purchaser, product.Sku, product.Price, product.Discount, out var price, out var formerPrice);
        // A discount of 25 gives "-25%". At 0 the flag turns the former price off.
        btnBuy.ShowLocalizedPriceWithFakePrice(price, product.Discount > 0, formerPrice, $"-{product.Discount.ToReadable("0.##")}%");
        wgSoldOut.Active = CostumeUtils.HasCostumeFromBundleId(product.ID, Hero, ConfigManager);
        // Needs the owned mark set just before: an owned costume offers no purchase, even while
        // its pack is for sale.
        btnBuy.Owner.Active = isForSale && !wgSoldOut.Active;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBuy.Button.Clicked += () => PurchaseCostumeSignal.Dispatch(product);
        icon.Get<Button>()!.Clicked += () => ShowCostumeTooltipSignal.Dispatch(new(pack, product));
    }
}
