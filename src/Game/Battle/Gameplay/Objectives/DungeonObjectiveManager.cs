namespace Vitrail.Battle;

/// <summary>The objectives of an adventure battle's stages.</summary>
public sealed class DungeonObjectiveManager
{
    // NotBuilt.Yet(): the driver's calls do nothing.
    public void InitDungeonObjective(
        int mapId,
        int nodeId,
        Difficulty difficulty,
        ConfigManager configManager,
        DungeonLogic dungeonLogic
    ) { }

    public void UpdateListGoalOnChangeState(int stageOrder) { }

    public void DamageCalculationSystemOnEntityDeathEvent(object? sender, EntityDeathEventArgs args) { }
}
