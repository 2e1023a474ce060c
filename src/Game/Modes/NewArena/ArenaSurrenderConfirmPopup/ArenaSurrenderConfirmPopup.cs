/*
 * Asks the player to confirm giving up a duel. Continuing only hides the popup; surrendering
 * leaves directly if the duel came from the character selection, and otherwise ends it as lost
 * through OnLoseSignal.
 */
namespace Vitrail.Modes;

/// <summary>Takes the place of the pause popup. The duel goes on behind it.</summary>
public sealed class ArenaSurrenderConfirmPopup : AbsBattlePopup
{
    [Child]
    private readonly Button btnSurrender;

    [Child]
    private readonly Button btnContinue;

    [Inject]
    private OnLoseSignal OnLoseSignal { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        OnClick(btnSurrender, Surrender);
        OnClick(btnContinue, Hide);
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter) => Focus.Enter(btnContinue.Owner);

    private void Surrender()
    {
        Hide();
        if (Origin == EnterDungeonFrom.PvpCharacterSelection)
        {
            LeaveToOrigin();
            return;
        }
        // The duel was still running behind the popup, so it is paused before the loss is
        // announced.
        BattleUtils.PauseDungeonLogic(Driver.World, Driver.dungeonLogic, enablePause: true);
        OnLoseSignal.Dispatch();
    }
}
