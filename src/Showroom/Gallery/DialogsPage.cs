namespace Vitrail.Showroom;

/// <summary>The conversations and hints of the modes, which no screen opens. It needs the game's context: come here from the title.</summary>
internal sealed class DialogsPage : IGalleryPage
{
    private static readonly (string Name, string Path)[] Modes =
    [
        ("forge", ModeTutorialPopupTemplate.EnhancePath),
        ("tower", ModeTutorialPopupTemplate.BloodTowerPath),
        ("arena", ModeTutorialPopupTemplate.ArenaPath),
    ];

    public string Name => "Dialogs";

    public SceneObject Build()
    {
        PopupsPage.BringHero();
        return Kit.Column("dialogs", Kit.Backdrop(), Kit.Column(Modes.Select(mode => Opener(mode.Name, mode.Path))).Gap(Look.Margin));
    }

    private static SceneObject Opener(string name, string path) =>
        Kit.Button($"open_{name}", name, Tone.Blue)
            .OnClick(() =>
                ShowPopupUtils.GetPopup<ModeTutorialPopup>(path, CameraGroup.UI_2, popup => Play(popup, Scenes.Find($"open_{name}")!))
            );

    /// <summary>The first conversation, then the first hint at the button.</summary>
    private static void Play(ModeTutorialPopup popup, SceneObject button)
    {
        popup.ShowPopup(new EmptyShowPopupParameter());
        popup.InitUtilityPopup();
        popup.ShowDialogPopup();
        Scenes.FindFirst<DialogPopup>()!.EndDialogAction = () =>
        {
            if (!button.ActiveInScene)
                return;
            popup.HighLightObject(button);
            popup.ShowTextToolTip(1, button);
        };
    }
}
