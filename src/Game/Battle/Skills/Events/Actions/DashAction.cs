namespace Vitrail.Battle;

/// <summary>Makes the caster dash.</summary>
public class DashAction() : BaseAction(ActionType.Dash)
{
    /// <summary>How long the dash takes.</summary>
    public int endFrame;

    /// <summary>Below 0 the caster dashes backwards.</summary>
    public float distance;

    /// <summary>The speed stays the same.</summary>
    public bool uniform;
    public float blendTime;
    public bool ignoreObstacles;

    /// <summary>The dash ends at the first obstacle or enemy and raises an event id.</summary>
    public bool collision;
    public int eventId = -1;

    /// <summary>From the caster's body to the box that may hit, for a caster facing right.</summary>
    public Vector2 offset;

    public float ShowEndFrameInSeconds(float scaleTime) => FrameAndSecondsConverter._30Fps.FramesToSeconds(endFrame) / scaleTime;
}
