/*
 * Checks small stateless helpers: rules for dungeons and features, links from achievements, the
 * digest, the packed form of hero resources, and curve and rectangle geometry. The tests build
 * their own data and need no engine run.
 */
namespace Vitrail.Game.Tests;

public class UtilsTests
{
    /// <summary>
    /// Battles are compared by number, not as text, where 4_3 would come after 4_20. A Hard battle
    /// needs a connection even when its number is lower than the limit.
    /// </summary>
    [Theory]
    [InlineData("4_20_Normal", false)]
    [InlineData("4_3_Normal", false)]
    [InlineData("4_21_Normal", true)]
    [InlineData("5_1_Normal", true)]
    [InlineData("4_1_Hard", true)]
    public void Only_the_first_battles_go_without_a_connection(string dungeon, bool expected) =>
        Assert.Equal(expected, Utils.DoesThisDungeonRequireInternet(new(dungeon), new("4_20_Normal")));

    /// <summary>
    /// Metrics without a destination, including a bare number cast to the enum, give None.
    /// </summary>
    [Theory]
    [InlineData(MetricName.CONSUME_SOUL, QuickPathName.Shop)]
    [InlineData(MetricName.KILL_A_BOSS, QuickPathName.Adventure)]
    [InlineData(MetricName.UPGRADE_AN_AEON, QuickPathName.None)]
    [InlineData((MetricName)112, QuickPathName.None)]
    public void An_achievement_links_to_where_it_is_earned(MetricName metric, QuickPathName path) =>
        Assert.Equal(path, Utils.AdapterAchievementMetricToQuickPath(metric));

    [Theory]
    [InlineData(NodeStatus.Unlocked, false)]
    [InlineData(NodeStatus.OneStar, true)]
    public void A_feature_opens_when_its_battle_is_won(NodeStatus status, bool isOpen)
    {
        var hero = new MainCharacterData { worldMapData = new() };
        hero.worldMapData.GetNodeProgress(new("4_9_Normal")).status = status;
        Assert.Equal(isOpen, FeatureUtils.IsUnlockFeature("4_9_Normal", hero));
    }

    /// <summary>
    /// The expected digest contains the bytes 00, 04 and 09, which would come out too short without
    /// their leading zeros.
    /// </summary>
    [Fact]
    public void A_digest_has_two_digits_for_each_byte() => Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", Utils.MD5(""));

    [Fact]
    public void Hero_resources_are_sent_compressed()
    {
        var hero = new MainCharacterData();
        hero.soulData.Add(70, AddReason.CharacterInit);
        // Undoes the packing from the outside in: URL escaping, Base64, then compression. Only
        // souls were added, yet all seven entries are expected, in this order.
        var text = new DefaultZip().Decompress(Convert.FromBase64String(Uri.UnescapeDataString(Utils.ExtractUserResourcesData(hero))));
        Assert.Equal(
            [
                "soulData",
                "bloodData",
                "arenaCoin",
                "oculusData",
                "nectarData",
                "equipmentCatalystCollectDatas",
                "equipmentEssenceCollectDatas",
            ],
            Json.Parse(text)!.AsObject().Select(entry => entry.Key)
        );
    }

    [Fact]
    public void Curves_and_rectangles_keep_their_corners()
    {
        Vector3 start = new(0, 0),
            top = new(2, 4),
            end = new(4, 0);
        // Values of t outside 0 to 1 are held at the ends. At 0.5 the weights are 1/4, 1/2 and
        // 1/4, giving x = 1 + 1 = 2 and y = 2.
        Assert.Equal([start, new(2, 2), end], new[] { -1, 0.5f, 1.5f }.Select(t => Bezier.GetPoint(start, top, end, t)));
        var box = new RectPivotPosition(RectPivotPosition.PivotType.BottomLeft, new(0, 0), new(4, 2));
        Assert.Equal(new Vector2(2, 1), box.RelativePositionOfPivotAt(RectPivotPosition.PivotType.Center));
        // Resizing keeps the pivot given at construction in place: the bottom left stays at (0, 0)
        // and the centre moves to (3, 2).
        box.ChangeDimension(new(6, 4));
        Assert.Equal([new(3, 2), new(0, 0)], Enum.GetValues<RectPivotPosition.PivotType>().Select(box.RelativePositionOfPivotAt));
        Assert.Equal(
            new Vector2(0, 0),
            new RectPivotPosition(RectPivotPosition.PivotType.Center, new(2, 1), new(4, 2)).RelativePositionOfPivotAt(
                RectPivotPosition.PivotType.BottomLeft
            )
        );
    }
}
