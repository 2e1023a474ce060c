using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Stops one combatant's time, clips and skill effects for a while. Overlapping locks nest.</summary>
internal sealed class FrameLock
{
    private readonly TimeScaleComponent timeScale;
    private readonly Animation animation;
    private readonly Character character;
    private TaskHandle? task;
    private bool isHeld;

    private FrameLock(Entity entity)
    {
        timeScale = entity.GetComponent<TimeScaleComponent>()!;
        animation = entity.GetComponent<AnimationComponent>()!.Animation!;
        character = entity.GetComponent<SkillComponent>()!.Character!;
    }

    /// <summary>Times are seconds. Without a delay and a duration, <paramref name="finished"/> is called before this returns.</summary>
    /// <returns>Null, and finished at once, for a combatant that has left the world.</returns>
    public static FrameLock? Start(Entity entity, float delay, float duration, Action finished)
    {
        if (!entity.IsActive || entity.GetComponent<SkillComponent>()?.Character == null)
        {
            finished();
            return null;
        }
        var frameLock = new FrameLock(entity);
        frameLock.task = Tasks.Run(frameLock.Run(delay, duration, finished));
        return frameLock;
    }

    /// <summary>Releases the combatant now, without reporting the lock as finished.</summary>
    public void Cancel()
    {
        task!.Stop();
        Release();
    }

    private IEnumerator<Wait> Run(float delay, float duration, Action finished)
    {
        if (delay > 0)
            yield return Wait.Seconds(delay);
        if (duration > 0)
        {
            Hold();
            yield return Wait.Seconds(duration);
            Release();
        }
        finished();
    }

    private void Hold()
    {
        isHeld = true;
        timeScale.Pause();
        animation.PauseAnimation();
        if (timeScale.IsFirstPause)
            character.PauseForLockFrame();
    }

    private void Release()
    {
        if (!isHeld)
            return;
        isHeld = false;
        timeScale.Unpause();
        animation.UnpauseAnimation();
        if (!timeScale.IsPaused)
            character.UnpauseForLockFrame();
    }
}
