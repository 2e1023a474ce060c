namespace Vitrail.Battle;

/// <summary>Closes the first tutorial's battle; every way out leads to the hero selection.</summary>
public sealed class TutorialDungeonWinPopup : DungeonWinPopup
{
    [Inject]
    private TutorialManager TutorialManager { get; set; }

    [Inject]
    private LoadCharacterSelectionSceneSignal LoadCharacterSelectionSceneSignal { get; set; }

    public override void Exit()
    {
        IsLeaving = true;
        TutorialManager.SetCompleteTutorial(TutorialName.FIRST_TUTORIAL);
        LoadCharacterSelectionSceneSignal.Dispatch();
    }

    public override void Next() => Exit();
}
