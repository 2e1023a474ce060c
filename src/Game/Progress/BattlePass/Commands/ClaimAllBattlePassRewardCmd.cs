namespace Vitrail.Progress;

public sealed class ClaimAllBattlePassRewardSignal : Signal;

public sealed class ClaimAllBattlePassRewardCmd : AbsBattlePassCmd
{
    public override void Execute()
    {
        List<AbsRewardLogic> rewards = [];
        for (var level = 0; level <= CurrentLevel; level++)
            foreach (var isPremium in BattlePassUtils.UnlockedTracks(Pass))
            {
                if (level > 0 && !Pass.IsClaimed(level, isPremium))
                    rewards.AddRange(BattlePassUtils.GetRewards(BattlePassUtils.FindReward(Table, level, isPremium), ConfigManager));
                Pass.SetClaim(level, isPremium);
            }
        Grant(rewards);
        SaveAndRefresh();
    }
}
