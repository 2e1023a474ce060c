/*
 * Describes the clip to play; the play method is stored as the name of an enum member, which
 * ShowPlayMethod parses anew on each call.
 */
namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Plays a clip on the carrier.</summary>
public class PlayAnimationModifierConfig() : BaseModifierConfig(ModifierType.PlayAnimation)
{
    public string name;
    public float speed = 1;
    public int startFrame;
    public string playMethod = nameof(PlayMethod.Play);
    public float crossfadeLength;

    public PlayMethod ShowPlayMethod() => playMethod.Parse<PlayMethod>();
}
