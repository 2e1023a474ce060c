/*
 * Claims the reward of one level on one track. FindObstacle decides first: its text goes to a
 * tooltip and nothing changes, while null lets the level be marked, paid and saved.
 */
namespace Vitrail.Progress;

/// <summary>Carries the level and whether the premium track is meant.</summary>
public sealed class ClaimBattlePassRewardSignal : Signal<int, bool>;

public sealed class ClaimBattlePassRewardCmd : AbsBattlePassCmd
{
    [Inject]
    private int Level { get; set; }

    [Inject]
    private bool IsPremium { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        var row = BattlePassUtils.FindReward(Table, Level, IsPremium);
        if (FindObstacle(row) is { } text)
        {
            ShowTooltipPopupSignal.Dispatch(new(text));
            return;
        }
        // Marked before paying, so a repeated signal meets the claimed check.
        Pass.SetClaim(Level, IsPremium);
        Grant(BattlePassUtils.GetRewards(row, ConfigManager));
        SaveAndRefresh();
    }

    /// <summary>
    /// The order picks the text when several obstacles apply: a premium reward above the current
    /// level asks for the unlock first, and mentions the level only once premium is owned.
    /// </summary>
    private string? FindObstacle(BattlePassReward? row)
    {
        if (row == null)
            return "Error claim reward, reward not exist";
        if (IsPremium && !Pass.IsUnlockPremium)
            return LocalizationText.UNLOCK_BATTLE_PASS_PREMIUM;
        if (Level > CurrentLevel)
            return LocalizationText.BATTLE_PASS_NOT_ENOUGH_LEVEL;
        return Pass.IsClaimed(Level, IsPremium) ? LocalizationText.BATTLE_PASS_CLAIMED_REWARD : null;
    }
}
