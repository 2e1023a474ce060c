namespace Vitrail.Modes;

// The state of one run: the room it has reached, the hero's health, and how it ends.
public static partial class NewBloodTowerUtils
{
    private const float FullHealthPercent = 100,
        HealthPercentPerWin = 5;

    private static readonly RunState<AbandonedRun?> SaveBeforeResurrect = new(() => null);

    private static StartBloodTowerParameter Start =>
        Service.Get<StartBloodTowerParameter>() ?? throw new InvalidOperationException("No room of the tower has been chosen");

    public static void SetStartBloodTowerParameter(int floor, int room) => Service.Reset(new StartBloodTowerParameter(floor, room));

    public static int GetFloorStartBloodTowerParameter() => Start.FloorId;

    public static int GetRoomStartBloodTowerParameter() => Start.RoomId;

    public static bool HasArchivedRecordExist(MainCharacterData hero) => hero.newBloodTowerData.archivedProgress;

    /// <summary>Starts a run in the floor's first room. Its ticket has been spent.</summary>
    /// <returns>False if a run is in progress: the server's reply came so late that the player has begun another one.</returns>
    public static bool BeginRun(MainCharacterData hero, int floor, ConfigManager configManager)
    {
        if (HasArchivedRecordExist(hero))
            return false;
        hero.newBloodTowerData.archivedProgress = true;
        ResetRefreshBuffTime(hero, configManager);
        MoveToRoom(hero, floor, 1, configManager);
        return true;
    }

    /// <summary>Makes a room the one that is played next, also after a restart of the game.</summary>
    public static void MoveToRoom(MainCharacterData hero, int floor, int room, ConfigManager configManager)
    {
        SetStartBloodTowerParameter(floor, room);
        EnterBloodTowerCombat(hero, GenerateDungeonId(floor, room, configManager));
    }

    public static void EnterBloodTowerCombat(MainCharacterData hero, DungeonId id) =>
        (hero.newBloodTowerData.lastdungeonIdEnter, hero.newBloodTowerData.isClearLastDungeon) = (id, false);

    /// <summary>Opens the next room. The last room of a floor ends the run.</summary>
    /// <param name="healthLeft">A fraction of the hero's maximum health.</param>
    public static void WinRoom(MainCharacterData hero, BloodTowerId place, float healthLeft, ConfigManager configManager)
    {
        var data = hero.newBloodTowerData;
        data.isClearLastDungeon = true;
        data.ChooseBuffCache.ClearAllBuff();
        data.AddNodeProgress(GetNextBloodTowerId(place.FloorId, place.RoomId, configManager));
        if (place.RoomId == LAST_ROOM_OF_FLOOR)
            Abandon(hero);
        else
            data.healthPercent = Math.Min(healthLeft * FullHealthPercent + HealthPercentPerWin, FullHealthPercent);
    }

    /// <summary>The room in which the run in progress goes on; null without one.</summary>
    public static BloodTowerId? FindNextRoom(MainCharacterData hero)
    {
        var data = hero.newBloodTowerData;
        if (!data.archivedProgress)
            return null;
        var last = GenerateBloodTowerId(data.lastdungeonIdEnter!);
        return new(last.FloorId, last.RoomId + (data.isClearLastDungeon ? 1 : 0));
    }

    /// <summary>The question whether to continue the run in progress or to abandon it.</summary>
    public static ShowConfirmPopupParameter AskToContinue(
        MainCharacterData hero,
        ConfigManager configManager,
        ShowSelectBuffBloodTowerSignal selectBuff,
        Action onAbandoned
    )
    {
        var data = hero.newBloodTowerData;
        var next = FindNextRoom(hero)!;
        var (floor, room) = (next.FloorId, next.RoomId);
        return new(
            LocalizationText.GetString("BLOODTOWER_CONTINUE_RUN"),
            LocalizationText.GetString("YES"),
            LocalizationText.GetString("ABANDON"),
            Continue,
            GiveUp,
            showTitle: true,
            lbTitle: GetMapName(floor, room)
        );

        void Continue()
        {
            MoveToRoom(hero, floor, room, configManager);
            // An upgrade adds no entry, so the choice may open although it was made; it then takes that pick back.
            if (data.BuffData.allBuff.Count < room)
                selectBuff.Dispatch();
            else
                new EnterBloodTowerLogic().Enter(data.lastdungeonIdEnter!, hero, EnterDungeonFrom.BloodTower);
        }

        void GiveUp()
        {
            Abandon(hero);
            // Also before the first battle: else runs begun in a row would count for quests, and offer new buffs, for a single ticket.
            ServerOrder.CloseForBattle(hero, DungeonMode.BloodTowerMode);
            onAbandoned();
        }
    }

    /// <summary>Ends the run. Its state stays in memory for <see cref="Resurrect"/>.</summary>
    public static void Abandon(MainCharacterData hero)
    {
        var data = hero.newBloodTowerData;
        SaveBeforeResurrect.Value = new(
            data.ChooseBuffCache,
            data.BuffData,
            data.lastSelectedBuff,
            data.archivedProgress,
            data.isClearLastDungeon
        );
        data.ChooseBuffCache = new();
        data.BuffData = new();
        data.ClearBuffInListSelected();
        data.archivedProgress = data.isClearLastDungeon = false;
        data.healthPercent = FullHealthPercent;
    }

    /// <summary>Undoes the latest <see cref="Abandon"/>, except for the health.</summary>
    public static void Resurrect(MainCharacterData hero)
    {
        if (SaveBeforeResurrect.Value is not { } run)
            return;
        var data = hero.newBloodTowerData;
        data.ChooseBuffCache.AddBuffs(run.Offered.GetAllBuff());
        data.BuffData.AddBuffs(run.Held.GetAllBuff());
        data.lastSelectedBuff = run.LastSelected;
        data.archivedProgress = run.IsArchived;
        data.isClearLastDungeon = run.HasClearedLast;
    }

    private sealed record AbandonedRun(
        BloodTowerData.Buff Offered,
        BloodTowerData.Buff Held,
        string? LastSelected,
        bool IsArchived,
        bool HasClearedLast
    );
}
