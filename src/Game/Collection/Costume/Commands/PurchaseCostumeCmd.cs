/*
 * Buys a single costume through the inherited Purchase, with the product's own ID as the only
 * piece.
 */
namespace Vitrail.Collection;

public sealed class PurchaseCostumeSignal : Signal<CostumeInfo>;

public sealed class PurchaseCostumeCmd : AbsPurchaseCostumeCmd
{
    [Inject]
    private CostumeInfo CostumeInfo { get; set; }

    public override void Execute() => Purchase(CostumeInfo, [CostumeInfo.ID]);
}
