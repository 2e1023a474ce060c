/*
 * Starts a sound on construction and stops a looping one on Interrupt, even when the clip arrives
 * only after that.
 */
namespace Vitrail.Battle;

/// <summary>A sound of a skill. A loop ends with the skill, in whatever way that ends; a single sound rings out.</summary>
public sealed class AudioClipPlayback : Loopable
{
    private readonly Skills.Environment environment;
    private readonly bool loops;
    private SoundClip? clip;
    private double elapsed;
    private bool isStopped;

    public AudioClipPlayback(SoundAction action, Skills.Environment environment)
    {
        this.environment = environment;
        loops = action.loop;
        environment.PlaySfx(action.audioPath, action.volume, action.loop, action.pitch, OnLoaded);
    }

    /// <summary>
    /// Until the clip has loaded its length is unknown, so a single sound can't finish by time;
    /// elapsed counts from construction, not from the load.
    /// </summary>
    public bool IsFinished => isStopped || (!loops && clip != null && elapsed >= clip.Length);
    public bool EndsWithSkill => loops;

    public void Update(float dt) => elapsed += dt;

    public void LateUpdate(float dt) { }

    public void Interrupt()
    {
        if (isStopped)
            return;
        isStopped = true;
        if (loops && clip != null)
            environment.StopSfx(clip);
    }

    private void OnLoaded(SoundClip loaded)
    {
        clip = loaded;
        // Interrupt came before the clip did and had nothing to stop, so the loop is stopped here.
        if (loops && isStopped)
            environment.StopSfx(loaded);
    }
}
