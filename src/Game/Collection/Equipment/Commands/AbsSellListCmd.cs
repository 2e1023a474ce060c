namespace Vitrail.Collection;

/// <summary>Sells a list of pieces: all of them, or none if one is gone.</summary>
public abstract class AbsSellListCmd : AbsEquipmentCmd
{
    [Inject]
    private List<EquipmentCollectData> Selection { get; set; }

    [Inject]
    private SellEquipmentSignal SellEquipmentSignal { get; set; }

    public sealed override void Execute()
    {
        // A copy, because screens clear their selection when notified of a sale.
        List<EquipmentCollectData> pieces = [.. Selection.Distinct()];
        if (CheckOwned(pieces))
            Process(pieces);
    }

    protected abstract void Process(List<EquipmentCollectData> pieces);

    protected void Sell(EquipmentCollectData piece, bool updateUi) => SellEquipmentSignal.Dispatch(new(piece, updateUi, ShowReward: false));
}
