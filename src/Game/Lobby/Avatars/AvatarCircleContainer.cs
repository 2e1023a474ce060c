/*
 * Turns its owner into a press area. A press asks for a yes/no popup and passes the dispatch of
 * the scene signal along as a callback, so the press alone does not leave the current scene.
 */
namespace Vitrail.Lobby;

/// <summary>A portrait that offers to switch heroes when pressed.</summary>
public sealed class AvatarCircleContainer : View
{
    [Inject]
    private readonly LoadCharacterSelectionSceneSignal LoadCharacterSelectionSceneSignal = null!;

    [Inject]
    private readonly ShowConfirmPopupSignal ShowConfirmPopupSignal = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        Owner.GetOrAdd<PressArea>().Clicked += ShowCharacter;
    }

    private void ShowCharacter() =>
        ShowConfirmPopupSignal.Dispatch(
            new(LocalizationText.CONFIRM_CHANGE_CHAR, LocalizationText.YES, LocalizationText.NO, LoadCharacterSelectionSceneSignal.Dispatch)
        );
}
