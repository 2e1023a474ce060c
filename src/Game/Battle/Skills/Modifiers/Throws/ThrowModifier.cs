using Vitrail.Battle.ModifierConfigs;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>The steps that knockdowns and blasts share: rise, fall, land, lie and get up.</summary>
/// <param name="nominalDuration">Seconds, for status timers; the throw ends when the target is up again.</param>
public abstract class ThrowModifier<TConfig>(
    ThrowInfo<TConfig> info,
    ModifierContext context,
    AnimationName.ThrowAnimations clips,
    float nominalDuration
) : AirborneModifier(info, context, new DurationBasedLifetime(nominalDuration, manuallyControlEnd: true))
    where TConfig : ThrowModifierConfig
{
    private readonly ThrowInfo<TConfig> info = info;
    private Request? flight;

    protected TConfig Config => info.Config;
    protected AnimationName.ThrowAnimations Clips => clips;

    /// <summary>Seconds on the ground; the stat may change while the target lies.</summary>
    protected float LieDuration => Config.timeToLie + (FindTargetStats(StatsType.ExtraLyingDuration)?.BakedFloatValue ?? 0);

    /// <summary>A throw that is replaced keeps its momentum; the movement of its successor takes over.</summary>
    public override void OnDetach(Character target)
    {
        base.OnDetach(target);
        flight?.Abort();
    }

    protected sealed override void OnDelayedAttachAsMain()
    {
        base.OnDelayedAttachAsMain();
        HitDirections.Apply(Caster, TargetMovement, Context.ProjectilePosition, info.MovementBehavior, info.FacingBehavior);
        Carrier.InterruptChannelingSkill();
        flight = TakeOff();
    }

    protected sealed override void OnUpdate(float dt)
    {
        if (IsApplied && !IsFinish)
            UpdateState(dt);
    }

    protected abstract Request TakeOff();

    /// <summary>May pass through several states in one call.</summary>
    protected abstract void UpdateState(float dt);

    protected void PlayFall() => Play(clips.FALL_LOOP, AnimationMix.UpperToFallLoop);

    protected void Land()
    {
        Play(clips.FALL_TO_LIE, AnimationMix.FallLoopToLie);
        Carrier.QueueAnimation(clips.LIE_LOOP);
        UndoOnExit(() => TargetAnimation.Unqueue(clips.LIE_LOOP));
        TriggerLandingEvents(info.Events);
    }

    protected void PlayGetUp()
    {
        if (!TargetHealth.IsAlive)
            return;
        TargetAnimation.Unqueue(clips.LIE_LOOP);
        Carrier.PlayAnimation(clips.LIE_TO_IDLE);
    }

    private void Play(string clip, AnimationMix mix)
    {
        var mixing = info.FindAnimMixing(mix);
        TargetAnimation.PlayAnimation(clip, 1, mixing.PlayMethod, mixing.CrossfadeLength);
    }
}
