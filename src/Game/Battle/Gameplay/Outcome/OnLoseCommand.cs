/*
 * Routes a lost battle by the mode that its DungeonId yields, after pausing has been disabled.
 * Boss, blood tower and duel losses each go to their own signal, and a duel passes its failed
 * result along. What remains is treated as an adventure loss, which OnAdventureLoseCmd takes up.
 */
namespace Vitrail.Battle;

/// <summary>Hands a loss to its game mode.</summary>
public sealed class OnLoseCommand : Command
{
    [Inject]
    private DungeonId DungeonId { get; set; }

    [Inject]
    private OnAdventureLoseSignal OnAdventureLoseSignal { get; set; }

    [Inject]
    private OnBossModeLoseSignal OnBossModeLoseSignal { get; set; }

    [Inject]
    private OnBloodTowerLoseSignal OnBloodTowerLoseSignal { get; set; }

    [Inject]
    private ShowFinishArenaBattlePopupSignal ShowFinishArenaBattlePopupSignal { get; set; }

    public override void Execute()
    {
        BattleUIView.Instance?.DisablePause();
        switch (DungeonId.GetDungeonMode())
        {
            case DungeonMode.BossMode:
                OnBossModeLoseSignal.Dispatch();
                break;
            case DungeonMode.BloodTowerMode:
                OnBloodTowerLoseSignal.Dispatch();
                break;
            case DungeonMode.PvpMode:
                ShowFinishArenaBattlePopupSignal.Dispatch(DungeonResult.Failed);
                break;
            // A mode without a case lands here too, and so gets an adventure's death count and
            // loss effect.
            default:
                OnAdventureLoseSignal.Dispatch();
                break;
        }
    }
}
