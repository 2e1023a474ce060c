/*
 * Fills one row of the community popup with a page's icon, text, rewards and link.
 */
namespace Vitrail.Events;

/// <summary>One page of the community; its button opens it in the browser.</summary>
public sealed class CommunityItemView : View
{
    [Child]
    private readonly Sprite spPlatform;

    [Child]
    private readonly Button btnPlatform;

    [Child]
    private readonly Label lblCTA;

    [Child("tblReward")]
    private readonly List<ItemView> rewardViews;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void UpdateDataAndShow(CommunityRewardItem page)
    {
        // The popup hides all rows before it fills them, so a row in use has to switch itself on.
        Owner.Active = true;
        spPlatform.Show(AtlasNames.ATLAS_ELEMENT, page.image);
        lblCTA.Text = LocalizationText.GetString(page.localizeKey);
        rewardViews.ShowRewards(RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, page.items), Hero, ConfigManager);
        // Set with each fill, since the same row can stand for another page at the next opening.
        btnPlatform.Clicked.Set(() => Application.OpenLink(page.link));
    }
}
