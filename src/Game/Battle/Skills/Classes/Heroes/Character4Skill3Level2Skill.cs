namespace Vitrail.Battle;

/// <summary>A throw that a second press calls back. It ends when a projectile has returned to the caster.</summary>
public sealed class Character4Skill3Level2Skill : DefaultSkill
{
    private IReadOnlyList<ProjectileComponent> projectiles = [];

    public Character4Skill3Level2Skill(Dependencies dependencies)
        : base(dependencies)
    {
        var cooldownEventId = Context.Extras<Info>().eventId;
        // At once, because the same event may end the skill before its next update.
        TriggerEventId += trigger =>
        {
            if (trigger.id == cooldownEventId)
                ConsumeNow(Resource.Name.Cooldown);
        };
    }

    public override bool IsFinish =>
        base.IsFinish
        || projectiles.Any(projectile => projectile.FindLifeTimeLogic(CastProjectileAction.LifetimeType.ContactCaster) is { IsDead: true });

    /// <summary>Ends the projectiles of the latest launch that have a forced-exit lifetime.</summary>
    public void ForceEndCastProjectilePhase()
    {
        foreach (var projectile in projectiles)
            projectile.ForceEndPhase();
    }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent) =>
        projectiles = base.LaunchProjectiles(skillEvent);

    public class Info
    {
        /// <summary>The end-of-lifetime event that starts the cooldown.</summary>
        public int eventId = 2;
    }
}
