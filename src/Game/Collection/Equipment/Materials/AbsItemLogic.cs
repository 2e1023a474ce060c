namespace Vitrail.Collection;

/// <summary>A stack of material as the storage screens show and sell it.</summary>
public abstract class AbsItemLogic(MaterialCollectData stack, CharacterId characterId)
{
    public MaterialCollectData CollectData { get; } = stack;

    public int GetQuantity() => CollectData.Quantity;

    /// <summary>For one unit.</summary>
    public int GetSellPrice(ConfigManager configManager) =>
        EquipmentUtils.GetEquipmentMaterialSellPrice(CollectData, 1, characterId, configManager);

    public void Show(ItemView view, ConfigManager configManager) => view.Show(ToReward(), characterId, configManager);

    /// <summary>The whole stack as a reward, which knows its icon, name and description.</summary>
    public abstract AbsRewardLogic ToReward();
}

public sealed class EquipmentFragmentItemLogic(EquipmentFragmentCollectData stack, CharacterId characterId)
    : AbsItemLogic(stack, characterId)
{
    public override AbsRewardLogic ToReward() => new EquipmentFragmentRewardLogic(stack.fragmentId, stack.Quantity);
}

public sealed class EquipmentEssenceItemLogic(EquipmentEssenceCollectData stack, CharacterId characterId) : AbsItemLogic(stack, characterId)
{
    public override AbsRewardLogic ToReward() => new EquipmentEssenceRewardLogic(stack.essenceId, stack.Quantity);
}
