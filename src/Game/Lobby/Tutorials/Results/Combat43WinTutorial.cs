/*
 * Swaps the default step, the next battle, for the exit button, whose press also sets
 * TutorialUtils.IsForceBackInWorldMap.
 */
namespace Vitrail.Lobby;

/// <summary>Leads towards the card shop.</summary>
public sealed class Combat43WinTutorial(TutorialManager manager) : CombatWinTutorial(TutorialName.COMBAT_4_3_WIN, manager, nodeId: 3)
{
    protected override HighlightStep ChooseStep(DungeonWinPopup popup) => LeaveToLobby(popup, NextSuffix, "TUT_GACHA_STEP1");
}
