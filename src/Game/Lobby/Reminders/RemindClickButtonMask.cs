namespace Vitrail.Lobby;

/// <summary>Reminds until both its own node and the last guided one are won.</summary>
public sealed class RemindClickButtonMask : AbsReminder
{
    public required string dungeonRequireName { get; init; }

    protected override bool IsFeatureRelateActive() =>
        defaultActive
        && Hero is { } hero
        && FeatureUtils.IsUnlockFeature(dungeonRequireName, hero)
        && FeatureUtils.IsUnlockFeature(TutorialUtils.DungeonFinishFlowTut, hero);
}
