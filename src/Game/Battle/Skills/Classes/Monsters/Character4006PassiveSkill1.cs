using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A jumping bomb. It explodes when its scanning projectile hits somebody or a jump meets an obstacle, and dies of it.</summary>
public sealed class Character4006PassiveSkill1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private const float ProbeDepth = 0.2f;

    private static readonly SkillId[] JumpSkillIds = [new("4006_Skill1_1"), new("4006_Skill1_2")];

    private readonly int obstacleMask =
        EntityLayerName.Gate.ToLayerMask() | EntityLayerName.HardBlock.ToLayerMask() | EntityLayerName.SoftBlock.ToLayerMask();
    private readonly List<Collider> obstacles = [];
    private ProjectileComponent? scanningProjectile;
    private bool hasExploded;

    /// <summary>Seconds of jumping, over the caster's whole life, in which obstacles are harmless.</summary>
    private float delay = 1.12f;

    /// <summary>The explosion hits in the step in which the caster dies.</summary>
    protected override bool IsCasterMustBeAliveForDamageCalculation => false;

    private bool IsJumpSkillOngoing
    {
        get
        {
            foreach (var id in JumpSkillIds)
                if (Caster.FindOngoingSkill(id) != null)
                    return true;
            return false;
        }
    }

    public override void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    )
    {
        base.OnProjectileHitTargets(projectile, hitTargets, weights, impactPositions);
        Explode();
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        var launched = base.LaunchProjectiles(skillEvent);
        if (skillEvent != FindManualEvent<CastProjectileAction>())
            scanningProjectile = launched.FirstOrDefault();
        return launched;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (hasExploded)
            Suicide();
        else if (IsJumpSkillOngoing && (delay -= dt) <= 0 && ProbeObstacles())
            Explode();
    }

    private bool ProbeObstacles()
    {
        if (scanningProjectile is not { IsDestroyed: false, Collider.CurrentHitBox: CastProjectileAction.BoxShape box } scan)
            return false;
        scan.Movement.Position += Vector2.Down * ProbeDepth;
        obstacles.Clear();
        Collisions.FindInBox(scan.Movement.Position, box.size / 2, 0, obstacleMask, obstacles);
        return obstacles.Count > 0;
    }

    private void Explode()
    {
        if (hasExploded || FindManualEvent<CastProjectileAction>() is not { } explosionEvent)
            return;
        hasExploded = true;
        Trigger(explosionEvent);
    }

    private void Suicide()
    {
        if (Entity.GetComponent<HealthComponent>()!.IsAlive)
            KillCaster();
    }
}
