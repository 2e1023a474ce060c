/*
 * Writes the given text into its label and then places the bubble beside the object that was
 * clicked.
 */
namespace Vitrail.Lobby;

/// <summary>A tooltip with one text.</summary>
public sealed class InfoPanelPopup : AbsBubblePopup<ShowInfoPanelPopupParameter>
{
    [Child]
    private readonly Label lb_Description;

    protected override void OnShowPopup(ShowInfoPanelPopupParameter parameter)
    {
        lb_Description.Text = parameter.text;
        bubble.PlaceBeside(parameter.ObjectClick);
    }
}
