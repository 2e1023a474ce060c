/*
 * Sells a list in one go: the income is added up, the pieces are sold one by one, and a single
 * popup shows the sum.
 */
namespace Vitrail.Collection;

/// <summary>Sells the pieces and shows the Blood that they brought.</summary>
public sealed class SellAllEquipmentSignal : Signal<List<EquipmentCollectData>>;

public sealed class SellAllEquipmentCmd : AbsSellListCmd
{
    [Inject]
    private ShowRewardPopupSignal ShowRewardPopupSignal { get; set; }

    protected override void Process(List<EquipmentCollectData> pieces)
    {
        if (pieces.Count == 0)
            return;
        // Summed before the sales, because a sale removes the piece together with the sub-stats
        // that its income depends on.
        var total = pieces.Sum(piece => EquipmentUtils.GetSellIncome(piece, Hero, ConfigManager));
        // Only the last piece updates the screens, so ten sales ask for one update.
        foreach (var piece in pieces)
            Sell(piece, updateUi: piece == pieces[^1]);
        ShowRewardPopupSignal.Dispatch(new(new BloodRewardLogic(total)));
    }
}
