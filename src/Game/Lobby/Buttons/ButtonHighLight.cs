/*
 * Switches a button between its chosen and plain look by recolouring the label and toggling an
 * optional highlight object. The last choice is remembered and applied again on activation.
 */
namespace Vitrail.Lobby;

/// <summary>Marks a button as the chosen one of several.</summary>
public sealed class ButtonHighLight : Component
{
    [Child("label")]
    private readonly Label lb_text;

    [Child]
    private readonly SceneObject? wg_highlight;

    private bool isHighlight;

    public void SetHighLight(bool highlight)
    {
        isHighlight = highlight;
        var style = highlight ? HUDTextType.TextButtonHighlightColor : HUDTextType.TextDefaultColor;
        // A style without text info leaves the label's present colour.
        lb_text.Color = style.HudTextInfo()?.color ?? lb_text.Color;
        if (wg_highlight != null)
            wg_highlight.Active = highlight;
    }

    protected override void OnActivated() => SetHighLight(isHighlight);
}
