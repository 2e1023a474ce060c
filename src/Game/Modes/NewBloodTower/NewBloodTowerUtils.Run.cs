namespace Vitrail.Modes;

// The state of one climb: where it starts, its buffs, and how it ends.
public static partial class NewBloodTowerUtils
{
    private const float FullHealthPercent = 100;

    private static readonly RunState<AbandonedRun?> SaveBeforeResurrect = new(() => null);

    private static StartBloodTowerParameter Start =>
        Service.Get<StartBloodTowerParameter>() ?? throw new InvalidOperationException("No room of the tower has been chosen");

    public static void SetStartBloodTowerParameter(int floor, int room) => Service.Reset(new StartBloodTowerParameter(floor, room));

    public static int GetFloorStartBloodTowerParameter() => Start.FloorId;

    public static int GetRoomStartBloodTowerParameter() => Start.RoomId;

    public static void AddBuffInListSelect(MainCharacterData hero, SkillId buff)
    {
        hero.newBloodTowerData.BuffData.AddBuff(buff);
        hero.newBloodTowerData.AddBuffInListLastSelect(buff.StringValue);
    }

    /// <summary>The buffs on offer.</summary>
    public static List<SkillId> GetAllCacheBuffSkillsChoose(MainCharacterData hero) => hero.newBloodTowerData.ChooseBuffCache.GetAllBuff();

    public static bool IsBuffLevelMax(SkillId buff, BuffCharacterDetail[] details) =>
        buff.Level == details.Select(detail => detail.SkillId).Where(buff.CompareBuff).Select(id => id.Level).DefaultIfEmpty().Max();

    public static void ResetRefreshBuffTime(MainCharacterData hero, ConfigManager configManager)
    {
        var config = configManager.GetConfig<NewBloodTowerConfig>();
        hero.newBloodTowerData.RefreshBySoul = new() { time = 1, limitPerDay = config.GetRefreshBuffBySoul() };
        hero.newBloodTowerData.RefreshByAd = new() { time = 1, limitPerDay = config.GetRefreshBuffByAd() };
    }

    /// <summary>The season's first day, as reports name it.</summary>
    public static string GetDateTimeFormatSendMetric(MainCharacterData hero) =>
        $"{TimeUtils.ParseToDateTime(hero.newBloodTowerData.startSeasonTime):yyyy-MM-dd}";

    /// <summary>Ends the climb. Its state stays in memory for <see cref="Resurrect"/>.</summary>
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
