namespace Vitrail.Battle.ModifierConfigs;

public class StaggerModifierConfig
{
    /// <summary>Where the target is pushed.</summary>
    public enum MovementBehavior
    {
        TowardProjectile = 0,
        AwayFromProjectile = 1,
        TowardCaster = 2,
        AwayFromCaster = 3,
        FollowCasterFacing = 4,
        OppositeCasterFacing = 5,
    }

    /// <summary>Where the target looks.</summary>
    public enum FacingBehavior
    {
        TowardProjectile = 0,
        TowardCaster = 1,
        FollowCasterFacing = 2,
        OppositeCasterFacing = 3,
        Current = 4,
    }
}
