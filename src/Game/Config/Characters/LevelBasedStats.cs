namespace Vitrail.Configuration;

public sealed partial class HeroConfig
{
    /// <summary>A hero at one level, or a monster at one level of a mode and difficulty.</summary>
    public sealed class LevelBasedStats
    {
        public int groupId;
        public int subId;
        public int level;
        public int atk;
        public int hp;
        public int def;

        /// <summary>The behaviour tree of a monster; "NULL" for none.</summary>
        public string ai = "NULL";

        /// <summary>What it takes to get here from the level before.</summary>
        public int expToNextLevel;
        public string aggressiveLevel;
        public int healthBarCount;
        public int maxStamina;

        /// <summary>What a hero is given on reaching this level.</summary>
        public int rewardStamina;

        /// <summary>Every monster has the maximum aggressiveness, regardless of its row.</summary>
        public Battle.AI.AggressiveLevel ShowAggressiveLevel() => Battle.AI.AggressiveLevel.HIGH;
    }
}
