/*
 * Opens the hero selection: it starts the music and background, resets trial pet data, shows the
 * popup and reports the visit.
 */
namespace Vitrail.Lobby;

public sealed class ShowCharacterSelectionPopupSignal : Signal;

public sealed class ShowCharacterSelectionPopupCmd : AbsShowPopupCmd
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private ShowCharSelectBackgroundViewSignal ShowCharSelectBackgroundViewSignal { get; set; }

    public override void Execute()
    {
        SoundManager.instance.PlayBgm(Bgm.CharacterSelection, 0);
        ShowCharSelectBackgroundViewSignal.Dispatch(UIContext.CharacterSelection);
        // Has to precede ShowPopup, which reads hero data while filling the panel.
        PetUtils.ResetPetTryOutData(Hero);
        // Without a popup instance nothing is shown, but the visit is still reported.
        GetInstance<CharacterSelectionPopup>()?.ShowPopup(new EmptyShowPopupParameter());
        Metrics.Coreloop.SendViewCharacterSelection(Hero);
    }

    protected override string GetAssetPath() => AssetPaths.CHARACTER_SELECTION_POPUP;
}
