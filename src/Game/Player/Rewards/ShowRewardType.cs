namespace Vitrail.Player;

/// <summary>One popup for each reward, or one that lists them all.</summary>
public enum ShowRewardType
{
    EachItem = 0,
    AllItem = 1,
}
