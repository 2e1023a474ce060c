/*
 * Builds the announcement popup: the page area between two arrows, then the dots and the check
 * box. The names given here match the child fields of LobbyAnnouncementPopup, so change both
 * together.
 */
namespace Vitrail.Online;

[Template(AssetPaths.LOBBY_ANNOUNCEMENT_POPUP)]
internal sealed class LobbyAnnouncementPopupTemplate : ITemplate
{
    /// <summary>
    /// A page beyond this number can still be shown, but no dot stands for it.
    /// </summary>
    private const int MaxDots = 18;

    public SceneObject Build(string path) =>
        Kit.Popup(
                "LobbyAnnouncementPopup",
                "NEWS",
                Kit.Row(
                        Kit.IconButton("btn_previous", "arrow-left").Keys(Key.Left, Key.PadLeft),
                        Kit.Column("pages"),
                        Kit.IconButton("btn_next", "arrow-right").Keys(Key.Right, Key.PadRight)
                    )
                    .Gap(16),
                Kit.Row("knobList", Enumerable.Range(0, MaxDots).Select(i => Kit.Icon($"knob_{i}", "circle", 20))).Gap(8),
                Kit.Row(Kit.CheckBox("notShowAgain", "NOT_AGAIN_TODAY"))
            )
            .With(new LobbyAnnouncementPopup());
}
