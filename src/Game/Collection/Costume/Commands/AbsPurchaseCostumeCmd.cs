/*
 * Runs a costume purchase from the check to the reward. Purchase resolves the visual ids first and
 * hands the store a callback, and Grant then gives out the costumes resolved at that time.
 */
namespace Vitrail.Collection;

/// <summary>Buys a product of the store that grants costumes.</summary>
public abstract class AbsPurchaseCostumeCmd : Command
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private PurchaseIAPSignal PurchaseIAPSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private OnPurchaseCostumeSuccessSignal OnPurchaseCostumeSuccessSignal { get; set; }

    /// <summary>Nothing is charged unless every costume can be granted.</summary>
    protected void Purchase(CostumeProductInfo product, List<int> visualIds)
    {
        // Ids that yield null are dropped by OfType, which makes the list shorter than its input.
        // With three ids and one unknown, 2 < 3 stops the purchase before the store is asked.
        var costumes = visualIds
            .Select(id => CostumeUtils.GenerateCostumeConfigId(id, Hero, ConfigManager))
            .OfType<CostumeConfigId>()
            .ToList();
        if (costumes.Count < visualIds.Count)
            Log.Error($"{product.Sku} lists a costume that does not exist");
        else
            PurchaseIAPSignal.Dispatch(new(product.Sku, product.Price, () => Grant(costumes)));
    }

    private void Grant(List<CostumeConfigId> costumes)
    {
        List<AbsRewardLogic> rewards = [.. costumes.Select(costume => new CostumeRewardLogic(costume, ConfigManager))];
        // The success signal is handed over as a callback and not dispatched here.
        AddRewardFromItemInfoSignal.Dispatch(new(rewards, OnPurchaseCostumeSuccessSignal.Dispatch, showPopup: true, AddReason.Costume));
        // Reports each costume separately, so a product with three costumes sends three reports.
        foreach (var costume in costumes)
            Metrics.Costume.SendPurchaseCostume(Hero, ConfigManager, costume.visualId);
    }
}
