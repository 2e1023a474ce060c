/*
 * Runs an EmitterSkill from simpler settings and ties effects to a joint on its projectiles. Once
 * the body of a launched projectile has loaded, its animation starts and its joint becomes the
 * target. Effects produced while that joint is live are kept as followers and set to its position
 * and rotation on each update. A later projectile takes over all followers.
 */
namespace Vitrail.Battle;

/// <summary>Emits projectiles that join in the caster's clip. Later effects follow a joint of the latest one.</summary>
public sealed class Character40011Skill3(DefaultSkill.Dependencies dependencies)
    : EmitterSkill(dependencies, ToEmitter(dependencies.Extras<Info>().emitter))
{
    private const string SpawnState = "Spawn";
    private const string ShakeState = "shake";

    private readonly List<Vfx> followers = [];
    /// <summary>
    /// Set together with the joint, whose use depends on this projectile not being destroyed.
    /// </summary>
    private ProjectileComponent? carrier;
    private Transform? joint;

    /// <summary>The object of a destroyed projectile is back in the pool.</summary>
    private Transform? LiveJoint => carrier is { IsDestroyed: false } ? joint : null;

    protected override IReadOnlyList<ProjectileComponent> LaunchProjectiles(BaseEvent skillEvent)
    {
        var launched = base.LaunchProjectiles(skillEvent);
        // Only the first projectile of a launch is used. Its body may load later, hence the
        // callback.
        if (launched is [var projectile, ..])
            projectile.Body.GetCreationPromise().Done(() => OnProjectileLoaded(projectile));
        return launched;
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        // An effect produced without a live joint stays where the base put it and is not picked up
        // later.
        if (element is not Vfx vfx || LiveJoint == null)
            return;
        followers.Add(vfx);
        PlaceFollowers();
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        PlaceFollowers();
    }

    /// <summary>
    /// Static because it runs for the base constructor's argument. The count also sets the density
    /// of the launch angle.
    /// </summary>
    private static Emitter ToEmitter(SpawnEmitter settings) =>
        new()
        {
            waitTime = Seconds(settings.activeFrame),
            count = settings.count,
            interval = settings.interval,
            intervalRandomness = settings.intervalRandomness,
            launchAngle = new() { density = settings.count },
        };

    private void OnProjectileLoaded(ProjectileComponent projectile)
    {
        if (projectile.Body.SceneObject is not { } body)
            return;
        if (body.GetInChildren<StateAnimator>() is { } animator)
        {
            // Starting at the clip's current time keeps a projectile that loads midway in step;
            // without a clip it starts at 0.
            var clip = Caster.SceneObject.GetInChildren<ClipPlayer>()?.Find(Context.Asset.animationName ?? "");
            animator.Play(SpawnState, layer: 0, clip?.NormalizedTime ?? 0);
            animator.Play(ShakeState, layer: 1);
        }
        // The last match decides. If the body lacks that joint, following stops until another
        // projectile provides one.
        foreach (var skillEvent in PendingEventFrames)
            if (skillEvent.action is VfxAction { baseVfx: VfxAction.SpawnTemplateVfx { attachment: VfxAction.JointAttachment attachment } })
                (carrier, joint) = (projectile, body.FindDeepChild(attachment.jointName)?.Transform);
    }

    private void PlaceFollowers()
    {
        // Without a live joint the followers keep their last place.
        if (LiveJoint is not { } target)
            return;
        foreach (var vfx in followers)
            vfx.SetVfxPosition(target.Position, target.Rotation);
    }

    /// <summary>
    /// Hides the base class's Info, so the constructor argument above reads these settings.
    /// </summary>
    public new class Info
    {
        public SpawnEmitter emitter = new();
    }

    public class SpawnEmitter
    {
        /// <summary>
        /// A frame number, converted to seconds for the emitter's wait time.
        /// </summary>
        public int activeFrame;
        public int count;

        /// <summary>Seconds.</summary>
        public float interval;
        public float intervalRandomness;
    }
}
