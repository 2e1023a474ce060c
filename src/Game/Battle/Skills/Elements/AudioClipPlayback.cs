namespace Vitrail.Battle;

/// <summary>A sound of a skill. An interruption stops it; the normal end of the skill stops only a loop.</summary>
public sealed class AudioClipPlayback : Loopable
{
    private readonly Skills.Environment environment;
    private readonly bool loops;
    private SoundClip? clip;
    private double elapsed;
    private bool isInterrupted;

    public AudioClipPlayback(SoundAction action, Skills.Environment environment)
    {
        this.environment = environment;
        loops = action.loop;
        environment.PlaySfx(action.audioPath, action.volume, action.loop, action.pitch, OnLoaded);
    }

    public bool IsFinished => isInterrupted || (!loops && clip != null && elapsed >= clip.Length);
    public bool EndsWithSkill => loops;

    public void Update(float dt) => elapsed += dt;

    public void LateUpdate(float dt) { }

    public void Interrupt()
    {
        if (isInterrupted)
            return;
        isInterrupted = true;
        if (clip != null)
            environment.StopSfx(clip);
    }

    private void OnLoaded(SoundClip loaded)
    {
        clip = loaded;
        if (isInterrupted)
            environment.StopSfx(loaded);
    }
}
