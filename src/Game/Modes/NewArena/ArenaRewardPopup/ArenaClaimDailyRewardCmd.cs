namespace Vitrail.Modes;

public sealed class ArenaClaimDailyRewardSignal : Signal;

/// <summary>Pays the daily reward of the player's tier, once until a join reports a new day.</summary>
public sealed class ArenaClaimDailyRewardCmd : HeroCmd
{
    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    public override void Execute()
    {
        if (Hero.newArenaData.HasClaimReward())
            return;
        var player = NewArenaUtils.MainCharacterInfo;
        var rewards = NewArenaUtils.GetRewards(ArenaRewardType.Daily, player.rankName, player.rankTier, ConfigManager);
        Hero.newArenaData.ClaimReward();
        AddRewardFromItemInfoSignal.Dispatch(new(rewards, () => { }, showPopup: true, AddReason.Arena));
    }
}
