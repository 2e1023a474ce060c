namespace Vitrail.Showroom;

/// <summary>The account's popups that no button of the game opens. It needs the game's context: come here from the title.</summary>
internal sealed class AccountPage : IGalleryPage
{
    public string Name => "Account";

    public SceneObject Build() =>
        Kit.Column(
            "account",
            Kit.Backdrop(),
            Opener("open_account", () => PopupsPage.Signal<ShowTitleSceneLoginSignal>().Dispatch()),
            Opener("open_login", () => PopupsPage.Signal<ShowLoginPopupSignal>().Dispatch(new(_ => { }))),
            Opener("open_suggestion", () => PopupsPage.Signal<ShowSuggestFirstLoginPopupSignal>().Dispatch(new(null)))
        );

    private static SceneObject Opener(string name, Action open)
    {
        var button = Kit.Button(name, "", Tone.Blue).OnClick(open);
        button.GetInChildren<Label>()!.Text = name["open_".Length..];
        return button;
    }
}
