/*
 * Turns the items of a bought pack into rewards and dispatches them in one batch, then saves.
 * ToReward picks the reward class for each item, and an item it can't convert is logged and left
 * out.
 */
namespace Vitrail.Economy;

public sealed class OnBuyPackItemSuccessSignal : Signal<PackItemProductInfo>;

/// <summary>Grants what a pack holds. A pack with heroes grants only those.</summary>
public sealed class OnBuyPackItemSuccessCmd : Command
{
    [Inject]
    private PackItemProductInfo Pack { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        var items = ConfigManager.GetConfig<ShopResourceConfig>().GetListItemInPack(Pack.Id);
        // A single id from 2 to 5 makes it a hero pack: ids 1 and 3 do, ids 1 and 6 don't.
        var isHeroPack = Pack.PackItem.Any(id => id is >= 2 and <= 5);
        // The filter comes before ToReward, so items dropped from a hero pack log no error. The
        // query is lazy and runs once, when the spread below reads it.
        var rewards = items.Where(item => !isHeroPack || item.ItemType == ItemType.Character).Select(ToReward).OfType<AbsRewardLogic>();
        AddRewardFromItemInfoSignal.Dispatch(new([.. rewards], () => { }, showPopup: true, AddReason.BuyPackItem));
        SaveAndLoadController.SaveFrame();
        if (isHeroPack)
            Scenes.FindFirst<CharacterSelectionInfoContainer>()?.ForceShowButton();
    }

    private static AbsRewardLogic? ToReward(BaseItemProduct item)
    {
        // The first case tests the class and the others ItemType, so an EquipmentItemProduct
        // becomes equipment whatever its ItemType says.
        AbsRewardLogic? reward = item switch
        {
            EquipmentItemProduct piece => new EquipmentRewardLogic(piece.getEquipmentConfigId),
            { ItemType: ItemType.Blood } => new BloodRewardLogic(item.Value),
            { ItemType: ItemType.Soul } => new SoulRewardLogic(item.Value),
            { ItemType: ItemType.Character } => new CharacterRewardLogic(item.IdConfig.ToCharacter()),
            _ => null,
        };
        if (reward == null)
            Log.Error($"Not found type: {item.ItemType}");
        return reward;
    }
}
