namespace Vitrail.Battle;

/// <summary>Plays a clip on the caster if its grounded state matches the clip's condition.</summary>
public sealed class AnimationPlayback : ImmediatelyFinishedLoopable
{
    public AnimationPlayback(AnimationAction action, Skills.Character caster)
    {
        if (!caster.Meets(action.ShowRequirement()))
            return;
        var animation = caster.Entity.GetComponent<AnimationComponent>()!.Animation!;
        var method = action.ShowPlayMethod();
        animation.PlayAnimation(action.name, action.speed, method, action.crossfadeLength, action.startFrame, reverseNormalizedTime: true);
        if (action.speed > 0 && method is PlayMethod.Play or PlayMethod.ForcePlay)
            animation.JumpToFrame(action.startFrame);
    }
}
