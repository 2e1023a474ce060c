namespace Vitrail.Battle;

/// <summary>Opens two projectiles tagged "portal", spans the "bridge" effect between them, and limits its hits to that span.</summary>
public class Character3Skill3Level3(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly List<ProjectileMovementComponent> portals = [];

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        var launched = base.LaunchProjectiles(skillEvent);
        if (launched is not [var projectile, ..])
            return launched;
        if (skillEvent.tag == "portal")
            portals.Add(projectile.Movement);
        else if (portals is [var entry, var exit, ..])
            Shorten(projectile, Math.Max(0, Caster.Mirrored(exit.Position - entry.Position).X));
        return launched;
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (skillEvent.tag != "bridge" || portals.Count < 2 || element is not Vfx { SpawnedObject.Children: [var start, var end, ..] })
            return;
        start.Transform.Position = portals[0].Position;
        end.Transform.Position = portals[1].Position;
    }

    /// <summary>The new box reaches back from the caster, who stands at the second portal by then.</summary>
    private void Shorten(ProjectileComponent projectile, float span)
    {
        if (projectile.Collider.ShowHitBoxAtProjectileAge(0) is not CastProjectileAction.BoxShape box || span >= box.size.X)
            return;
        var shortened = new CastProjectileAction.BoxShape
        {
            frame = box.frame,
            pivot = box.pivot,
            size = box.size with { X = span },
            pivotRelativePosition = box.pivotRelativePosition with { X = -span },
        };
        projectile.Collider.OverrideHitBoxShape([shortened]);

        // The projectile was spawned at the centre of the old box.
        projectile.Movement.Position += Caster.Mirrored(
            shortened.ShowRelativePositionOfCenterPivot() - box.ShowRelativePositionOfCenterPivot()
        );
    }
}
