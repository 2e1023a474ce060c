namespace Vitrail.Battle;

/// <summary>Makes the caster jump at an enemy. Times are seconds.</summary>
public class JumpTowardTargetAction() : BaseAction(ActionType.JumpTowardTarget)
{
    public float height;

    /// <summary>Units that stay between the two.</summary>
    public float distanceToKeep;

    /// <summary>-1 for a jump of any length.</summary>
    public float maxDistance = -1;
    public float timeToPeak;
    public float timeToGround;
    public float timeToFloat;
    public float delayJumpInSeconds;

    /// <summary>A part of the enemy, and a point in its local space.</summary>
    public string joint;
    public Vector3 offset;
    public string mode = nameof(TargetMode.KeepDistance);

    /// <summary>The caster stops in front of obstacles.</summary>
    public bool stopHorizontal;

    public enum TargetMode
    {
        KeepDistance = 0,
        Joint = 1,
    }

    public TargetMode ShowTargetMode() => mode.Parse<TargetMode>();
}
