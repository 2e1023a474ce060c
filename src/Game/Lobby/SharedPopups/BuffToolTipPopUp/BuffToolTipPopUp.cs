/*
 * Shows a buff's name and description in a bubble beside the clicked object, looking the buff up
 * by its skill id at each showing.
 */
namespace Vitrail.Lobby;

public sealed class BuffToolTipPopUp : AbsBubblePopup<ShowBuffTooltipPopupParameter>
{
    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_desc;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    protected override void OnShowPopup(ShowBuffTooltipPopupParameter parameter)
    {
        // The lookup needs the hero's data besides the config, and both texts come from the one
        // detail it returns.
        var buff = BuffUtils.FindDetail(parameter.id, ConfigManager, Hero);
        (lb_name.Text, lb_desc.Text) = (BuffUtils.FinalName(buff), BuffUtils.FinalDescription(buff));
        bubble.PlaceBeside(parameter.ObjectClick);
    }
}
