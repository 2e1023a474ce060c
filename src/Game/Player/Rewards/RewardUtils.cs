namespace Vitrail.Player;

/// <summary>Creates rewards from table rows, sorts lists of them and shows them.</summary>
public static partial class RewardUtils
{
    /// <summary>Null for kinds that cannot be created this way; the same holds for the next method.</summary>
    public static AbsRewardLogic? ParseRewardLogic(ItemType type, int id, int amount, ConfigManager configManager) =>
        type switch
        {
            ItemType.Equipment => configManager.GetConfig<ShopResourceConfig>().GetEquipmentItemProduct(id) is { } product
                ? new EquipmentRewardLogic(product.getEquipmentConfigId)
                : null,
            ItemType.RandomEquipment or ItemType.Obscure => new ObscureRewardLogic(id, amount),
            ItemType.EquipmentEssence => new EquipmentEssenceRewardLogic(new((EquipmentEssenceType)id, Rarity.Common), amount),
            ItemType.EquipmentCatalyst => new EquipmentCatalystRewardLogic(new((EquipmentCatalystType)id, Rarity.Common), amount),
            ItemType.WeaponFragment => new EquipmentFragmentRewardLogic(new(EquipmentType.Weapon, Rarity.Common), amount),
            ItemType.ArmorFragment => new EquipmentFragmentRewardLogic(new(EquipmentType.ChestArmor, Rarity.Common), amount),
            ItemType.AccessoryFragment => new EquipmentFragmentRewardLogic(new(EquipmentType.Amulet, Rarity.Common), amount),
            ItemType.Pet => new PetRewardLogic(new(id, Rarity.Common, amount)),
            ItemType.Character => id is >= 2 and <= 5 ? new CharacterRewardLogic(id.ToCharacter()) : null,
            ItemType.BloodTowerTicket => new BloodTowerKeyRewardLogic(amount),
            ItemType.ArenaTag => new ArenaTagRewardLogic(amount),
            _ => ParseCounted(type, amount),
        };

    /// <summary>The way of cards: a value this many times, or a number in the reward tables.</summary>
    /// <param name="preGenerate">Random materials show what they are before they are granted.</param>
    public static AbsRewardLogic? ParseToRewardInfo(
        ItemType type,
        int value,
        int quantity,
        ConfigManager configManager,
        bool preGenerate
    ) =>
        type switch
        {
            ItemType.ArenaCoin => new ArenaCoinRewardLogic(value * quantity),
            ItemType.RandomEquipment or ItemType.EquipmentEssence or ItemType.EquipmentCatalyst => new ObscureRewardLogic(value, quantity),
            ItemType.Obscure => ParseObscure(value, quantity, configManager.GetConfig<RewardConfig>(), preGenerate),
            ItemType.Potion => configManager.GetConfig<RewardConfig>().GetPotionRewardInfo(value) is { } potion
                ? new PotionRewardLogic(new(potion.PotionType, potion.PotionId), quantity)
                : null,
            _ => ParseCounted(type, value * quantity),
        };

    public static AbsRewardLogic? ParseToRewardInfo(ShopCardRewardInfo card, ConfigManager configManager) =>
        ParseToRewardInfo(card.ItemType, card.Value, card.Quantity, configManager, preGenerate: true);

    /// <summary>Events also give costumes and event-specific items.</summary>
    public static AbsRewardLogic? ParseRewardLogicRecurringEvent(
        ItemType type,
        int id,
        int amount,
        ConfigManager configManager,
        MainCharacterData hero,
        string eventId,
        string iconName
    ) =>
        type switch
        {
            ItemType.Costume => configManager.GetConfig<CostumeConfig>().GetVisual(id) is { } costume
                ? new CostumeRewardLogic(new(costume.GetCostumeType(hero.CharacterId()), costume.ID))
                : null,
            ItemType.RecurringEventToken => new RecurringTokenEventRewardLogic(amount, eventId, iconName),
            ItemType.RecurringSpinTicket => new RecurringSpinTicketRewardLogic(amount, eventId, iconName),
            ItemType.RecurringChallengePoint => new RecurringChallengePointRewardLogic(amount, eventId, iconName),
            _ => ParseRewardLogic(type, id, amount, configManager),
        };

    private static AbsRewardLogic? ParseCounted(ItemType type, int amount) =>
        type switch
        {
            ItemType.Blood => new BloodRewardLogic(amount),
            ItemType.Soul => new SoulRewardLogic(amount),
            ItemType.Exp => new ExpRewardLogic(amount),
            ItemType.BossEntryKey => new BossEntryKeyRewardLogic(amount),
            ItemType.Nectar => new NectarRewardLogic(amount),
            ItemType.VantleTicket => new VantleTicketRewardLogic(amount),
            ItemType.GoldenCard => new GoldenCardRewardLogic(amount),
            ItemType.StaminaKey => new StaminaKeyRewardLogic(amount),
            ItemType.Oculus => new AeonOculusRewardLogic(amount),
            ItemType.WingToken => new WingTokenRewardLogic(amount),
            _ => null,
        };

    private static AbsRewardLogic ParseObscure(int id, int quantity, RewardConfig rewards, bool preGenerate)
    {
        if (rewards.GetObscureFragmentInfo(id) is { } fragment)
            return new RandomEquipmentFragmentRewardLogic(fragment, quantity, preGenerate);
        if (rewards.GetObscureEssenceInfo(id) is { RewardType: EssenceRewardType.AllNew } essence)
            return new RandomEssenceRewardLogic(essence, quantity, preGenerate);
        return new ObscureRewardLogic(id, quantity);
    }
}
