/*
 * Replaces the base selector's rules for the boss trial: what counts as locked, what a refusal
 * says, and what a choice sets off. The base class's Init asks IsLocked for each row, and the
 * answers also settle highestDifficulty, against which Select later tests the player's choice.
 */
namespace Vitrail.Lobby;

/// <summary>The boss trial's selector: a difficulty needs its adventure node and every level of the difficulty below.</summary>
public sealed class DifficultyBossModeSelectionView : DifficultySelectionView
{
    protected override void InitDifficulty() => Owner.Active = true;

    /// <summary>
    /// Has a side effect: each open row overwrites highestDifficulty, so the last open row in the
    /// list decides. If no row is open, the value that Init stored remains.
    /// </summary>
    protected override bool IsLocked(DifficultyItemView row, Difficulty highest)
    {
        if (IsNodeLocked(row.Difficulty) || (row.Difficulty > Difficulty.Normal && !HasCleared(row.Difficulty - 1)))
            return true;
        highestDifficulty = row.Difficulty;
        DLog.Log($"set highest: {highestDifficulty}");
        return false;
    }

    /// <summary>
    /// Left empty so that a choice here does not send the base class's signal for the adventure
    /// difficulty.
    /// </summary>
    protected override void OnExecuteSelect(Difficulty chosen, bool isInit) { }

    protected override void NotifyUnlockDifficulty(Difficulty chosen)
    {
        // If the node is open, the refusal must come from the difficulty below, which has
        // uncleared levels.
        var text = IsNodeLocked(chosen) ? NewBossModeUtils.UnlockText(UnlockNode(chosen)) : LocalizationText.GetString("CLICK_NODE_LOCK");
        ShowTooltipPopupSignal.Dispatch(new(text));
    }

    private DungeonId UnlockNode(Difficulty of) => ConfigManager.GetConfig<NewBossModeConfig>().UnlockDifficulty(of);

    private bool IsNodeLocked(Difficulty of) => NewBossModeUtils.IsNodeLocked(Hero, UnlockNode(of));

    /// <summary>
    /// A level without a progress entry counts as not cleared, because the pattern does not match
    /// null.
    /// </summary>
    private bool HasCleared(Difficulty of) =>
        Enumerable.Range(1, NewBossModeUtils.MAX_LEVEL).All(level => Hero.newBossModeData.GetProgress(level, of) is { isClear: true });
}
