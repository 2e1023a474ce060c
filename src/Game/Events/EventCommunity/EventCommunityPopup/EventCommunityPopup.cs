/*
 * Shows the banner, the texts and the page rows of a community event. OnCreated prepares the
 * resource bar and its way back; OnShowPopup then fills the popup from the data that the command
 * has fetched.
 */
namespace Vitrail.Events;

/// <summary>Lists the pages of the game's community.</summary>
public sealed class EventCommunityPopup : AbsPopup<ShowEventCommunityPopupParameter>
{
    [Child]
    private readonly UserResourcesView resourceBar;

    [Child]
    private readonly TextureWidget bgTexture;

    [Child]
    private readonly Label lblTitle;

    [Child]
    private readonly Label lblDesc;

    [Child("communityTable")]
    private readonly List<CommunityItemView> communityItemViewList;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        resourceBar.DisableResource();
        resourceBar.AddListenerWhenBack(Leave);
    }

    protected override void OnShowPopup(ShowEventCommunityPopupParameter parameter)
    {
        var data = parameter.Data;
        // If no banner can be loaded, the present picture stays.
        bgTexture.Picture = RecurringEventUtils.LoadTexture(data.miniBanner) ?? bgTexture.Picture;
        lblTitle.Text = LocalizationText.GetString(data.name);
        lblDesc.Text = LocalizationText.GetString(data.description);
        // Clears what an earlier opening left: with four rows and two pages, the last two rows
        // stay hidden.
        communityItemViewList.ForEach(view => view.Owner.Active = false);
        // Pages beyond the number of rows are left out, because Zip ends with the shorter side.
        foreach (var (view, page) in communityItemViewList.Zip(data.communityRewardItems))
            view.UpdateDataAndShow(page);
    }

    /// <summary>
    /// Closes the popup first, then sends the same metric that the list of events sends when it has
    /// filled its rows.
    /// </summary>
    private void Leave()
    {
        BackPopup();
        Metrics.Event.ClickEventTab(Hero, ConfigManager);
    }
}
