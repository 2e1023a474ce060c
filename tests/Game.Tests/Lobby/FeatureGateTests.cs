namespace Vitrail.Game.Tests;

public sealed class FeatureGateTests : RewardRun
{
    private FeatureUnlockInfo Row(FeatureName feature) => Tables.GetConfig<FeatureUnlockConfig>().GetFeatureUnlockInfo(feature)!;

    private NodeProgress Node(string id) => Hero.worldMapData.GetNodeProgress(new(id));

    [Fact]
    public void A_feature_opens_with_its_node_and_only_then_is_announced()
    {
        var row = Row(FeatureName.Pet);
        (row.dungeonRequire, row.enableNotify) = ("4_9_Normal", true);
        Node("4_9_Normal").SetNodeStatus(NodeStatus.Unlocked);
        Assert.Equal((false, false, false), State());
        Node("4_9_Normal").nodeCombatLogInfo.AddTryCount(1);
        Assert.Equal((false, false, true), State());
        Node("4_9_Normal").SetNodeStatus(NodeStatus.OneStar);
        Assert.Equal((true, true, true), State());
        row.dungeonRequire = "NULL";
        Assert.Equal((true, false, false), State());
        row.enable = false;
        Assert.Equal((false, false, false), State());

        (bool Open, bool Announced, bool Played) State() =>
            (
                FeatureUtils.IsUnlockFeature(FeatureName.Pet, Hero, Tables),
                FeatureUtils.ShouldShowNotify(FeatureName.Pet, Hero, Tables),
                new FeatureUtils.WinLoseCondition(Hero, Tables, FeatureName.Pet).IsSatisfyingConditions()
            );
    }

    [Fact]
    public void The_earliest_feature_is_the_last_of_equal_ones()
    {
        FeatureName[] features = [FeatureName.Arena, FeatureName.Pet, FeatureName.Wing, FeatureName.Costume];
        foreach (var (feature, node) in features.Zip(["5_13_Normal", "5_9_Normal", "5_9_Normal", "4_1_Hard"]))
            Row(feature).dungeonRequire = node;
        Assert.Equal(FeatureName.Wing, FeatureUtils.GetFeatureMinDungeonRequire(features, Tables));
    }

    [Fact]
    public void A_hero_who_was_bought_early_counts_as_announced()
    {
        Player.charactersUnlock = [1, 3];
        FeatureUtils.UnlockFeaturesByOwnedCharacters(Hero, Player, Tables);
        FeatureUtils.UnlockFeaturesByOwnedCharacters(Hero, Player, Tables);
        Assert.Equal([FeatureName.Character3], Hero.featureUnlockedData.featuresUnlocked);
    }

    [Fact]
    public void A_quick_path_to_a_locked_feature_tells_where_it_opens()
    {
        Row(FeatureName.Pet).dungeonRequire = "4_9_Normal";
        List<string> seen = [];
        Binder.GetInstance<ShowTooltipPopupSignal>().AddListener(toast => seen.Add(toast.text));
        Binder.GetInstance<ShowPetPopupSignal>().AddListener(() => seen.Add("pets"));
        var paths = new QuickPathManager();

        paths.OpenPath(QuickPathName.ChallengeMetric);
        paths.OpenPath(QuickPathName.Aeon);
        Node("4_9_Normal").SetNodeStatus(NodeStatus.OneStar);
        paths.OpenPath(QuickPathName.Aeon);
        Assert.Equal(["Opens at 4-9 Normal", "pets"], seen);
        Assert.Empty(Problems);
    }
}
