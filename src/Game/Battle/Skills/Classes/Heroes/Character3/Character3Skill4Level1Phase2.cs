namespace Vitrail.Battle;

/// <summary>Teleports the hero to the mark of the oldest running first phase, behind its target. Without a first phase it ends.</summary>
public class Character3Skill4Level1Phase2(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private static readonly SkillId Phase1Id = new(3, SkillCategory.Skill, 4, 1);

    private readonly Info info = dependencies.Extras<Info>();
    private Character3Skill4Level1Phase1? marker;
    private float preparingElapsed;
    private bool hasTeleported;

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (hasTeleported)
            return;
        if (marker == null)
        {
            var oldest = FindOldestFirstPhase();
            if (oldest == null)
                Caster.InterruptSkill(this);
            if (oldest is not { IsTeleportAvailable: true })
                return;
            marker = oldest;
        }
        preparingElapsed += dt;
        if (preparingElapsed >= Seconds(info.activeFrame))
            Teleport(marker);
    }

    private Character3Skill4Level1Phase1? FindOldestFirstPhase() =>
        Caster.FindOngoingSkills(Phase1Id).OfType<Character3Skill4Level1Phase1>().Reverse().MaxBy(each => each.Elapsed);

    private void Teleport(Character3Skill4Level1Phase1 phase1)
    {
        hasTeleported = true;
        TriggerEventWithId(info.startEvent);
        Caster.InterruptSkill(phase1);
        var destination = phase1.TeleportPosition;
        if (phase1.HitTarget is { } target)
            destination += target.Mirrored(info.offset with { X = -MathF.Abs(info.offset.X) });
        Caster.DisplaceBy(destination - (Vector2)Caster.Position);
        TriggerEventWithId(info.endEvent);
    }

    public class Info
    {
        /// <summary>Counts from when a mark is found.</summary>
        public int activeFrame;

        /// <summary>From the marked target; x is the distance behind it.</summary>
        public Vector2 offset;

        /// <summary>The event ids that fire before and after the teleport.</summary>
        public int startEvent;
        public int endEvent;
    }
}
