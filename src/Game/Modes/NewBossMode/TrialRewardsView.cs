/*
 * Shows up to three rewards of a trial as items and tags those that the trial doubles today. Build
 * makes the row for a template, and Show fills it, as often as needed, with the same items and
 * tags.
 */
namespace Vitrail.Modes;

/// <summary>The rewards of a trial in a row, with a tag on those that are doubled.</summary>
public sealed class TrialRewardsView : View
{
    private const int NUM_REWARD = 3;

    [Child]
    private readonly List<ItemView> rewardViews;

    /// <summary>
    /// One tag for each item view, in the same order; created at the first Show and reused
    /// afterwards.
    /// </summary>
    private List<SceneObject>? tagRewards;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public static SceneObject Build(string name) => Kit.Row(name, Kit.Items("rewardViews", NUM_REWARD, 76)).With(new TrialRewardsView());

    public void Show(int trialId, List<BossModeBasicReward> rewards, bool hideQuantity = false)
    {
        tagRewards ??= rewardViews.ConvertAll(view =>
            TemplateUtils.InstantiateTemplate(view.Owner, AssetPaths.NEW_BOSS_MODE_TAG_REWARD_MULTIPLY)!
        );
        // Hiding all first keeps old items from staying. Zip stops at the shortest list, so with
        // two rewards the third view remains hidden, as does one whose reward can't be parsed.
        rewardViews.ForEach(view => view.Hide());
        foreach (var (view, tag, row) in rewardViews.Zip(tagRewards, rewards))
        {
            if (RewardUtils.ParseRewardLogic(row.ItemType, row.Value, row.Quantity, ConfigManager) is not { } reward)
                continue;
            view.Show(reward, Hero.CharacterId(), ConfigManager, hideQuantity: hideQuantity);
            view.UpdateClickInfo(reward, Hero, ConfigManager);
            tag.Active = row.EnableMultiply && NewBossModeUtils.IsPickedMultiplyTrial(trialId);
        }
    }
}
