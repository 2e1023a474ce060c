/*
 * Holds the audio path and playback settings of a timeline's sound.
 */
namespace Vitrail.Battle;

public class SoundAction() : BaseAction(ActionType.Sound)
{
    public string audioPath = "";
    public float volume = 1;
    public bool loop;
    public float pitch = 1;
}
