using static Vitrail.Battle.ModifierConfigs.StaggerModifierConfig;

namespace Vitrail.Tables;

/// <summary>How a victim moves. Each takes the weight of its <see cref="Impact"/>, because the records' default never lands.</summary>
public static class Reactions
{
    private const float LyingSeconds = 0.45f, RisingSeconds = 0.45f;

    /// <summary>A negative distance pulls the victim to the caster.</summary>
    public static Func<WeightLevel, BaseModifierConfig> Stagger(double distance, double seconds, bool isHard) => weight => new StaggerModifierConfig
    {
        weightLevel = $"{weight}",
        distance = (float)Math.Abs(distance),
        movementDuration = Units.Number(0.1 + 0.06 * Math.Abs(distance)),
        modifierDuration = (float)seconds,
        interruptTargetSkill = isHard,
        movement = distance < 0 ? nameof(MovementBehavior.TowardCaster) : nameof(MovementBehavior.FollowCasterFacing),
        facing = nameof(FacingBehavior.TowardCaster),
    };

    public static Func<WeightLevel, BaseModifierConfig> Stun(double seconds) => weight => new StunModifierConfig
    {
        weightLevel = $"{weight}",
        duration = (float)seconds,
        distance = 0.3f,
        movementDuration = 0.2f,
        vfx = [new() { ttl = (float)seconds, vfx = new VfxAction.SpawnTemplateVfx { vfxPath = AssetPaths.Effect("Stun"), attachment = new VfxAction.JointAttachment { jointName = "Head_M", rotation = false } } }],
    };

    /// <summary>The victim hangs at the top long enough for a jump and the first air attack.</summary>
    public static Func<WeightLevel, BaseModifierConfig> Launch(double height) => weight =>
        Thrown(new LauncherModifierConfig { distance = 0.5f, floatingDuration = 0.42f }, weight, height, up: 0.34f, down: 0.36f);

    public static Func<WeightLevel, BaseModifierConfig> Knockdown(double distance) => weight =>
        Thrown(new KnockdownModifierConfig { distance = (float)distance, movement = nameof(MovementBehavior.AwayFromCaster) }, weight, height: 0.9, up: 0.2f, down: 0.2f);

    public static Func<WeightLevel, BaseModifierConfig> Slam() => weight =>
        Thrown(new KnockdownModifierConfig { distance = 0.5f }, weight, height: 0.3, up: 0.05f, down: 0.07f);

    public static Func<WeightLevel, BaseModifierConfig> Blast(double distance) => weight =>
        Thrown(new BlastModifierConfig { flightDistance = (float)distance, flightMinSpeed = 3, rollDistance = 0.9f, rollDuration = 0.25f, enableWallHit = true }, weight, height: 1.2, up: 0.22f, down: 0.26f);

    private static ThrowModifierConfig Thrown(ThrowModifierConfig config, WeightLevel weight, double height, float up, float down)
    {
        (config.weightLevel, config.height, config.timeToPeak, config.timeToGround) = ($"{weight}", (float)height, up, down);
        (config.timeToLie, config.lieToIdleDuration) = (LyingSeconds, RisingSeconds);
        config.eventCollection.events.Add(new JumpAction.VfxEvent { fx = new VfxAction.SpawnTemplateVfx { vfxPath = AssetPaths.Effect("DustLand") } });
        return config;
    }
}
