namespace Vitrail.Battle;

/// <summary>The rewards of a win, which appear one after another. Without any it takes no room.</summary>
public sealed class DungeonWinRewardContainer : View
{
    private const int MaxShown = 20;

    /// <summary>More rewards than this are shown small and without names, in lines of <see cref="SmallPerLine"/>.</summary>
    private const int MaxLarge = 5;
    private const int SmallPerLine = 10;

    /// <summary>Seconds for all rewards together, and the most for one.</summary>
    private const float maxTimeShowSequenceReward = 1.5f;
    private const float MaxSecondsEach = 0.3f;

    [Child("table")]
    private readonly List<SceneObject> lines;

    private readonly List<DungeonRewardView> rewardItemViews = [];

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>For templates.</summary>
    /// <param name="besideHeading">Pieces at the right of the heading.</param>
    public static SceneObject Build(string name, params IEnumerable<SceneObject> besideHeading) =>
        Kit.Glass(
                name,
                Kit.Row("heading", [Kit.Text("lb_rewards", "REWARDS", TextLook.Heading).Grow(), .. besideHeading]).Height(30),
                Kit.Column("table", Kit.Row("line").Gap(4), Kit.Row("line").Gap(4).Hidden()).Gap(4)
            )
            .Gap(2)
            .Padding(Look.Gap, 6)
            .With(new DungeonWinRewardContainer());

    /// <summary>Makes room for the first-time rewards, the other rewards and what events added; nothing of them shows yet.</summary>
    public void Prepare(DungeonWinParameter parameter)
    {
        List<AbsRewardLogic> rewards =
        [
            .. RewardUtils.Merge([.. parameter.firstTimeRewards, .. parameter.rewards]),
            .. RecurringEventUtils.TakeEarnings(ConfigManager, Hero),
        ];
        Owner.Active = rewards.Count > 0;
        lines[1].Active = rewards.Count > SmallPerLine;
        foreach (var (index, reward) in rewards.Take(MaxShown).Index())
        {
            var view = TemplateUtils
                .InstantiateTemplate(lines[index / SmallPerLine], AssetPaths.DUNGEON_REWARD_ITEM_VIEW)!
                .Get<DungeonRewardView>()!;
            view.Prepare(reward, Hero, ConfigManager, isSmall: rewards.Count > MaxLarge);
            rewardItemViews.Add(view);
        }
    }

    public void Show(Action onFinish)
    {
        if (rewardItemViews.Count == 0)
            onFinish();
        else
            Tasks.Run(ShowItems(onFinish), owner: this);
    }

    private IEnumerator<Wait> ShowItems(Action onFinish)
    {
        var secondsEach = MathF.Min(MaxSecondsEach, maxTimeShowSequenceReward / rewardItemViews.Count);
        foreach (var view in rewardItemViews)
        {
            view.Show();
            yield return Wait.Seconds(secondsEach);
        }
        onFinish();
    }
}
