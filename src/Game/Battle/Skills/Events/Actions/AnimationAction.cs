/*
 * Holds the settings of a clip, with play method and requirement kept as text that is parsed into
 * its enum on each call of the Show methods.
 */
namespace Vitrail.Battle;

/// <summary>Plays a clip of the caster.</summary>
public class AnimationAction() : BaseAction(ActionType.Animation)
{
    public string name;
    public float speed = 1;
    public int startFrame;
    public string playMethod = nameof(PlayMethod.Play);
    public float crossfadeLength;
    public string requirement = nameof(JumpAction.Requirement.Any);

    public PlayMethod ShowPlayMethod() => playMethod.Parse<PlayMethod>();

    public JumpAction.Requirement ShowRequirement() => requirement.Parse<JumpAction.Requirement>();
}
