namespace Vitrail.Collection;

/// <summary>Buys every costume of the pack for the price of the set.</summary>
public sealed class PurchaseSetCostumeSignal : Signal<SetCostumeInfo, PackCostumeInfo>;

public sealed class PurchaseSetCostumeCmd : AbsPurchaseCostumeCmd
{
    [Inject]
    private SetCostumeInfo SetCostumeInfo { get; set; }

    [Inject]
    private PackCostumeInfo PackCostumeInfo { get; set; }

    public override void Execute() => Purchase(SetCostumeInfo, PackCostumeInfo.Ids);
}
