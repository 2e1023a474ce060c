/*
 * Turns an item type and numbers from configuration into reward objects. ParseRewardLogic reads
 * its id by type, as an enum value, a product or a pet, whereas ParseToRewardInfo takes its value
 * either as an amount to multiply or as a number for FindReward. ParseRewardLogicRecurringEvent
 * handles costumes and event items first and leaves the rest to ParseRewardLogic. Types that are
 * plain amounts end in ParseCounted. Null is a normal result of each of these ways, so callers
 * have to check for it.
 */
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
            ItemType.RandomEquipment or ItemType.Obscure => FindReward(id, amount, configManager),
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
    public static AbsRewardLogic? ParseToRewardInfo(ItemType type, int value, int quantity, ConfigManager configManager) =>
        type switch
        {
            ItemType.ArenaCoin => new ArenaCoinRewardLogic(value * quantity),
            ItemType.Obscure or ItemType.RandomEquipment or ItemType.EquipmentEssence or ItemType.EquipmentCatalyst or ItemType.Potion =>
                FindReward(value, quantity, configManager),
            _ => ParseCounted(type, value * quantity),
        };

    /// <summary>
    /// The card's type decides what Value means. With Value 50 and Quantity 3, a Nectar card gives
    /// 150 nectar, while a Potion card looks up number 50 and gives three of that potion.
    /// </summary>
    public static AbsRewardLogic? ParseToRewardInfo(ShopCardRewardInfo card, ConfigManager configManager) =>
        ParseToRewardInfo(card.ItemType, card.Value, card.Quantity, configManager);

    /// <summary>
    /// What a number stands for: a certain reward, or a random one if its row leaves something open. Several tables may contain a number;
    /// the first one wins. Logs and returns null for an unknown one.
    /// </summary>
    public static AbsRewardLogic? FindReward(int id, int quantity, ConfigManager configManager)
    {
        // The tables are asked one after another, and the order of the checks below is what
        // settles a number found in several of them. Moving a check can change what existing
        // numbers give.
        var rewards = configManager.GetConfig<RewardConfig>();
        // A row without a definite slot becomes the random reward. For a definite one, a negative
        // VisualId is raised to 0: -1 gives look 0, and 4 stays 4.
        if (rewards.GetObscureFragmentInfo(id) is { } fragment)
            return fragment.RewardType.ToEquipmentType() is { } slot
                ? new EquipmentFragmentRewardLogic(new(slot, fragment.Rarity, Math.Max(0, fragment.VisualId)), quantity)
                : new RandomEquipmentFragmentRewardLogic(fragment.Rarity, quantity);
        // A row that names an exact piece gives that piece. Otherwise rarity and play style are
        // kept, and the slot too if the type stands for one; a null slot means any. The quantity
        // is not used, as either reward is a single piece.
        if (rewards.GetEquipmentRewardInfo(id) is { } piece)
            return piece.Piece is { } certain
                ? new EquipmentRewardLogic(certain)
                : new ObscureRewardLogic(piece.Rarity, piece.RewardType.ToEquipmentType(), piece.SubType);
        // The rarity is certain in both cases; only the essence type may be open. Unlike with
        // equipment, the quantity is carried over.
        if (rewards.GetObscureEssenceInfo(id) is { } essence)
            return essence.RewardType.ToEquipmentEssenceType() is { } type
                ? new EquipmentEssenceRewardLogic(new(type, essence.Rarity), quantity)
                : new RandomEssenceRewardLogic(essence.Rarity, quantity);
        // Works as for essences: a type that cannot be converted to a definite catalyst leads to
        // the random reward of the same rarity and amount.
        if (rewards.GetObscureCatalystInfo(id) is { } catalyst)
            return catalyst.RewardType.ToEquipmentCatalystType() is { } type
                ? new EquipmentCatalystRewardLogic(new(type, catalyst.Rarity), quantity)
                : new RandomCatalystRewardLogic(catalyst.Rarity, quantity);
        // The row holds the complete pet id, so the quantity plays no part.
        if (rewards.GetPetRewardInfo(id) is { } pet)
            return new PetRewardLogic(pet.PetConfigId);
        // Type and id together identify the potion, and the quantity becomes its amount.
        if (rewards.GetPotionRewardInfo(id) is { } potion)
            return new PotionRewardLogic(new(potion.PotionType, potion.PotionId), quantity);
        // The row only points to a shop item. If that item does not exist or is not a pack, the
        // search goes on below instead of ending here.
        if (
            rewards.GetPackRewardInfo(id) is { } entry
            && configManager.GetConfig<ShopResourceConfig>().GetItem(entry.PackId) is PackItemProductInfo pack
        )
            return new PackRewardLogic(pack);
        // Comes after the tables, so a number from 1 to 5 means a character only if none of them
        // has given a reward for it.
        if (id is >= 1 and <= 5)
            return new CharacterRewardLogic(id.ToCharacter());
        // Reached when no table and no character fits. The error names the number so that the
        // faulty row can be found, and the caller goes on with null.
        Log.Error($"Not found obscure reward id {id}");
        // Callers such as ParseRewardLogic pass this null on unchanged.
        return null;
    }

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
                ? new CostumeRewardLogic(new(costume.GetCostumeType(hero.CharacterId()), costume.ID), configManager)
                : null,
            ItemType.RecurringEventToken => new RecurringTokenEventRewardLogic(amount, eventId, iconName),
            ItemType.RecurringSpinTicket => new RecurringSpinTicketRewardLogic(amount, eventId, iconName),
            ItemType.RecurringChallengePoint => new RecurringChallengePointRewardLogic(amount, eventId, iconName),
            _ => ParseRewardLogic(type, id, amount, configManager),
        };

    /// <summary>
    /// The common end for types that need nothing but an amount. Both ParseRewardLogic and
    /// ParseToRewardInfo send here what they do not handle themselves, so a new counted type added
    /// here works in both. In ParseToRewardInfo the amount is already multiplied. Types that need
    /// an id, such as Pet when it comes from a card, fall to the last case and give null without a
    /// log entry.
    /// </summary>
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
}
