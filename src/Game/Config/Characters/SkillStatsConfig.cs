namespace Vitrail.Configuration;

/// <summary>The skills of one character group, in a table of their own that is merged into the heroes or monsters.</summary>
public sealed class SkillStatsConfig
{
    public Dictionary<string, HeroConfig.SkillStats> skills = [];
    public Dictionary<string, SkillResources> resources = [];

    /// <summary>What casting a skill costs. Frames count from the start of the cast, 30 per second.</summary>
    public sealed class SkillResources : HeroConfig.SkillStats
    {
        /// <summary>Seconds.</summary>
        public float cooldown;
        public int cooldownConsumptionFrame;

        /// <summary>Seconds for one charge.</summary>
        public float chargeReloadTime;
        public int chargeCount;
        public int chargeConsumptionFrame;
        public int aetherRequired;
        public int aetherConsumptionFrame;
    }
}
