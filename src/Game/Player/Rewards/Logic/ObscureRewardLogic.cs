namespace Vitrail.Player;

/// <summary>
/// A reward of which only the number in the tables is known. It becomes a certain one the first time that it is looked at
/// or granted, and stays that.
/// </summary>
public sealed class ObscureRewardLogic(int id, int quantity) : AbsRewardLogic
{
    public int id = id;
    public int quantity = quantity;

    private AbsRewardLogic? ret;
    private bool hasGenerate;

    public override AbsRewardLogic? Generate(CharacterId characterId, ConfigManager configManager)
    {
        if (hasGenerate)
            return ret;
        hasGenerate = true;
        ret = Find(characterId, configManager);
        if (ret == null)
            Log.Error($"Not found obscure reward id {id}");
        return ret;
    }

    public override AbsRewardLogic? AddRewardToInventory(MainCharacterData hero, AddReason reason, InjectionBinder binder) =>
        Generate(hero.CharacterId(), binder.GetInstance<ConfigManager>())?.AddRewardToInventory(hero, reason, binder);

    public override string DescriptionNotify(CharacterId characterId, ConfigManager configManager) => "";

    public override string IconName(CharacterId characterId, ConfigManager configManager) => "";

    public override string AtlasName() => "";

    public override Rarity Rarity() => Collection.Rarity.Common;

    public override string NameText(CharacterId characterId, ConfigManager configManager) => "";

    public override int Quantity() => quantity;

    public override bool ShowQuantity() => true;

    public override RewardType GetRewardType() => Player.RewardType.Obscure;

    /// <summary>Several tables may contain an id; the first one wins.</summary>
    private AbsRewardLogic? Find(CharacterId characterId, ConfigManager configManager)
    {
        var rewards = configManager.GetConfig<RewardConfig>();
        if (rewards.GetObscureFragmentInfo(id) is { } fragment)
            return new EquipmentFragmentRewardLogic(fragment.ToEquipmentFragmentId(configManager), quantity);
        if (rewards.GetEquipmentRewardInfo(id) is { } piece)
            return new EquipmentRewardLogic(piece.ToEquipmentConfigId(configManager, characterId));
        if (rewards.GetObscureEssenceInfo(id) is { } essence)
            return new EquipmentEssenceRewardLogic(new(essence.RewardType.ToEquipmentEssenceType(), essence.Rarity), quantity);
        if (rewards.GetObscureCatalystInfo(id) is { } catalyst)
            return new EquipmentCatalystRewardLogic(new(catalyst.RewardType.ToEquipmentCatalystType(), catalyst.Rarity), quantity);
        if (rewards.GetPetRewardInfo(id) is { } pet)
            return new PetRewardLogic(pet.PetConfigId);
        if (rewards.GetPotionRewardInfo(id) is { } potion)
            return new PotionRewardLogic(new(potion.PotionType, potion.PotionId), quantity);
        if (rewards.GetPackRewardInfo(id) is { } entry)
            return
                configManager.GetConfig<ShopResourceConfig>().GetAllPackItemCantBuy(characterId).Find(pack => pack.Id == entry.PackId)
                    is { } pack
                ? new PackRewardLogic(pack)
                : null;
        return id is >= 1 and <= 5 ? new CharacterRewardLogic(id.ToCharacter()) : null;
    }
}
