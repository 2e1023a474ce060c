namespace Vitrail.Lobby;

/// <summary>Follows the notice that the boss trial is open. The notice says all there is to say, so it has no stage.</summary>
public sealed class BossModeTutorial(TutorialManager manager) : BaseTutorial(TutorialName.BOSS_MODE, manager)
{
    protected override void ActionChains() => DLog.Log("BossModeTutorial - ActionChains");
}
