/*
 * Builds a hero with a small, fixed stock of pieces and materials and hands it to
 * InventoryLauncher.Register, which binds it and opens the inventory when the scene starts. Both
 * scenes use the same factory; the second also passes ShowReward, which runs once the inventory's
 * signal has been dispatched.
 */
namespace Vitrail.Showroom;

/// <summary>
/// For tours: "open Inventory/Smith" shows a small inventory in which every action is possible. "Inventory/Reward" adds a popup that none
/// of its buttons opens.
/// </summary>
public static class ItemPanelsLauncher
{
    private const int Sabre = 101,
        LongSword = 102,
        Helmet = 202,
        Ring = 602;

    private static readonly EquipmentEssenceId Essence = new(EquipmentEssenceType.Atk, Rarity.Common);

    private static InjectionBinder Root => GameContext.First.InjectionBinder;
    /// <summary>
    /// Looked up at each use, so it yields the hero bound at that moment. CreateSmith runs before
    /// its own hero is bound and must keep to its local variable.
    /// </summary>
    private static MainCharacterData Hero => Root.GetInstance<MainCharacterData>();
    private static ConfigManager ConfigManager => Root.GetInstance<ConfigManager>();

    public static void RegisterScenes()
    {
        InventoryLauncher.Register("Smith", CreateSmith);
        InventoryLauncher.Register("Reward", CreateSmith, ShowReward);
    }

    /// <summary>
    /// The helmet is made for this popup alone and is not added to the inventory. Hero is already
    /// the new one here, since binding comes before this step.
    /// </summary>
    private static void ShowReward() =>
        Root.GetInstance<ShowEquipmentInfoPopupSignal>()
            .Dispatch(new(new(new(EquipmentType.Helmet, Rarity.Ultimate, Helmet), -1), Hero, EquipmentInfoContext.Info));

    private static MainCharacterData CreateSmith()
    {
        var hero = BattleLauncher.CreateHero();
        var inventory = hero.inventoryData;
        hero.level = 60;
        hero.AddBlood(900_000, AddReason.Developer);
        hero.AddSoul(100, AddReason.Developer);
        inventory.GetEquipmentEssenceCollectData(Essence).Add(500, AddReason.Developer);
        inventory.GetEquipmentCatalystCollectData(new(EquipmentCatalystType.Atk, Rarity.Common)).Add(500, AddReason.Developer);
        inventory.GetEquipmentFragmentCollectData(new(EquipmentType.Weapon, Rarity.Common, Sabre)).Add(50, AddReason.Developer);
        Add(EquipmentType.Weapon, Rarity.Legendary, LongSword);
        Add(EquipmentType.Weapon, Rarity.Magic, Sabre);
        // These 18 are alike in type, rarity and visual id. The legendary long sword above shares
        // only type and visual id with them.
        for (var i = 0; i < 18; i++)
            Add(EquipmentType.Weapon, Rarity.Common, LongSword);
        Add(EquipmentType.Ring, Rarity.Rare, Ring);
        // Of the 22 pieces added here, only the helmet is equipped.
        hero.pvePresetData.EquipEquipment(Add(EquipmentType.Helmet, Rarity.Legendary, Helmet));
        return hero;

        EquipmentCollectData Add(EquipmentType type, Rarity rarity, int visualId)
        {
            var piece = inventory.AddEquipment(new(type, rarity, visualId));
            SubStatsUtils.ValidSubStats(piece, hero, ConfigManager);
            return piece;
        }
    }
}
