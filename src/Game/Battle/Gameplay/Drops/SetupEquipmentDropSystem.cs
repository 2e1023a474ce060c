/*
 * Sets up one DropLogic each for equipment, essences and fragments on the early death event. Their
 * chances are rolled while Execute runs; later deaths only release what was won, through OnDrop.
 * Execute has to run before the first death, since each DropLogic counts deaths from its
 * subscription on.
 */
namespace Vitrail.Battle;

/// <summary>Lets defeated monsters drop equipment, essences and fragments.</summary>
public sealed class SetupEquipmentDropSystem : Command
{
    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DungeonConfig.Node Node { get; set; }

    [Inject]
    private DungeonSpawnConfig DungeonSpawnConfig { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private OnDropItemSignal DropItemSignal { get; set; }

    public override void Execute()
    {
        var spawns = DungeonSpawnConfig.configObject;
        // The upper bound for the death that a drop is tied to. With 12 spawns, 2 of them
        // environment, drops fall on deaths 1 to 10.
        var monsterCount = spawns.CountMonster() - spawns.ListAllMonsterId().Count(IsEnvironment);
        // Read once, so later changes of the stat have no effect here. A stat of 0.2 gives 1.2,
        // and no hero gives 1.
        var luck = DropRules.LuckOf(Driver.LiveHero, StatsType.ItemDropRate);
        Add(Node.equipmentDropChance, Node.equipmentId, Node.maxEquipmentDrop);
        Add(Node.essenseDropChance, Node.essenseId, Node.maxEssenseDrop);
        Add(Node.fragmentDropChance, Node.fragmentId, Node.maxFragmentDrop);

        void Add(List<double> chances, List<int> ids, List<int> maxCounts) =>
            Driver.GetSystem<DamageSystem>().EntityDeathEventHandler_Early += new DropLogic(
                chances,
                ids,
                maxCounts,
                monsterCount,
                luck,
                OnDrop
            ).OnEntityDeath;
    }

    /// <summary>
    /// An id without basic stats counts as a monster.
    /// </summary>
    private bool IsEnvironment(string monsterId) =>
        ConfigManager.GetConfig<HeroAndMonsterConfig>().FindBasicStats(new(monsterId), out var stats)
        && stats.ShowRole() == EntityRole.Environment;

    private void OnDrop(int rewardId)
    {
        // Ids that yield no reward are skipped. The amount is 1 because DropLogic calls once per
        // item.
        if (RewardUtils.FindReward(rewardId, 1, ConfigManager) is { } drop)
            DropItemSignal.Dispatch(drop);
    }
}
