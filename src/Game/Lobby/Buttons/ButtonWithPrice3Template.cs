namespace Vitrail.Lobby;

/// <summary>What to do, what it costs, and a mark for when it is worth a look.</summary>
[Template(AssetPaths.BUTTON_WITH_PRICE3)]
internal sealed class ButtonWithPrice3Template : ITemplate
{
    private const int Width = 200,
        Height = 64;

    public SceneObject Build(string path) =>
        Kit.PriceButton("ButtonWithPrice3", " ", "flux", "", Tone.Blue, Width, Height)
            .With(
                new SceneObject("icon_notify", new Shape(new MarkForm(Look.Rarity((int)Rarity.Ultimate)), 18, 16))
                    .At(Width / 2 - 24, Height / 2 - 4)
                    .Hidden()
            );
}
