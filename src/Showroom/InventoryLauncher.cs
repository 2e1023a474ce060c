/*
 * Registers scenes that open the inventory popup on a hero made for the occasion. Registration
 * only stores the factory. When a scene starts, OpenOnStart removes the old popup, calls the
 * factory, binds the hero in the root context and dispatches the signal for the equipment tab.
 * ItemPanelsLauncher adds its scenes through the same Register. The hero is bound before the
 * optional last step runs, because that step may read it from the root.
 */
namespace Vitrail.Showroom;

/// <summary>
/// For tours: "open Inventory/Full" shows the inventory of a hero with 500 pieces, "open Inventory/New" that of a new one.
/// </summary>
public static class InventoryLauncher
{
    private const int PieceCount = 500;

    private static InjectionBinder Root => GameContext.First.InjectionBinder;

    public static void RegisterScenes()
    {
        Register("New", () => BattleLauncher.CreateHero());
        Register("Full", CreateCollector);
    }

    internal static void Register(string name, Func<MainCharacterData> createHero, Action? afterOpening = null) =>
        Scenes.Register($"Inventory/{name}", () => [new(nameof(InventoryLauncher), new OpenOnStart(createHero, afterOpening))]);

    private static MainCharacterData CreateCollector()
    {
        var (hero, random) = (BattleLauncher.CreateEquippedHero(), new RandomSource(7));
        var looks = Root.GetInstance<ConfigManager>().GetConfig<EquipmentVisualConfig>();
        var types = Enum.GetValues<EquipmentType>();
        hero.AddBlood(12480, AddReason.Developer);
        hero.inventoryData.AddSlot(SlotInventoryType.Equipment, PieceCount, AddReason.Developer);
        // Pieces that the hero already owns count towards the 500: with 8 of them, the loop starts
        // at 8 and adds 492.
        for (var i = hero.inventoryData.equipmentCollectDatas.Count; i < PieceCount; i++)
        {
            var type = types[i % types.Length];
            var visuals = looks.GetAllVisualIdForType(type);
            // The lower of two rolls from 1 to 6 favours low rarities: 1 comes up in 11 of 36
            // cases, 6 in only one.
            var rarity = Math.Min(random.Range(1, 7), random.Range(1, 7));
            var piece = hero.inventoryData.AddEquipment(new(type, (Rarity)rarity, visuals.ElementAt(random.Range(0, visuals.Count()))));
            // The bound grows with rarity: levels 0 to 2 at rarity 1, 0 to 17 at rarity 6.
            // AddSubStats reads the level, so it has to be set first.
            piece.SetEnhanceLevel(random.Range(0, 3 * rarity));
            AddSubStats(hero, piece);
            if (type != EquipmentType.Weapon && i < 3 * types.Length)
                hero.pvePresetData.EquipEquipment(piece);
        }

        return hero;
    }

    private static void AddSubStats(MainCharacterData hero, EquipmentCollectData piece)
    {
        // Slots of a higher rarity than the piece itself are left as they are.
        foreach (var slot in hero.inventoryData.GetAllSubStat(piece).Where(slot => slot.rarity <= piece.equipmentConfigId.rarity))
        {
            SubStatsUtils.AddRandomSubStat(slot, piece.equipmentConfigId.visualId, Root.GetInstance<ConfigManager>());
            slot.enhance = piece.enhanceLevel / 2;
        }
    }

    private sealed class OpenOnStart(Func<MainCharacterData> createHero, Action? afterOpening) : Component
    {
        protected override void OnStarted()
        {
            // The root context keeps its popups across scenes, and with them the previous hero.
            Scenes.FindFirst<InventoryPopup>(includeInactive: true)?.Owner.DestroyNow();
            Root.BindValue(createHero());
            Root.GetInstance<ShowInventoryPopupSignal>().Dispatch(new(InventoryTab.Equipment));
            afterOpening?.Invoke();
        }
    }
}
