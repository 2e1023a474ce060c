namespace Vitrail.Battle;

public partial class DefaultSkill
{
    public override void OnProjectileHitObstacles(ProjectileComponent projectile, IReadOnlyList<SceneObject> obstacles) { }

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent) => throw NotBuilt.Yet();
}
