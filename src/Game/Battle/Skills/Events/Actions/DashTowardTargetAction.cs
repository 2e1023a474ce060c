namespace Vitrail.Battle;

/// <summary>Makes the caster dash at an enemy.</summary>
public class DashTowardTargetAction() : BaseAction(ActionType.DashTowardTarget)
{
    public int durationInFrames;

    /// <summary>Units that stay between the two.</summary>
    public float distanceToKeep;

    /// <summary>-1 for a dash of any length.</summary>
    public float maxDistance = -1;

    /// <summary>The speed stays the same.</summary>
    public bool uniform;

    public float ShowDurationInSeconds(float scaleTime) => FrameAndSecondsConverter._30Fps.FramesToSeconds(durationInFrames) / scaleTime;
}
