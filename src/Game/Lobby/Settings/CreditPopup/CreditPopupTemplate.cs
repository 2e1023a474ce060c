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
                            DeveloperScreenTemplate.Say(Kit.Text("lb_game", "", TextLook.Number), "Vitrail"),
                            new SceneObject("backGround", new TextureWidget()).Size(560, 315),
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
