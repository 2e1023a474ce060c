namespace Vitrail.Battle;

/// <summary>The timing between the hero's death and the loss popup, in seconds of game time.</summary>
public sealed class DungeonLoseByTimeEffectEditor
{
    /// <summary>The time scale during the slow motion.</summary>
    public float SCALE_TIME = 0.3f;
    public float SCALE_TIME_DURATION = 0.4f;
    public float DELAY_AFTER_RESUME_SCALE = 1;
}
