namespace Vitrail.Battle;

public class DungeonSpawnConfig
{
    /// <summary>What lets the monsters of a spawn appear.</summary>
    public enum TriggerName
    {
        WaitForSeconds = 0,
        WaitForDistance = 1,
    }
}
