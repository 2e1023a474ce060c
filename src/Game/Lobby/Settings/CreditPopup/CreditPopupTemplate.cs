/*
 * Lays out the credits page: a resource bar with the title CREDIT, so that its back button shows,
 * above a frame with the picture, the thanks and the libraries. CreditPopup swaps the texture of
 * the backGround object, whose name matches its field. Names that read the same in every language
 * are set through DeveloperScreenTemplate.Say, while the other texts are given as keys such as
 * CREDIT_THANKS.
 */
namespace Vitrail.Lobby;

[Template(AssetPaths.CREDIT_POPUP)]
internal sealed class CreditPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Page(
                "CreditPopup",
                Kit.ResourceBar("CREDIT"),
                Kit.Column(
                    Kit.Frame(
                            "credits",
                            new SceneObject("backGround", new TextureWidget())
                                .Size(640, 360)
                                .With(
                                    Kit.Rose("window", 280).At(0, 20),
                                    DeveloperScreenTemplate.Say(Kit.Ribbon("lb_game", 380), "Vitrail").At(0, -120)
                                ),
                            Kit.Text("lb_thanks", "CREDIT_THANKS", TextLook.Question),
                            Kit.Text("lb_builtWith", "CREDIT_BUILT_WITH", TextLook.Heading),
                            DeveloperScreenTemplate.Say(
                                Kit.Text("lb_libraries", ""),
                                ".NET, raylib, Raylib-cs, SkiaSharp, HarfBuzzSharp, SharpCompress, Exo 2, Noto Sans"
                            )
                        )
                        .Stretch(false)
                )
            )
            .With(new CreditPopup());
}
