namespace Vitrail.Battle;

/// <summary>Enters a battle of the boss trial, which runs in the ordinary battle scene.</summary>
public sealed class EnterBossModeLogic(DungeonId dungeonId, MainCharacterData hero, EnterDungeonFrom from, bool shouldEnterImmediately)
    : EnterDungeonLogic(dungeonId, hero, from, shouldEnterImmediately)
{
    /// <summary>Enters at once.</summary>
    public EnterBossModeLogic(int mapId, int nodeId, Difficulty difficulty, MainCharacterData hero, EnterDungeonFrom from)
        : this(new(mapId, nodeId, difficulty), hero, from, shouldEnterImmediately: true) { }
}
