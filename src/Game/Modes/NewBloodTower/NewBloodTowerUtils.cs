namespace Vitrail.Modes;

/// <summary>The rules of the tower.</summary>
public static partial class NewBloodTowerUtils
{
    private const int NodesPerFloor = 100;

    /// <summary>-1 outside the tower.</summary>
    public static int GetFloorByDungeonId(DungeonId id) => id.IsBloodTowerMode() ? id.NodeId / NodesPerFloor : -1;

    /// <summary>-1 outside the tower.</summary>
    public static int GetRoomByDungeonId(DungeonId id) => id.IsBloodTowerMode() ? id.NodeId % NodesPerFloor : -1;

    public static string GetMapName(DungeonId id) =>
        $"{LocalizationText.GetString("FLOOR")} {GetFloorByDungeonId(id)} - {LocalizationText.GetString("ROOM")} {GetRoomByDungeonId(id)}";

    // NotBuilt.Yet(): asks whether to continue an archived run.
    public static void CheckAndJoinBloodTower(
        MainCharacterData hero,
        ConfigManager configManager,
        ShowTooltipPopupSignal toast,
        ShowSelectBuffBloodTowerSignal selectBuff,
        ShowNewBloodTowerPopupSignal showTower,
        ShowConfirmPopupSignal confirm,
        TriggerReason reason
    ) => FeatureUtils.CheckAndShowErrorUnlock(FeatureName.BloodTower, hero, configManager, toast, () => showTower.Dispatch(reason));

    public static DungeonId GenerateDungeonId(int floor, int room, ConfigManager configManager) =>
        new(
            (int)MapId.BloodTower,
            floor * NodesPerFloor + room,
            configManager.GetConfig<NewBloodTowerConfig>().GetSpawnInfo(floor, room)?[0].GetDifficulty() ?? Difficulty.Normal
        );

    public static void EnterBloodTowerCombat(MainCharacterData hero, DungeonId id) =>
        (hero.newBloodTowerData.lastdungeonIdEnter, hero.newBloodTowerData.isClearLastDungeon) = (id, false);

    /// <param name="now">Epoch seconds.</param>
    public static bool CanClaimSweep(long now, MainCharacterData hero) =>
        hero.newBloodTowerData is { isSweeping: true } tower && tower.lastTimeSweep <= now && tower.endSeasonTime >= now;
}
