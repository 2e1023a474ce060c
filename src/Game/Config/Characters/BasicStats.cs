namespace Vitrail.Configuration;

public sealed partial class HeroConfig
{
    /// <summary>What stays the same at every level of a character, hero or monster.</summary>
    public sealed class BasicStats
    {
        public const string NO_OVERRIDE_SKILL_ID = "NONE";

        public int groupId;
        public int subId;
        public string name = "";

        /// <summary>Names of <see cref="WeightLevel"/>, like the two that follow.</summary>
        public string knockbackWeight;
        public string knockdownWeight;
        public string shackleWeight;
        public double moveSpeed;

        /// <summary>The lowest speed, as a part of <see cref="moveSpeed"/>.</summary>
        public double minMoveSpeedScale;

        /// <summary>How much aether the character can hold.</summary>
        public int aether;
        public bool flying;
        public string ragdollWeight;
        public string entityGroup;
        public string templateName;
        public string HUD;
        public string role;
        public string rotationMode = "Rotation";
        public bool immovable;
        public double critDmgScale;
        public double critChanceScale;
        public double piercing;
        public int healthBarCount = 1;

        /// <summary>The side on which monsters of a timed spawner fight.</summary>
        public string team = "B";

        /// <summary>Seconds for which a press is remembered until the hero can jump or dash.</summary>
        public double inputJumpLifetime;
        public double inputDashLifetime;
        public int defaultPlayStyle = -1;

        /// <summary>A skill to die with in place of the usual one.</summary>
        public string dieSkillId = NO_OVERRIDE_SKILL_ID;

        public WeightLevel ShowKnockbackWeight() => knockbackWeight.Parse<WeightLevel>();

        public WeightLevel ShowKnockdownWeight() => knockdownWeight.Parse<WeightLevel>();

        public WeightLevel ShowShackleWeight() => shackleWeight.Parse<WeightLevel>();

        public WeightLevel ShowRagdollWeight() => ragdollWeight.Parse<WeightLevel>();

        public TemplateName ShowTemplateName() => templateName.Parse<TemplateName>();

        public HUDType ShowHUDType() => HUD.Parse<HUDType>();

        public EntityRole ShowRole() => role.Parse<EntityRole>();

        public RotationMode ShowRotationMode() => rotationMode.Parse<RotationMode>();

        public bool IsFallable() => !flying;

        public bool IsDieSkillIdOverridden() => dieSkillId != NO_OVERRIDE_SKILL_ID;
    }
}
