namespace Vitrail.Battle;

/// <summary>A sound of a skill. It falls silent when the skill is interrupted, not when it ends.</summary>
public sealed class AudioClipPlayback : Loopable
{
    private readonly Skills.Environment environment;
    private SoundClip? clip;
    private double elapsed;
    private bool isInterrupted;

    public AudioClipPlayback(SoundAction action, Skills.Environment environment)
    {
        this.environment = environment;
        environment.PlaySfx(action.audioPath, action.volume, action.loop, action.pitch, OnLoaded);
    }

    public bool IsFinished => clip != null && elapsed >= clip.Length;

    public void Update(float dt) => elapsed += dt;

    public void LateUpdate(float dt) { }

    public void Interrupt()
    {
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
