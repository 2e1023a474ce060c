using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Chooses the idle clip that matches how the caster is turned.</summary>
public sealed class Character50000SkillGuardBreak1_0(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        var info = Context.Extras<Info>();
        var yaw = caster.SceneObject.Get<DrawnTurn>()?.Degrees ?? Movement.Orientation.Euler.Y;
        // The nearest of 45, 90 and 135 degrees, not measured around the circle.
        var (clip, crossfade) = yaw switch
        {
            < 67.5f => (info.idleAnim9, info.crossfade9),
            <= 112.5f => (info.idleAnim12, info.crossfade12),
            _ => (info.idleAnim3, info.crossfade3),
        };
        var animation = Entity.GetComponent<AnimationComponent>()!.Animation!;
        animation.OverrideIdleAnimation(clip);
        animation.OverrideIdleCrossfadeLengthOnce(crossfade);
    }

    /// <summary>Named by the hours of a clock: 9 is a turn of 45 degrees, 12 of 90, 3 of 135. Cross-fades are seconds.</summary>
    public class Info
    {
        public string idleAnim9 = "";
        public float crossfade9;
        public string idleAnim12 = "";
        public float crossfade12;
        public string idleAnim3 = "";
        public float crossfade3;
    }
}
