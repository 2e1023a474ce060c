namespace Vitrail.Modes;

/// <summary>The rules of the tower. This file has its floors and rooms.</summary>
public static partial class NewBloodTowerUtils
{
    public const int MAX_FLOOR = 20;
    public const int LAST_ROOM_OF_FLOOR = 10;
    public const int BLOOD_TOWER_CONVERT_NUMBER = (int)MapId.BloodTower;

    /// <summary>A room's node is its floor times this, plus its number.</summary>
    public const int MAX_ROOM_IN_FLOOR = 100;

    public static DungeonId GenerateDungeonId(int floor, int room, ConfigManager configManager) =>
        new(
            BLOOD_TOWER_CONVERT_NUMBER,
            floor * MAX_ROOM_IN_FLOOR + room,
            configManager.GetConfig<NewBloodTowerConfig>().GetSpawnInfo(floor, room)?[0].GetDifficulty() ?? Difficulty.Normal
        );

    /// <summary>Whatever the map.</summary>
    public static BloodTowerId GenerateBloodTowerId(DungeonId id) => new(id.NodeId / MAX_ROOM_IN_FLOOR, id.NodeId % MAX_ROOM_IN_FLOOR);

    /// <summary>-1 outside the tower.</summary>
    public static int GetFloorByDungeonId(DungeonId id) => id.IsBloodTowerMode() ? GenerateBloodTowerId(id).FloorId : -1;

    /// <summary>-1 outside the tower.</summary>
    public static int GetRoomByDungeonId(DungeonId id) => id.IsBloodTowerMode() ? GenerateBloodTowerId(id).RoomId : -1;

    public static string GetMapName(DungeonId id) => GetMapName(GetFloorByDungeonId(id), GetRoomByDungeonId(id));

    public static string GetMapName(int floor, int room) =>
        $"{LocalizationText.GetString("FLOOR")} {floor} - {LocalizationText.GetString("ROOM")} {room}";

    /// <summary>The top floor is followed by itself.</summary>
    public static DungeonId GetNextBloodTowerId(int floor, int room, ConfigManager configManager) =>
        room < LAST_ROOM_OF_FLOOR
            ? GenerateDungeonId(floor, room + 1, configManager)
            : GenerateDungeonId(Math.Min(floor + 1, MAX_FLOOR), 1, configManager);

    public static BloodTowerId GetHighestBloodTower(MainCharacterData hero) => hero.newBloodTowerData.GetHighestFloor();

    public static bool IsUnlockFloor(int floor, MainCharacterData hero) => floor <= GetHighestBloodTower(hero).FloorId;

    /// <summary>True for the rooms before the furthest one that was opened.</summary>
    public static bool IsUnlockRoom(int floor, int room, MainCharacterData hero) =>
        new BloodTowerId(floor, room) < GetHighestBloodTower(hero);

    public static bool IsClearFloor(int floor, MainCharacterData hero, ConfigManager configManager) =>
        floor == MAX_FLOOR ? IsWon(floor, LAST_ROOM_OF_FLOOR, hero, configManager) : floor < GetHighestBloodTower(hero).FloorId;

    /// <summary>Whether the room was won in this season, so that its reward for the first win has been paid.</summary>
    public static bool IsWon(int floor, int room, MainCharacterData hero, ConfigManager configManager) =>
        GenerateDungeonId(floor, room, configManager) is var id
        && hero.newBloodTowerData.IsExistNodeProgress(id)
        && hero.newBloodTowerData.GetNodeProgress(id)?.status == NodeStatus.ThreeStar;

    /// <summary>An entry that names no reward is left out.</summary>
    public static List<AbsRewardLogic> ParseRewards(IEnumerable<NewBloodTowerConfig.RewardInfo> infos, ConfigManager configManager) =>
        [
            .. infos
                .Select(info => RewardUtils.ParseToRewardInfo(info.GetRewardType(), info.value, info.quantity, configManager))
                .OfType<AbsRewardLogic>(),
        ];

    /// <summary>Opens the tower, or first asks what is to become of a run in progress.</summary>
    public static void CheckAndJoinBloodTower(
        MainCharacterData hero,
        ConfigManager configManager,
        ShowTooltipPopupSignal toast,
        ShowSelectBuffBloodTowerSignal selectBuff,
        ShowNewBloodTowerPopupSignal showTower,
        ShowConfirmPopupSignal confirm,
        TriggerReason reason
    ) =>
        FeatureUtils.CheckAndShowErrorUnlock(
            FeatureName.BloodTower,
            hero,
            configManager,
            toast,
            () =>
            {
                if (HasArchivedRecordExist(hero))
                    confirm.Dispatch(AskToContinue(hero, configManager, selectBuff, () => showTower.Dispatch(reason)));
                else
                    showTower.Dispatch(reason);
            }
        );
}
