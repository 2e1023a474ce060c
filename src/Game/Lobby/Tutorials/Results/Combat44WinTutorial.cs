/*
 * Chooses between the inventory button and the default step to the next battle, depending on
 * whether the merge lesson is completed.
 */
namespace Vitrail.Lobby;

/// <summary>Leads into the inventory, unless merging has been taught.</summary>
public sealed class Combat44WinTutorial(TutorialManager manager) : CombatWinTutorial(TutorialName.COMBAT_4_4_WIN, manager, nodeId: 4)
{
    protected override HighlightStep ChooseStep(DungeonWinPopup popup)
    {
        if (!IsCompleted(TutorialName.INVENTORY_MERGE_NEW))
            return new(NextSuffix, ShapePointType.CIRCLE, () => popup.btnInventory?.Owner, "TUT_GACHA_STEP3");
        // The lesson that leads to node 4 is completed along with this one, so that AddQueue no
        // longer admits it.
        TutorialManager.SetCompleteTutorial(TutorialName.PLAY_ADVENTURE_44);
        return base.ChooseStep(popup);
    }
}
