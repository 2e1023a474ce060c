/*
 * Gives the pass commands their common data and closing steps. A command changes the pass, hands
 * rewards to Grant if there are any, and calls SaveAndRefresh after that, so that the save holds
 * the change and the views redraw from it.
 */
namespace Vitrail.Progress;

/// <summary>A command that changes the hero's pass.</summary>
public abstract class AbsBattlePassCmd : Command
{
    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    protected Metrics Metrics { get; private set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    [Inject]
    private OnRefreshBattlePassSignal OnRefreshBattlePassSignal { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    /// <summary>
    /// Read from the hero on each use, because BattlePassTurn.Begin puts another object there; a
    /// stored reference would keep pointing to the season that was left.
    /// </summary>
    protected BattlePassData Pass => Hero.battlePass;
    protected BattlePassConfig Table => ConfigManager.GetConfig<BattlePassConfig>();
    protected int CurrentLevel => Table.FindLevel(Pass.Exp);

    protected void Grant(List<AbsRewardLogic> rewards) =>
        AddRewardFromItemInfoSignal.Dispatch(new(rewards, () => { }, showPopup: true, AddReason.ClaimBattlePass));

    protected void SaveAndRefresh()
    {
        SaveAndLoadController.Save();
        OnRefreshBattlePassSignal.Dispatch();
    }
}
