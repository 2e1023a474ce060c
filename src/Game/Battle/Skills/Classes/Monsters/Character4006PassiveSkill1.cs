namespace Vitrail.Battle;

/// <summary>
/// The jumping bomb. A scanning projectile sets it off when it touches a victim, or an obstacle once the bomb has jumped
/// for long enough. The manual events are the explosion.
/// </summary>
public sealed class Character4006PassiveSkill1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    /// <summary>Seconds of jumping in the bomb's whole life: what an interrupted jump has used is not given back.</summary>
    private const float SafeJumpTime = 1.12f;
    private const float ScanDepth = 0.2f;

    private static readonly SkillId[] JumpSkillIds = [new("4006_Skill1_1"), new("4006_Skill1_2")];

    private readonly int obstacleMask = Layers.Mask(
        nameof(EntityLayerName.Gate),
        nameof(EntityLayerName.HardBlock),
        nameof(EntityLayerName.SoftBlock)
    );
    private readonly List<BaseEvent> explosionEvents = [];
    private readonly List<Collider> obstacles = [];
    private ProjectileComponent? scanningProjectile;
    private float delay = SafeJumpTime;
    private bool hasExploded;

    /// <summary>The bomb dies in the step in which its explosion hits.</summary>
    protected override bool IsCasterMustBeAliveForDamageCalculation => false;

    private bool IsJumpSkillOngoing => Caster.FindOngoingSkill(JumpSkillIds[0]) != null || Caster.FindOngoingSkill(JumpSkillIds[1]) != null;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.trigger is ManualTrigger)
            explosionEvents.Add(skillEvent);
    }

    public override void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Skills.Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    )
    {
        if (projectile == scanningProjectile)
            Explode();
        else
            base.OnProjectileHitTargets(projectile, hitTargets, weights, impactPositions);
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        var launched = base.LaunchProjectiles(skillEvent);
        if (skillEvent.trigger is not ManualTrigger)
            scanningProjectile = launched.FirstOrDefault();
        return launched;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (hasExploded)
            KillCaster();
        else if (IsJumpSkillOngoing && (delay -= dt) <= 0 && TouchesObstacle())
            Explode();
    }

    private bool TouchesObstacle()
    {
        if (scanningProjectile?.Collider.CurrentHitBox is not CastProjectileAction.BoxShape box)
            return false;
        obstacles.Clear();
        Collisions.FindInBox(scanningProjectile.Movement.Position + Vector2.Down * ScanDepth, box.size / 2, 0, obstacleMask, obstacles);
        return obstacles.Count > 0;
    }

    private void Explode()
    {
        if (hasExploded)
            return;
        hasExploded = true;
        foreach (var explosion in explosionEvents)
            Trigger(explosion);
    }
}
