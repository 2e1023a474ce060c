/*
 * Claims each reached level on the unlocked tracks; TakeRewards marks them before Grant pays.
 */
namespace Vitrail.Progress;

public sealed class ClaimAllBattlePassRewardSignal : Signal;

public sealed class ClaimAllBattlePassRewardCmd : AbsBattlePassCmd
{
    public override void Execute()
    {
        Grant(BattlePassUtils.TakeRewards(Hero, ConfigManager));
        SaveAndRefresh();
    }
}
