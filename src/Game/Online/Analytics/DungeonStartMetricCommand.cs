/*
 * Runs once per battle start and picks the report by the mode of the injected DungeonId. Tower and
 * boss battles only raise an achievement counter with a cookie for the floor or level. An
 * adventure battle raises its counter and then sends the analytics events, with the rarity of the
 * worn equipment flattened into one string.
 */
namespace Vitrail.Online;

/// <summary>Reports the start of a battle to the achievements and, in the adventure, to analytics.</summary>
public sealed class DungeonStartMetricCommand : Command
{
    /// <summary>
    /// Names the positions of the string built by GetMetricSlotRarity, so both must keep the same
    /// order and length.
    /// </summary>
    private const string SlotTypes = "weapon1_weapon2_armor_ring_helmet_pant_amulet";

    /// <summary>
    /// The order matches SlotTypes from its third name on.
    /// </summary>
    private static readonly EquipmentType[] SlotsAfterWeapons =
    [
        EquipmentType.ChestArmor,
        EquipmentType.Ring,
        EquipmentType.Helmet,
        EquipmentType.Pant,
        EquipmentType.Amulet,
    ];

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private GlobalData GlobalData { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AchievementLogic? AchievementLogic { get; set; }

    public override void Execute()
    {
        // A failure while reporting is logged and goes no further, so it can't stop the caller
        // that starts the battle.
        try
        {
            Report();
        }
        catch (Exception error)
        {
            DLog.LogException(error);
        }
    }

    private void Report()
    {
        // The first matching mode wins. An adventure battle during a trial matches no branch and
        // reports nothing.
        if (DungeonId.IsBloodTowerMode())
            Count(
                MetricName.FIGHTING_A_BLOOD_TOWER,
                new Cookie(CookieName.FloorId, $"{NewBloodTowerUtils.GetFloorByDungeonId(DungeonId)}")
            );
        else if (DungeonId.IsBossMode())
            Count(MetricName.FIGHTING_A_BOSSMODE, new Cookie(CookieName.Number, $"{NewBossModeUtils.LevelCurrent}"));
        else if (DungeonId.IsAdventureMode() && !GlobalData.IsTrial)
            ReportAdventure();
    }

    /// <summary>
    /// Adds 1 to the counter, or does nothing when there is no achievement logic.
    /// </summary>
    private void Count(MetricName metric, params Cookie[] cookies) => AchievementLogic?.UpdateMetric(metric, 1, cookies);

    private void ReportAdventure()
    {
        Count(MetricName.PLAY_ADVENTURE);
        var log = Hero.worldMapData.GetNodeProgress(DungeonId).nodeCombatLogInfo;
        var stamina = ConfigManager.GetConfig<Configuration.DungeonConfig>().FindNode(DungeonId).costStamina;
        Metrics.Adventure.SendStartNode(
            Hero,
            ConfigManager,
            DungeonId,
            log.loseCount,
            log.tryCount,
            SlotTypes,
            GetMetricSlotRarity(),
            stamina
        );
        // Some nodes have no level number; for them the start-level event is skipped.
        var level = MetricsUtils.ConvertNodeValueToLevel(DungeonId);
        if (level != MetricsUtils.NoLevel)
            Metrics.System.SendFirebaseStartLevel(level);
    }

    /// <summary>
    /// Gives one rarity per slot in lower case, with "none" for an empty slot. A hero with only a
    /// main weapon of a rarity printed as Epic gives "epic_none_none_none_none_none_none".
    /// </summary>
    private string GetMetricSlotRarity()
    {
        EquipmentCollectData?[] items =
        [
            EquipmentUtils.GetMainWeapon(Hero),
            EquipmentUtils.GetSubWeapon(Hero),
            .. SlotsAfterWeapons.Select(slot => EquipmentUtils.GetEquippedEquipment(Hero, slot)),
        ];
        return string.Join('_', items.Select(item => item?.equipmentConfigId.rarity.ToString().ToLowerInvariant() ?? "none"));
    }
}
