/*
 * Carries out one-shot feedback: an animation on the target, a pooled impact effect or a camera
 * shake. The methods read what they need from a config or their arguments and keep no state. For
 * effects the path runs from PlayImpactVfx through Show to Obtain. Show also schedules the return
 * to the pool, while a direct caller of Obtain must return the instance itself.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>The kinds that act at once and leave no running modifier.</summary>
internal static class InstantEffects
{
    public static void PlayAnimation(PlayAnimationModifierConfig config, Entity target)
    {
        var animation = target.GetComponent<AnimationComponent>()!.Animation!;
        var method = config.ShowPlayMethod();
        animation.PlayAnimation(config.name, config.speed, method, config.crossfadeLength);
        // startFrame counts only for these two methods; with another one the clip starts where
        // PlayAnimation puts it.
        if (method is PlayMethod.Play or PlayMethod.ForcePlay)
            animation.JumpToFrame(config.startFrame);
    }

    public static void PlayImpactVfx(ImpactVfxModifierConfig config, Entity caster, Entity target, Vector2 position)
    {
        if (Show(config.vfxTemplatePath, position, config.timeToLiveInSeconds) is not { } effect)
            return;
        if (target.GetComponent<EntitySceneObjectComponent>()?.SceneObject is { } body)
            Effects.TakeColors(effect, body);
        // A caster without a MovementComponent yields null here, which is not Left, so the effect
        // keeps its rotation.
        if (caster.GetComponent<MovementComponent>()?.FacingDirection == Direction.Left)
            effect.Get<ParticleRotation>()?.Flip();
    }

    public static void ShakeCamera(CameraShakeFxConfig config, Skills.Environment environment) =>
        environment.ShakeCamera(
            new()
            {
                strength = config.strength,
                duration = config.duration,
                vibrato = config.vibrato,
                smoothness = config.smoothness,
                randomness = config.randomness,
                useRandomInitialAngel = config.useRandomInitialAngel,
                rotation = config.rotation,
            }
        );

    /// <summary>Shows a pooled effect for some seconds. Returns null when there is no template.</summary>
    public static SceneObject? Show(string templatePath, Vector3 position, float seconds)
    {
        if (Obtain(templatePath, position) is not { } effect)
            return null;
        // The return is already scheduled, so callers may recolor or flip the effect but must not
        // return it again.
        Tasks.WaitThenInvoke(seconds, () => SimplePoolVfx.Instance.ReturnPool(effect), effect);
        return effect;
    }

    /// <summary>Takes an effect from the pool; the caller returns it. Null when there is no template.</summary>
    public static SceneObject? Obtain(string templatePath, Vector3 position)
    {
        // An empty path and an unknown template both end as null, so callers need a single check.
        if (templatePath.Length == 0 || TemplateUtils.LoadTemplate(templatePath) is not { } template)
            return null;
        var effect = SimplePoolVfx.Instance.InstantiateObject(template);
        effect.Transform.Position = position;
        return effect;
    }
}
