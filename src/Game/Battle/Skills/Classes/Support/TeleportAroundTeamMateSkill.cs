using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Fires its teleport event whenever the caster has spent enough time far from its teammate.</summary>
public class TeleportAroundTeamMateSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private readonly Character? teamMate = dependencies.Environment.FindNearest(
        dependencies.Caster,
        FindingFilter.ExcludeMe,
        FindingFilter.ExcludeEnemies
    );
    private BaseEvent? teleportEvent;
    private float separatedElapsed;

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.action is TeleportAction)
            teleportEvent = skillEvent;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (teamMate == null || MathF.Abs(Caster.Position.X - teamMate.Position.X) <= info.distance)
            return;
        separatedElapsed += dt;
        if (separatedElapsed < info.time)
            return;
        separatedElapsed = 0;
        TriggerIfAny(teleportEvent);
    }

    public class Info
    {
        /// <summary>The horizontal distance beyond which time counts.</summary>
        public float distance = 13;

        /// <summary>Seconds. They add up, even if the two meet in between.</summary>
        public float time = 3;
    }
}
