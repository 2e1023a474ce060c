using System.Text.Json.Serialization;

namespace Vitrail.Battle;

public sealed partial class DungeonSpawnConfig
{
    public sealed class Challenge
    {
        public Trigger trigger = new DistanceTrigger();
        public Spawn spawn = new();

        // Only a map editor reads these.
        public bool isRemoved;
        public int order;
        public bool isPasted;
        public bool isDuplicated;
    }

    public class Trigger
    {
        public string triggerName = "";

        /// <summary>Only a map editor reads it.</summary>
        public bool isTriggerChanged;

        public TriggerName ShowTriggerName() => triggerName.Parse<TriggerName>();
    }

    public sealed class TimeTrigger : Trigger
    {
        /// <summary>Seconds from the start of the wave.</summary>
        public float waitTime;

        public TimeTrigger() => triggerName = nameof(TriggerName.WaitForSeconds);
    }

    public sealed class DistanceTrigger : Trigger
    {
        /// <summary>The challenge starts when the hero is at most this far to the left of the spawn.</summary>
        public float distance;

        public DistanceTrigger() => triggerName = nameof(TriggerName.WaitForDistance);
    }

    public sealed class Spawn
    {
        public string monsterId = "";
        public int monsterLevel = 1;

        /// <summary>Relative to the wave.</summary>
        public Vector2 relativePosition;

        /// <summary>Only a map editor reads it.</summary>
        public Vector2 spawnLocation;

        /// <summary>Width of the band, right of the position, over which the monsters are spread.</summary>
        public float xAxisAmplitude;

        /// <summary>Number of evenly spaced positions in that band; at least 1.</summary>
        public int xAxisDensity = 1;

        /// <summary>Seconds between two spawns.</summary>
        public float spawnInterval;
        public int spawnCount = 1;
        public string facingDirection = nameof(Direction.Left);

        /// <summary>Comma-separated levels of the entrance skills that the monster may use.</summary>
        public string skillPool = "1";

        [JsonIgnore]
        public Vector2 wavePosition;

        public static int[] ParseSkillLevelPool(string text) => Array.ConvertAll(text.Split(','), level => level.ToInt());

        public void SetWavePosition(float x, float y) => wavePosition = new(x, y);

        public Vector2 ShowWorldPosition() => wavePosition + relativePosition;

        public Direction ShowFacingDirection() => facingDirection.Parse<Direction>();
    }
}
