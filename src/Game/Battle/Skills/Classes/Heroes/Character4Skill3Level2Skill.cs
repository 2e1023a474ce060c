namespace Vitrail.Battle;

/// <summary>A throw that a deliberate second press calls back. It ends when a projectile has returned to the caster.</summary>
public sealed class Character4Skill3Level2Skill : DefaultSkill
{
    /// <summary>Presses that follow each other faster come from a player who hits the button again and again.</summary>
    private const float MashingSeconds = 0.35f;

    private IReadOnlyList<ProjectileComponent> projectiles = [];
    private double lastPress = Clock.Time;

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

    /// <summary>The button was pressed while the throw is out.</summary>
    public void OnPressedAgain()
    {
        var isMashing = Clock.Time - lastPress < MashingSeconds;
        lastPress = Clock.Time;
        if (!isMashing)
            ForceEndCastProjectilePhase();
    }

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
