namespace Vitrail.Lobby;

/// <summary>Leads towards the companions, unless one is equipped.</summary>
public sealed class Combat46ExitTutorial(TutorialManager manager) : CombatWinTutorial(TutorialName.COMBAT_4_6_EXIT, manager, nodeId: 6)
{
    protected override HighlightStep ChooseStep(DungeonWinPopup popup) =>
        PetUtils.GetPetEquipped(Hero) == null ? LeaveToLobby(popup, "_Force click to exit", "TUT_AEON_STEP1") : GoOn(popup);
}
