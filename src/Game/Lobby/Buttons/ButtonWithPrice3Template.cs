namespace Vitrail.Lobby;

/// <summary>What to do, what it costs, and a mark for when it is worth a look.</summary>
[Template(AssetPaths.BUTTON_WITH_PRICE3)]
internal sealed class ButtonWithPrice3Template : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.PriceButton("ButtonWithPrice3", "", "flux", tone: Tone.Blue, width: 200).With(Kit.RedDot().Dock(Pivot.TopRight, 15, -4));
}
