/*
 * Starts loading the destroy effects when it is constructed, so that Play can show one without
 * waiting. Templates are kept by lifetime, and Play takes the lifetime whose effect is wanted.
 * Instances come from the shared effect pool and return to it after their time to live.
 */
namespace Vitrail.Battle;

/// <summary>Loads the destroy effects of a projectile's lifetimes. If one fails to load, none is played.</summary>
public sealed class ProjectileDestroyVfxComponent : PromiseComponent
{
    private readonly ProjectileComponent projectile;
    private readonly Dictionary<CastProjectileAction.Lifetime, Promise<SceneObject?>> templateByLifetime = [];
    private readonly Promise creationPromise;

    public ProjectileDestroyVfxComponent(ProjectileComponent projectile)
    {
        this.projectile = projectile;
        // Lifetimes without a template path get no entry, and Play then does nothing for them.
        foreach (var lifetime in projectile.Lifetimes)
            if (lifetime.destroyVfx.templatePath is { Length: > 0 } path)
                templateByLifetime[lifetime] = ResourceLoaderPromise.Load<SceneObject>(
                    path,
                    ResourceContext.Dungeon,
                    ResourceLoadMode.Async
                );
        creationPromise = Promise.All(templateByLifetime.Values).Catch(OnLoadFailed);
    }

    public Promise GetCreationPromise() => creationPromise;

    public void Play(CastProjectileAction.Lifetime lifetime)
    {
        // An effect that is still loading, or that loaded as null, is skipped instead of delayed.
        if (templateByLifetime.GetValueOrDefault(lifetime) is not { IsResolved: true, Value: { } template })
            return;
        var pool = SimplePoolVfx.Instance;
        var effect = pool.InstantiateObject(template);
        effect.Transform.Position = projectile.Movement.Position;
        if (projectile.Trajectory.ShowTrajectoryDirection().X < 0)
            effect.Get<ParticleRotation>()?.Flip();
        Tasks.WaitThenInvoke(lifetime.destroyVfx.timeToLive, () => pool.ReturnPool(effect), effect);
    }

    private void OnLoadFailed(Exception error)
    {
        // One failure empties the whole table, so later calls to Play find no template, even for
        // those that loaded.
        templateByLifetime.Clear();
        DLog.LogError($"Skill {projectile.IdOfParentSkill} error");
        DLog.LogException(error);
    }
}
