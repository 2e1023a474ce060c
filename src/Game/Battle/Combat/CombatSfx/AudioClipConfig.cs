/*
 * Describes one clip; SfxPlayer hands its pitch on as playback speed.
 */
namespace Vitrail.Battle;

public class AudioClipConfig
{
    public string audioPath = "";
    public float volume = 1;
    public float pitch = 1;
}
