/*
 * Runs a grab as a chain of phases that OnLateUpdate advances. The first timeline effect with a
 * clip player becomes the long tongue and starts Extend. A hit in that phase leads to Wrap, where
 * a second tongue is laid on the target, then to Pull, which moves the victim to the caster, and
 * to Release, which waits for the unwrapping clip. Without a hit, Extend itself retracts the
 * tongue and ends. The callbacks for hits and effects set the fields that the later phases read.
 */
using Vitrail.Battle.ModifierConfigs;
using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>
/// Shoots out a tongue, wraps it around the target and pulls the victim in. The tongue is an effect, but the hit box
/// and the grab look for their joints on the caster: two proxies there follow the tongue's joints of the same names.
/// </summary>
public sealed class Character60021Skill3 : DefaultSkill
{
    /// <summary>
    /// The part of tongueLength that counts as full reach: 9.3 units give 8.37.
    /// </summary>
    private const float ExtendedShare = 0.9f;
    private const float UnwrappedShare = 0.8f;

    private readonly Info info;
    private readonly Transform? proxyWeaponJoint;
    private readonly Transform? proxyRagdollJoint;
    private Phase phase;
    private Tongue? tongue;
    private Tongue? wrapTongue;
    private ClipState? unwrapClip;
    private Character? hitTarget;
    private Vector2 targetPositionWhenGotHit;
    private Vector2 wrapBaseOffset;
    private Vector2 wrapOffset;
    private Vector3 originalWrapTongueScale;
    private float hitDistance;
    private float extensionElapsed;
    private float wrapElapsed;
    private float pullElapsed;
    private bool isRecoveryAfterMiss;

    public Character60021Skill3(Dependencies dependencies)
        : base(dependencies)
    {
        info = dependencies.Extras<Info>();
        // The proxies take the joint names that the projectile actions ask for, and the same names
        // later find the matching joints in the tongue. Without a name there is no proxy, and the
        // steps that move it do nothing.
        proxyWeaponJoint = FindOrCreateProxy(FindWeaponJointName(dependencies));
        proxyWeaponJoint?.LocalPosition = Vector3.Zero;
        proxyRagdollJoint = FindOrCreateProxy(FindRagdollJointName(dependencies));
    }

    private enum Phase
    {
        Startup,
        Extend,
        Wrap,
        Pull,
        Release,
        End,
    }

    private Vector2 Facing => Caster.FacingDirection.ToNormalizedVector2();

    public override void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    )
    {
        base.OnProjectileHitTargets(projectile, hitTargets, weights, impactPositions);
        // The first hit during Extend chooses the victim. Later hits still reach the base class,
        // but cannot restart the wrap or change the target.
        if (phase != Phase.Extend || tongue?.Root is not { } root)
            return;
        phase = Phase.Wrap;
        hitTarget = hitTargets[0];
        targetPositionWhenGotHit = hitTarget.Position;
        // Only the horizontal distance counts, so a difference in height does not change how far
        // the tongue seems to reach.
        hitDistance = MathF.Abs(targetPositionWhenGotHit.X - root.Position.X);
        // The manual effect comes back through OnLoopableElementProduction, which passes it to
        // BeginWrap.
        TriggerIfAny(FindManualEvent<VfxAction>());
        TriggerEventWithId(info.hitTargetEventId);
    }

    protected override void OnLoopableElementProduction(BaseEvent skillEvent, Loopable element)
    {
        base.OnLoopableElementProduction(skillEvent, element);
        if (element is not Vfx vfx || vfx.SpawnedObject?.GetInChildren<ClipPlayer>() is not { } player)
            return;
        // The test for null keeps the first tongue: a later timeline effect neither replaces it
        // nor sets the phase back to Extend.
        if (skillEvent.trigger is TimelineTrigger && tongue == null)
            (tongue, phase) = (new(vfx, player, Caster.FacingDirection, info.extensionSpeedScale), Phase.Extend);
        else if (skillEvent.trigger is ManualTrigger)
            BeginWrap(
                new(vfx, player, Caster.FacingDirection, speed: 1),
                (VfxAction.SpawnTemplateVfx)((VfxAction)skillEvent.action).baseVfx
            );
    }

    /// <summary>
    /// One phase is handled per frame, so a phase set here starts its work on the next. Wrap and
    /// Pull can rely on hitTarget because the hit that leads to them sets it.
    /// </summary>
    protected override void OnLateUpdate(float dt)
    {
        base.OnLateUpdate(dt);
        if (phase == Phase.Extend)
            Extend(dt);
        else if (phase == Phase.Wrap)
            Wrap(hitTarget!, dt);
        else if (phase == Phase.Pull)
            Pull(hitTarget!, dt);
        else if (phase == Phase.Release)
            Release();
    }

    private static IEnumerable<CastProjectileAction> ProjectileActions(Dependencies dependencies) =>
        dependencies
            .Asset.eventCollection.SelectMany(each => each.events, (_, skillEvent) => skillEvent.action)
            .OfType<CastProjectileAction>();

    /// <summary>
    /// If several melee projectiles follow a joint, the last one decides. Null means that none
    /// does.
    /// </summary>
    private static string? FindWeaponJointName(Dependencies dependencies) =>
        ProjectileActions(dependencies)
            .Select(action => (action.projectile as MeleeProjectile)?.anchor)
            .OfType<JointAnchorFollower>()
            .LastOrDefault()
            ?.joint;

    private static string? FindRagdollJointName(Dependencies dependencies) =>
        ProjectileActions(dependencies)
            .SelectMany(action => action.EnabledModifiers.GetValueOrDefault(OnHitPhase.Damaged, []))
            .OfType<RagdollModifierConfig>()
            .LastOrDefault()
            ?.parentJointName;

    /// <summary>
    /// A joint that the figure already has is used as the proxy itself; otherwise an empty object
    /// of that name is added under the caster.
    /// </summary>
    private Transform? FindOrCreateProxy(string? name) =>
        string.IsNullOrEmpty(name)
            ? null
            : (Caster.SceneObject.FindDeepChild(name) ?? SceneObject.Create(name, Caster.SceneObject)).Transform;

    private void Extend(float dt)
    {
        extensionElapsed += dt;
        FollowAhead(proxyWeaponJoint);
        FollowAhead(proxyRagdollJoint);
        // By the defaults the retracting clip starts at frame 15 and the effect is interrupted
        // after frame 18. The flag makes sure that the clip is started first, even if one long
        // frame skips past both times.
        var sinceRecovery = Elapsed - Seconds(info.ifMissThenRecoveryAt);
        if (isRecoveryAfterMiss && sinceRecovery > Seconds(info.ifMissDestroyVfxAfter))
        {
            tongue!.Interrupt();
            phase = Phase.End;
        }
        else if (!isRecoveryAfterMiss && sinceRecovery >= 0)
        {
            isRecoveryAfterMiss = true;
            tongue!.Play(info.pullAnim);
        }
    }

    /// <summary>A joint that is still behind the mouth counts as being at the mouth.</summary>
    private void FollowAhead(Transform? proxy)
    {
        if (proxy == null || tongue!.JointPosition(proxy.Owner.Name) is not { } joint)
            return;
        Vector2 mouth = tongue.Root!.Position;
        // Facing right with the mouth at x = 2, a joint at 1.5 gives -0.5 and is put at the mouth;
        // one at 3 is used as it is.
        proxy.Position = Vector2.Dot(joint - mouth, Facing) < 0 ? mouth : joint;
    }

    private void BeginWrap(Tongue wrap, VfxAction.SpawnTemplateVfx config)
    {
        wrapTongue = wrap;
        originalWrapTongueScale = wrap.Root!.LocalScale;
        // Wrap and Pull set the position of the effect themselves, so its configured offset is
        // kept here and added again.
        wrapBaseOffset = Caster.Mirrored((config.attachment as VfxAction.RelativePositionAttachment)?.relativePosition ?? Vector2.Zero);
    }

    private void Wrap(Character target, float dt)
    {
        wrapElapsed += dt;
        proxyRagdollJoint?.Position = targetPositionWhenGotHit;
        // The extension time stopped growing at the hit, so the wrap time is added to let the
        // tongue finish extending.
        var extension = Numbers.Progress(
            extensionElapsed + wrapElapsed,
            Seconds(info._90LengthExtensionDuration) / info.extensionSpeedScale
        );
        // With the default length and a full extension, a hit at 4.185 units gives a reach of 0.5.
        var reach = Numbers.Progress(hitDistance, info.tongueLength * ExtendedShare * extension);
        tongue!.SetClippingPlane(target.Position, -Facing);
        // By the defaults a reach of 0 cuts off 0.8 and a reach of 1 cuts off 0.1. At 0.6 it is
        // 0.32 + 0.02 = 0.34. The root needs a reach of at most 1.
        tongue.SetCutoff(info.alphaCutoffStart * (1 - reach) + info.alphaCutoffExtra * (1 - MathF.Sqrt(1 - reach * reach)));
        wrapOffset = wrapBaseOffset + info.wrapOffsetExtra * reach;
        wrapTongue?.Root?.Position = (Vector2)target.Position + wrapOffset;
        wrapTongue?.Root?.LocalScale = originalWrapTongueScale * (1 + reach * (info.wrapScale - 1));
        if (wrapElapsed < Seconds(info.wrapDuration))
            return;
        phase = Phase.Pull;
        tongue.Play(info.pullAnim);
    }

    private void Pull(Character target, float dt)
    {
        pullElapsed += dt;
        FollowBack(proxyRagdollJoint);
        var progress = Numbers.Progress(pullElapsed, Seconds(info.pullDuration));
        var destination = (Vector2)Caster.Position + Caster.Mirrored(info.pullDestinationOffset);
        // The share applies to the distance that is left, not to the whole. From 6 units away,
        // progress of 1/3, 2/3 and 1 leaves 4, then 1.33, then 0. The destination is worked out
        // each frame, so a moving caster is followed.
        target.DisplaceBy((destination - (Vector2)target.Position) * progress);
        wrapTongue?.Root?.Position = (Vector2)target.Position + wrapOffset;
        if (progress < 1)
            return;
        phase = Phase.Release;
        unwrapClip = wrapTongue?.Play(info.unwrapAnim);
        tongue!.Interrupt();
    }

    /// <summary>The retracting joint takes the victim along once it has passed the place of the hit.</summary>
    private void FollowBack(Transform? proxy)
    {
        if (proxy == null || tongue!.JointPosition(proxy.Owner.Name) is not { } joint)
            return;
        // With the caster at x = 0 and the hit at 6, a joint at 7 gives a negative product and the
        // proxy stays; at 5 it follows.
        if (Vector2.Dot((Vector2)Caster.Position - targetPositionWhenGotHit, joint - targetPositionWhenGotHit) >= 0)
            proxy.Position = joint;
    }

    private void Release()
    {
        // A missing clip, or one that is no longer enabled, does not match, so the wrapping tongue
        // is then ended at once.
        if (unwrapClip is { Enabled: true, NormalizedTime: < UnwrappedShare })
            return;
        wrapTongue?.Interrupt();
        phase = Phase.End;
    }

    /// <summary>Times are frames.</summary>
    public class Info
    {
        public float tongueLength = 9.3f;

        /// <summary>Stored, but without effect: the wrapping tongue starts with its effect's first clip.</summary>
        public string wrapAnim = "";
        public string unwrapAnim = "";

        /// <summary>The clip in which the long tongue retracts, after a hit or a miss.</summary>
        public string pullAnim = "";
        public int _90LengthExtensionDuration = 2;

        /// <summary>The share of the tongue that is cut off for a victim at the mouth.</summary>
        public float alphaCutoffStart = 0.8f;

        /// <summary>The same for a victim at full reach.</summary>
        public float alphaCutoffExtra = 0.1f;
        public int hitTargetEventId = -1;

        /// <summary>The size and the extra offset of the wrapping tongue at full reach.</summary>
        public float wrapScale = 0.8f;
        public Vector2 wrapOffsetExtra = new(0, 1);
        public int wrapDuration = 13;
        public int pullDuration = 3;

        /// <summary>From a caster who faces right.</summary>
        public Vector2 pullDestinationOffset;
        public float extensionSpeedScale = 1;
        public int ifMissThenRecoveryAt = 15;
        public int ifMissDestroyVfxAfter = 3;
    }
}
