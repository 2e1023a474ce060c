namespace Vitrail.Modes;

// The buffs that a run holds, and the redraws of its offers.
public static partial class NewBloodTowerUtils
{
    public const int COUNT_BUFF_CHOOSE = 3;

    /// <summary>No floor of the table lets a run hold more kinds.</summary>
    public const int MAX_BUFF_TYPE_ALL_FLOOR = 8;

    private const int DefaultBuffTypes = 3;

    public static List<SkillId> GetAllBuffSkillsSelected(MainCharacterData hero) => hero.newBloodTowerData.BuffData.GetAllBuff();

    /// <summary>The buffs on offer.</summary>
    public static List<SkillId> GetAllCacheBuffSkillsChoose(MainCharacterData hero) => hero.newBloodTowerData.ChooseBuffCache.GetAllBuff();

    public static void AddBuffInListSelect(MainCharacterData hero, SkillId buff)
    {
        hero.newBloodTowerData.BuffData.AddBuff(buff);
        hero.newBloodTowerData.AddBuffInListLastSelect(buff.StringValue);
    }

    public static bool IsBuffLevelMax(SkillId buff, BuffCharacterDetail[] details) =>
        buff.Level == details.Select(detail => detail.SkillId).Where(buff.CompareBuff).Select(id => id.Level).DefaultIfEmpty().Max();

    /// <summary>How many kinds of buffs a run may hold.</summary>
    public static int GetTotalBuffTypeOfFloor(int floor, ConfigManager configManager) =>
        configManager.GetConfig<NewBloodTowerConfig>().GetSpawnInfo(floor, 1)?.Max(wave => wave.maxBuffType) ?? DefaultBuffTypes;

    /// <summary>Every level of every buff that the tower offers this hero.</summary>
    public static List<SkillId> GetBuffSkillIdsForFloor(ConfigManager configManager, MainCharacterData hero) =>
        [
            .. from detail in BuffUtils.DetailsOf(hero, configManager)
            from buff in configManager.GetConfig<NewBloodTowerConfig>().AllBuff()
            where detail.SkillId.CompareBuffString(buff)
            select detail.SkillId,
        ];

    public static void ResetRefreshBuffTime(MainCharacterData hero, ConfigManager configManager)
    {
        var config = configManager.GetConfig<NewBloodTowerConfig>();
        hero.newBloodTowerData.RefreshBySoul = new() { time = 1, limitPerDay = config.GetRefreshBuffBySoul() };
        hero.newBloodTowerData.RefreshByAd = new() { time = 1, limitPerDay = config.GetRefreshBuffByAd() };
    }

    /// <summary>The price of the next redraw in Soul.</summary>
    public static int GetRefreshPrice(MainCharacterData hero, ConfigManager configManager) =>
        configManager.GetConfig<NewBloodTowerConfig>().GetPriceRefreshBuffAtEntry(Math.Max(1, hero.newBloodTowerData.RefreshBySoul.time));
}
