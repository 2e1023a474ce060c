/*
 * Shows a caption above one item, both chosen by the caller.
 */
namespace Vitrail.Events;

/// <summary>The reward that the wheel guarantees.</summary>
public sealed class GuaranteeUniqueRewardView : View
{
    [Child]
    private readonly Label lb_guarantee;

    [Child]
    private readonly ItemView itemView;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void OnShow(string localizeKey, RecurringEventRewardData? item)
    {
        lb_guarantee.Text = LocalizationText.GetString(localizeKey);
        // Without an item, or when no reward can be made from it, only the icon is hidden and the
        // caption stays.
        if (item != null && RecurringEventUtils.GenerateRewardLogic(ConfigManager, Hero, item) is { } reward)
            itemView.ShowWithTooltip(reward, Hero, ConfigManager);
        else
            itemView.Hide();
    }

    /// <summary>
    /// Turns off the caption as well; OnShow does not turn the view on again.
    /// </summary>
    public void Hide() => Owner.Active = false;
}
