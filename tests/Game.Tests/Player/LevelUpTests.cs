/*
 * Checks how experience becomes levels and what a new level sets off. Ladder tests the arithmetic
 * alone, on levels made up for it. The other tests send signals through Binder, as
 * AddCharacterExpSignal leads to rewards, stamina, metrics and the cached change that the lobby
 * shows, while CharacterLevelUpSignal can also be sent directly to test rewards without gaining
 * experience. Reports are caught in two places: counter takes the reported metrics and Receiver
 * the analytics events.
 */
namespace Vitrail.Game.Tests;

public sealed class LevelUpTests : RewardRun
{
    private readonly ReportedMetrics counter;
    private readonly Metrics metrics = new();

    public LevelUpTests()
    {
        Binder.BindShared(metrics);
        counter = new(Binder);
    }

    private HeroConfig Levels => Tables.GetConfig<HeroConfig>();

    private sealed class Receiver : Vitrail.Online.Analytics.Receiver
    {
        public readonly List<string> Received = [];

        /// <summary>
        /// Single makes this strict: an event without a heroLevel entry, or with two of them,
        /// throws.
        /// </summary>
        public void Obtain(string key, Vitrail.Online.Analytics.Data data) =>
            Received.Add($"{key} {data.Entries.Single(entry => entry.Name == "heroLevel").Value}");
    }

    /// <summary>Levels 5 and 6 require 100 each, 7 is the last, and 3 has no row.</summary>
    private sealed class Ladder(float level) : AbsAddExpLogic
    {
        private float level = level;

        protected override float RealLevel => level;

        public static float Climb(float from, int experience)
        {
            var ladder = new Ladder(from);
            ladder.AddExp(experience);
            return ladder.level;
        }

        /// <summary>
        /// The share is a part of a level: 30 of the 100 required experience adds 0.3.
        /// </summary>
        protected override void AddLevel(float share) => level += share;

        protected override int FindMaxLevel(out bool found)
        {
            found = true;
            return 7;
        }

        protected override int FindExpRequire(int level, out bool found)
        {
            // Without a row the climb has to stop, whatever number is returned along with it.
            found = level != 3;
            return 100;
        }
    }

    /// <summary>
    /// From 5.5, 80 experience fills level 5 with 50 and puts 30 into level 6, which gives 6.3.
    /// Zero and negative amounts change nothing. At the last level the rest is dropped, and from
    /// 2.5 the climb ends at 3, where the row is missing.
    /// </summary>
    [Theory]
    [InlineData(5.5f, 30, 5.8f)]
    [InlineData(5.5f, 80, 6.3f)]
    [InlineData(5.7f, 30, 6)]
    [InlineData(5, 0, 5)]
    [InlineData(5, -10, 5)]
    [InlineData(6.5f, 999, 7)]
    [InlineData(7, 10, 7)]
    [InlineData(2.5f, 500, 3)]
    public void Leftover_experience_carries_over_to_the_next_level(float level, int experience, float reached)
    {
        var climbed = Ladder.Climb(level, experience);
        Assert.Equal(reached, climbed, 0.0001f);
        // The tolerance above would accept 5.99999 for 6, but the player would then still be at
        // level 5. The whole part must match exactly.
        Assert.Equal((int)reached, (int)climbed);
    }

    [Fact]
    public void Several_levels_at_once_are_paid_together_and_shown_as_one()
    {
        // Sets the keys to a known 5 before anything is gained, so that the stamina of the new
        // levels can be added up below.
        Hero.SetStaminaTicketConfig(1, 300);
        Hero.StaminaKeyData.SetCurrentKey(5);
        Hero.StaminaKeyData.CurrentKeyNow();
        var (soul, blood) = (Hero.GetSoul(), Hero.GetBlood());
        var receiver = new Receiver();
        metrics.AddReceiver(receiver);

        // A single point of experience reaches no new level, and so must neither pay nor report.
        Gain(1);
        Run.Step();
        Assert.Equal((soul, 0), (Hero.GetSoul(), counter.Received.Count));
        // Drops the point just gained, so that the sum below ends at exactly half of level 3.
        Hero.level = 1;
        Gain(Need(1) + Need(2) + Need(3) / 2);
        Run.Step();

        // From 1 to 3 pays for levels 2 and 3; the level that the hero already had isn't paid
        // again.
        var paid = Tables.GetConfig<CharacterLevelUpRewardConfig>().GetLevelUpRewards(1, 3);
        Assert.Equal(3.5f, Hero.level, 0.01f);
        Assert.Equal((soul + paid.Sum(row => row.Soul), blood + paid.Sum(row => row.Blood)), (Hero.GetSoul(), Hero.GetBlood()));
        Assert.Equal(5 + Stamina(2) + Stamina(3), Hero.StaminaKeyData.CurrentKeyNow());
        Assert.Equal(Levels.FindMaxStamina(HeroId, 3, out _), Hero.StaminaKeyData.MaxKey);
        // One report of each kind although two levels were gained, in this order, with the hero's
        // level last.
        Assert.Equal(
            ["REACH_SOUL", "REACH_BLOOD", "REACH_ATK_LEVEL", "REACH_HP_LEVEL", "REACH_DEF_LEVEL", "REACH_HERO_LEVEL"],
            counter.Received.Select(text => text.Split(' ')[0])
        );
        Assert.EndsWith("Number:3", counter.Received[^1]);
        Assert.Empty(Problems);
        Assert.True(IsSaved());

        // The lobby receives the first level before and the last one after.
        Gain(Need(3));
        var pending = Hero.levelUpCacheData;
        Assert.Equal((true, 1, 4), (pending.IsLevelUp, pending.LvBefore, pending.LvAfter));
        // Analytics events wait in a queue until this call. Unlike the popup, they come one for
        // each level.
        metrics.SendQueuedMetrics();
        Assert.Equal(
            ["general_level_up 2", "general_level_up 3", "general_level_up 4"],
            receiver.Received.Where(line => line.StartsWith("general_"))
        );
        Assert.Empty(Problems);
    }

    /// <summary>Both prices of the pass are reported, once however many levels were passed.</summary>
    [Theory]
    [InlineData(10, 20, 0)]
    [InlineData(29, 31, 2)]
    [InlineData(30, 31, 0)]
    [InlineData(29, 61, 2)]
    public void A_new_pass_for_levels_is_reported(int before, int after, int reports)
    {
        var receiver = new Receiver();
        metrics.AddReceiver(receiver);
        // Sent directly, so only the two numbers matter. Going from 29 to 31 reaches level 30 and
        // reports, while a hero already at 30 has had its report.
        Binder.GetInstance<CharacterLevelUpSignal>().Dispatch(new(Hero, before, after));
        Assert.Equal(reports, receiver.Received.Count(text => text.StartsWith("shop_iap_iap_unlock")));
        Assert.Empty(Problems);
    }

    [Fact]
    public void The_celebration_counts_up_and_reports_its_end()
    {
        var isOver = false;
        Binder.GetInstance<ShowLevelUpPopupSignal>().Dispatch(new(1, 3, () => isOver = true));
        Step(0.5);
        // Too early for the button; the player would miss it all.
        Interface.Press(Scenes.Find("btn_close")!);
        // After 1.5 seconds in all the numbers have reached their end. That isOver is still false
        // below shows that the early press was ignored.
        Step(1);
        // Both sums use the same equipment, so the popup shows only what the levels changed.
        // Labels cut off fractions, as the casts do.
        var (before, after) = (StatUtils.GetTotalStatSpecificLevel(Hero, Tables, 1), StatUtils.GetTotalStatSpecificLevel(Hero, Tables, 3));
        Assert.Equal("[b]LEVEL 3", Text("lb_level"));
        Assert.Equal(($"{(int)before.Hp.GetFinalValue()}", $"{(int)after.Hp.GetFinalValue()}"), (Text("lb_hpBefore"), Text("lb_hpAfter")));
        Assert.False(isOver);
        Interface.Press(Scenes.Find("btn_close")!);
        Assert.True(isOver);
        Assert.Null(Scenes.FindFirst<LevelUpPopup>());

        static string Text(string name) => Scenes.Find(name)!.Get<Label>()!.Text;
    }

    /// <summary>
    /// Experience that it takes to get from the start of this level to the next one.
    /// </summary>
    private int Need(int level) => Levels.FindExpRequired(HeroId, level, out _);

    private int Stamina(int level) => Levels.FindRewardStamina(HeroId, level, out _);

    /// <summary>
    /// Goes through the signal instead of setting the level, so that everything that listens to a
    /// gain takes part.
    /// </summary>
    private void Gain(int experience) => Binder.GetInstance<AddCharacterExpSignal>().Dispatch(experience, Hero);

    [Theory]
    [InlineData(1, 3, 30, 300)]
    [InlineData(3, 4, 0, 0)]
    [InlineData(2, 6, 60, 200)]
    public void Each_new_level_is_paid_once(int before, int after, int soul, int blood)
    {
        // Level 3 has two rows, of which the first counts: 1 to 3 pays 10 + 20 soul. Level 4 has
        // no row and pays nothing. From 2 to 6, levels 3 and 5 pay 20 + 40 soul but only 200
        // blood, as the row of level 5 names none.
        Tables.OverrideConfig(
            """
            {
              "rewards": {
                "1": { "level": 2, "soul": 10, "blood": 100 },
                "2": { "level": 3, "soul": 20, "blood": 200 },
                "3": { "level": 3, "soul": 99, "blood": 99 },
                "4": { "level": 5, "soul": 40 }
              }
            }
            """,
            nameof(CharacterLevelUpRewardConfig)
        );
        var (oldSoul, oldBlood) = (Hero.GetSoul(), Hero.GetBlood());
        Binder.GetInstance<CharacterLevelUpSignal>().Dispatch(new(Hero, before, after));
        Assert.Equal((soul, blood), (Hero.GetSoul() - oldSoul, Hero.GetBlood() - oldBlood));
    }
}
