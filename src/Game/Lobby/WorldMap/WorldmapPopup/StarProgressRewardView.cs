/*
 * Adds up the hero's stars in one chapter, shows them on a bar and lets the player claim the
 * chests along it. Show must run first, since it sets the region and the star count that Open
 * works with. A claim is kept as a key on the hero, and Show reads it back to draw the chests.
 */
namespace Vitrail.Lobby;

/// <summary>The stars won in a chapter, and a chest for every ten of them.</summary>
public sealed class StarProgressRewardView : View
{
    private const int StarsPerChest = 10;

    [Child]
    private readonly ProgressBar progress;

    [Child]
    private readonly Label lbProgress;

    [Child]
    private readonly List<StarChestView> chests;

    private Region region;
    private int stars;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private AddRewardFromItemInfoSignal AddRewardFromItemInfoSignal { get; set; }

    [Inject]
    private ShowItemTooltipPopupSignal ShowItemTooltipPopupSignal { get; set; }

    public void Show(Region region)
    {
        this.region = region;
        // From one star up, the status as a number is the star count; Max keeps a lower state from
        // taking stars away.
        stars = region.Nodes.Sum(id => Math.Max(0, (int)Hero.worldMapData.GetNodeProgress(id).status));
        // The last chest fills the bar: with three chests that is 30 stars, so 15 stars give 0.5.
        progress.Value = (float)stars / RequiredStars(chests.Count - 1);
        lbProgress.Text = $"{stars}";
        foreach (var (index, chest) in chests.Index())
            chest.Show(RequiredStars(index), stars >= RequiredStars(index), IsClaimed(index));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (index, chest) in chests.Index())
            chest.Button.Clicked += () => Open(index);
    }

    private static int RequiredStars(int index) => StarsPerChest * (index + 1);

    /// <summary>
    /// Part of the saved progress: for the first chest of a chapter it reads like "4_1_Normal_0".
    /// Another format would make claimed chests claimable again.
    /// </summary>
    private string KeyOf(int index) => $"{region.MapId}_{region.Chapter}_{region.Difficulty}_{index}";

    private bool IsClaimed(int index) => Hero.FindByKey(KeyOf(index), out _);

    private void Open(int index)
    {
        var rewards = ConfigManager.GetConfig<RewardStarProgressConfig>().GetReward(region.MapId, region.Chapter, region.Difficulty);
        // A claimed chest, or one without a configured reward, ignores the click.
        if (IsClaimed(index) || rewards?.Create(index, ConfigManager) is not { } reward)
            return;

        // Too few stars: the click only previews the reward in a tooltip beside the chest.
        if (stars < RequiredStars(index))
        {
            ShowItemTooltipPopupSignal.Dispatch(new(chests[index].Owner, reward, Hero, ConfigManager, showQuantity: false));
            return;
        }

        // Before the grant, which saves: quitting with the reward popup open must not leave the chest claimable.
        Hero.SetKeyValue(new(KeyOf(index), true));
        Show(region);
        AddRewardFromItemInfoSignal.Dispatch(new(reward, () => { }, showPopup: true, AddReason.AdventureStar));
    }
}
