/*
 * Shows one opponent row, used by both the battle tab and the history tab. The mode picks the bed
 * and the difficulty text, the result picks the win or lose mark, and both together decide whether
 * a duel can be started. A click sends the opponent shown last to StartArenaDuelSignal.
 */
namespace Vitrail.Modes;

/// <summary>An opponent on offer, or one of a past duel.</summary>
public sealed class ArenaBattleOppositeView : View
{
    [Child]
    public readonly Button obDuel;

    [Child]
    public readonly SceneObject bgNormal;

    [Child]
    private readonly ArenaPlayerView player;

    [Child]
    private readonly Label lbPoint;

    [Child]
    private readonly Label lbMode;

    [Child]
    private readonly SceneObject obWin,
        obLose,
        bgEasy,
        bgHard;

    /// <summary>
    /// Replaced by each Show. The click handler reads it when pressed, so a reused row starts the
    /// duel with its current opponent.
    /// </summary>
    private ArenaCharacterInfo info;

    [Inject]
    private StartArenaDuelSignal StartArenaDuelSignal { get; set; }

    /// <param name="mode">All for a past duel, whose difficulty is not known.</param>
    public void Show(ArenaCharacterInfo opponent, ArenaOpponentMode mode)
    {
        info = opponent;
        player.Show(info);
        lbPoint.ShowPointChange(info.bonusPoint);
        lbMode.Text = mode == ArenaOpponentMode.All ? "" : NewArenaUtils.GetModeName(mode);
        // At most one bed is on; with All, all three stay off.
        bgEasy.Active = mode == ArenaOpponentMode.Easy;
        bgNormal.Active = mode == ArenaOpponentMode.Normal;
        bgHard.Active = mode == ArenaOpponentMode.Hard;
        obWin.Active = info.result == ArenaResultBattle.Win;
        obLose.Active = info.result == ArenaResultBattle.Lose;
        // Only an offered opponent not yet fought can be challenged: a past duel fails the first
        // test, a won or lost one the second.
        obDuel.Owner.Active = mode != ArenaOpponentMode.All && info.result == ArenaResultBattle.Pending;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        obDuel.Clicked += () => StartArenaDuelSignal.Dispatch(info);
    }
}
