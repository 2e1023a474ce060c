/*
 * Builds the conversation's object tree: a dimming mask and, at the bottom, a frame with the text,
 * rewards and next button between two speakers' corners. The names given here match the child
 * fields of DialogPopup and GroupItemDiaLog, so rename both together.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.TUTORIAL_DIALOG)]
internal sealed class DialogPopupTemplate : ITemplate
{
    private const int Width = 1040,
        Height = 170,
        PortraitSize = 244,
        PreparedItems = 5;

    public SceneObject Build(string path) =>
        Kit.Group(nameof(DialogPopup))
            .FillScreen()
            .With(new Panel())
            .With(new DialogPopup())
            .With(
                Kit.Mask(alpha: 0.5f),
                Kit.Group("baseWidget", Width, Height)
                    .Dock(Pivot.Bottom, 0, Look.Margin)
                    .With(Kit.Frame("frame", Line()).Fill(), Speaker("groupLeft", Pivot.TopLeft), Speaker("groupRight", Pivot.TopRight))
            );

    private static SceneObject Line() =>
        Kit.Row(
                Kit.Column(
                        Kit.Text("lbTextDialog", TextLook.Question).Align(Pivot.Left),
                        Kit.Items("itemViewContainer", PreparedItems, 64).Align(Pivot.Left)
                    )
                    .Align(Pivot.Left)
                    .Grow(),
                Kit.Button("btnNext", "NEXT").Control(GameControls.Confirm)
            )
            .Padding(Look.Gap, 0)
            .Grow();

    /// <summary>
    /// The group has no size, so the portrait's place counts from the corner itself. The sprite
    /// must stay directly under the portrait, because GroupItemDiaLog.Show moves the sprite's
    /// parent and the name plate has to go with it. It starts hidden until SetText picks a side.
    /// </summary>
    private static SceneObject Speaker(string name, Pivot corner) =>
        Kit.Group(name, 0, 0)
            .Dock(corner)
            .With(new GroupItemDiaLog())
            .With(
                Kit.FaceMedal("portrait", PortraitSize)
                    .With(
                        new SceneObject("sprite", new Sprite()),
                        Kit.Notice("plate", Kit.Text("lbNameCharacter", TextLook.Heading)).Padding(26, 8).Dock(Pivot.Bottom, 0, -16)
                    )
            )
            .Hidden();
}
