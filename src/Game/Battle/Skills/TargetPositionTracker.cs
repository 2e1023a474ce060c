/*
 * Records a character's position under a frame number counted from its own clock, for lookup by
 * that number. The clock stands still until a target is set, and setting another target neither
 * resets it nor clears the record.
 */
namespace Vitrail.Battle;

/// <summary>Remembers where a character was in each frame of the last ten seconds.</summary>
public sealed class TargetPositionTracker
{
    /// <summary>Frames, at 30 per second.</summary>
    private const int history_size = 300;

    private readonly Dictionary<int, Vector3> positionsByFrames = [];
    private Skills.Character? target;
    private float elapsed;

    public void StartTracking(Skills.Character character) => target = character;

    public void Update(float dt)
    {
        if (target == null)
            return;
        elapsed += dt;
        // Updates that fall into the same frame overwrite each other, so the last position counts.
        var frame = Numbers.ToInt(elapsed * Clip.FramesPerSecond);
        // At frame 450 the entry of frame 150 goes. During the first 300 frames there is nothing
        // to remove, which Remove tolerates.
        positionsByFrames.Remove(frame - history_size);
        positionsByFrames[frame] = target.Position;
    }

    public Vector3 PositionAt(int frame) =>
        positionsByFrames.TryGetValue(frame, out var position)
            ? position
            : throw new KeyNotFoundException($"Position at frame '{frame}' is not tracked");
}
