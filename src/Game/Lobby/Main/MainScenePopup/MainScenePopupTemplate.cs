/*
 * Builds the lobby's main screen as a tree of scene objects. Build puts a resource bar and one
 * column on the page, and a spacer in that column separates the event, mission and pack area at
 * the top right from the button row at the bottom. Bottom stacks the banners that Challenge and
 * Adventure build. Only the starting state is set here: some labels are empty and the vendor
 * button is hidden until other code changes them.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.MAIN_SCENE_POPUP)]
internal sealed class MainScenePopupTemplate : ITemplate
{
    private const int AdventureWidth = 380;

    public SceneObject Build(string path) =>
        Kit.OpenPage("MainScenePopup", Kit.ResourceBar(), Kit.Column(TopRight(), Kit.Spacer(), Bottom())).With(new MainScenePopup());

    private static SceneObject TopRight() =>
        Kit.Column(
                "topRightContainerTable",
                Kit.Row(
                        EventContainer.Build("eventContainer"),
                        Kit.FeatureButton("btnShopVendor", "SHOP_VENDOR", "wagon").Hidden(),
                        MissionButtonContainerTemplate.Make("missionButtonContainer")
                    )
                    .Align(Pivot.Right),
                Kit.Row(PackContainer.Build("packContainer"), OfferPackContainer.Build("offerPackContainer")).Align(Pivot.TopRight)
            )
            .Align(Pivot.Right);

    /// <summary>
    /// The spacer keeps the common buttons at the left and the banners at the right. With their
    /// gap, the banners take 64 + 16 + 112 = 192 units of height.
    /// </summary>
    private static SceneObject Bottom() =>
        Kit.Row(
                CommonButtonContainerTemplate.Make("commonButtonContainer").Stretch(false),
                Kit.Spacer(),
                Kit.Column(Challenge(), Adventure()).Gap(16).Align(Pivot.BottomRight)
            )
            .Align(Pivot.Bottom);

    private static SceneObject Adventure() =>
        Kit.Banner("btnAdventure", Look.Bright(Tone.Green), AdventureWidth, 112)
            .With(
                Kit.Icon("sp_icon", "swords", 72),
                Kit.Column(
                        Kit.Text("lb_adventure", "BTN_ADVENTURE", TextLook.Title, 220, 46).FontSize(36),
                        Kit.Text("lb_currentNode", "", TextLook.Strong, 220)
                    )
                    .Gap(0),
                Kit.Reminder(
                    "remindAdventure",
                    new RemindClickButtonMask { dungeonRequireName = "4_1_Normal" },
                    "TUTORIAL_CONTINUE_ADVENTURE_1",
                    Pivot.TopLeft,
                    40,
                    textEdge: Pivot.BottomRight
                )
            );

    /// <summary>
    /// maskChallenge fills the banner with a plate, a lock and texts of its own, so the locked look
    /// is a layer over the usual icon and label and not a second button.
    /// </summary>
    private static SceneObject Challenge() =>
        Kit.Banner("btnChallenge", Look.Of(Tone.Violet), 270, 64)
            .With(
                Kit.Icon("sp_icon", "trophy", 40),
                Kit.Text("lb_challenge", "CHALLENGES", TextLook.Button, 150),
                Kit.Container("maskChallenge", new ButtonForm(Look.Plate), new RowFlow(), [Kit.Icon("sp_lock", "lock", 34), LockedText()])
                    .Fill(),
                Kit.RedDot().Dock(Pivot.TopRight, 14, -4)
            )
            .With(new MainSceneChallengeIconNotify());

    private static SceneObject LockedText() =>
        Kit.Column(Kit.Text("lb_locked", "CHALLENGES", TextLook.Strong, 160), Kit.Text("lb_unlock", "", TextLook.Body, 160)).Gap(0);
}
