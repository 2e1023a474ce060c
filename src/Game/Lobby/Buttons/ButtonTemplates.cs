/*
 * Builds the shared buttons and the amount picker from an asset path. Build picks the variant by
 * the whole path and names the object after the path's last segment. Labelled and Dot hold what
 * several variants share.
 */
namespace Vitrail.Lobby;

/// <summary>The shared controls for views that create them by path. Templates use the pieces of the kit directly.</summary>
[Template(AssetPaths.BUTTON_WITH_LABEl)]
[Template(AssetPaths.BUTTON_WITH_LABEl2)]
[Template(AssetPaths.BUTTON_WITH_LABEL_ACTIVE)]
[Template(AssetPaths.BUTTON_WITH_PRICE)]
[Template(AssetPaths.BUTTON_WITH_PRICE2)]
[Template(AssetPaths.BUTTON_WITH_PRICE3)]
[Template(AssetPaths.CURRENCY_MODIFIER_CONTAINER)]
internal sealed class ButtonTemplates : ITemplate
{
    private const int PanelButtonWidth = 200;

    public SceneObject Build(string path)
    {
        var name = Path.GetFileName(path);
        // The last arm serves CURRENCY_MODIFIER_CONTAINER. A path added to the attributes without
        // an arm of its own would also end there and give an amount picker.
        return path switch
        {
            AssetPaths.BUTTON_WITH_LABEl => Labelled(name, Tone.Violet),
            AssetPaths.BUTTON_WITH_LABEl2 => Labelled(name, Tone.Blue, PanelButtonWidth).With(Dot()),
            AssetPaths.BUTTON_WITH_LABEL_ACTIVE => Labelled(name, Tone.Green),
            AssetPaths.BUTTON_WITH_PRICE => Kit.CostButton(name, ""),
            AssetPaths.BUTTON_WITH_PRICE2 => Kit.OfferButton(name),
            AssetPaths.BUTTON_WITH_PRICE3 => Kit.CostButton(name, "", Tone.Blue, PanelButtonWidth).With(Dot()),
            _ => Kit.AmountPicker(name),
        };
    }

    /// <summary>
    /// The label must be called lb_button, as ButtonWithLabel looks up its child by that name.
    /// </summary>
    private static SceneObject Labelled(string name, Tone tone, int width = 0) =>
        Kit.Button(name, "", tone, width, label: "lb_button").With(new ButtonWithLabel());

    private static SceneObject Dot() => Kit.RedDot().Dock(Pivot.TopRight, 2, -4);
}
