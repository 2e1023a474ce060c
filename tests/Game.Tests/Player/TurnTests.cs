using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Plays every feature over its turn of day, week or season, wherever the player lives and whatever he does meanwhile.</summary>
public sealed class TurnTests : SavedGameRun
{
    public enum Meanwhile
    {
        Plays,
        IsAway,
        PlaysAnotherHero,
    }

    private static readonly Feature[] Daily =
    [
        new("Season pass, quests", EarnPassQuests, () => Hero.battlePass.Exp, () => PassQuestsWorth),
        new("Tower pass, quests", EarnTowerQuests, () => Hero.bloodTowerPass.Point, () => TowerQuestsWorth),
        new(
            "Daily quests",
            () => Hero.achievementData.dailyProgress.ForEach(quest => Finish(quest, AchievementTabType.DailyQuest)),
            () => Hero.soulData.GetValueFrom(AddReason.ClaimAchievementDailyQuest),
            () => QuestsWorth(AchievementTabType.DailyQuest)
        ),
    ];

    private static readonly Feature[] Seasonal =
    [
        new(
            "Season pass, levels",
            () =>
            {
                Hero.battlePass.SetUnlockPremium();
                Hero.battlePass.AddExp(Pass.FindExp(20) - Hero.battlePass.Exp);
            },
            () => Hero.soulData.GetValueFrom(AddReason.ClaimBattlePass),
            () =>
                Enumerable
                    .Range(1, 20)
                    .SelectMany(level => new[] { Pass.FindFreeReward(level), Pass.FindPremiumReward(level) })
                    .SelectMany(row => row!.GetAllDatas())
                    .Where(entry => entry.ItemType == ItemType.Soul)
                    .Sum(entry => entry.Quantity)
        ),
        new(
            "Tower pass, levels",
            () => new BloodTowerPass(Hero, Tables).AddLevels(9),
            () => Hero.soulData.GetValueFrom(AddReason.ClaimBloodTowerPass),
            () =>
                Enumerable
                    .Range(1, 10)
                    .SelectMany(level => Tables.GetConfig<BloodTowerPassConfig>().GetRewards(level, PassType.Normal))
                    .Where(reward => reward.ItemType == ItemType.Soul)
                    .Sum(reward => reward.quantity)
        ),
    ];

    private static BattlePassConfig Pass => Tables.GetConfig<BattlePassConfig>();

    private static int PassQuestsWorth => Pass.GetAllDailyQuest().Sum(id => Pass.FindItemWithId(id)!.Exp);

    private static int TowerQuestsWorth => Tables.GetConfig<BloodTowerPassConfig>().Quests.Sum(quest => quest.Exp);

    public static IEnumerable<object[]> Cases =>
        from hoursFromUtc in new[] { -8, 0, 9 }
        from meanwhile in Enum.GetValues<Meanwhile>()
        select new object[] { hoursFromUtc, meanwhile };

    [Theory]
    [MemberData(nameof(Cases))]
    public void Nothing_that_was_earned_is_lost_when_a_day_or_a_season_turns(int hoursFromUtc, Meanwhile meanwhile)
    {
        DeviceClock.Travel(hoursFromUtc);
        Enter();
        Lobbies.Advance(Hero, 8);
        Enter();
        PlayOver(Daily, days: 1, meanwhile);
        PlayOver(Seasonal, days: 28, meanwhile);
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    private static void EarnPassQuests() => Hero.battlePass.GetDailyQuests().ForEach(quest => quest.SetProgressValue(quest.MaxValue));

    private static void EarnTowerQuests() => Hero.bloodTowerPass.GetAllQuests().ForEach(quest => quest.progress = quest.count);

    private static void Finish(Vitrail.Progress.Progress quest, AchievementTabType tab)
    {
        var item = AchievementUtils.GetAllAchievement(Tables, tab).Find(each => each.Id == quest.PropertyId)!;
        Get<AchievementLogic>().UpdateMetric((MetricName)item.MetricId, item.Count, item.RequiredCookies());
    }

    private static int QuestsWorth(AchievementTabType tab) =>
        AchievementUtils.GetAllAchievement(Tables, tab).Sum(quest => quest.RewardQuantity)
        + AchievementUtils.GetBigRewards(tab, Hero.CharacterId(), Tables).Sum(reward => reward.Quantity());

    private void PlayOver(Feature[] features, int days, Meanwhile meanwhile)
    {
        OpenPasses();
        var hero = Hero;
        var due = features
            .Select(feature =>
            {
                feature.Earn();
                return (feature.Name, Count: feature.Count() + feature.Worth());
            })
            .ToArray();
        Spend(days, meanwhile);
        OpenPasses();
        Assert.Equal(due, features.Select(feature => (feature.Name, feature.Count())));
    }

    private void Spend(int days, Meanwhile meanwhile)
    {
        Step(0.1);
        var character = Hero.groupId.ToCharacter();
        if (meanwhile == Meanwhile.IsAway)
        {
            Shared<SaveAndLoadController>().ForceSave();
            PassHours(24 * days);
            Enter();
            return;
        }
        if (meanwhile == Meanwhile.PlaysAnotherHero)
            Play(Character.Zoriv);
        PassHours(24 * days);
        Step(1.2);
        if (meanwhile == Meanwhile.PlaysAnotherHero)
            Play(character);
    }

    private void Play(Character character)
    {
        if (UserDataUtils.GetMainCharacterData(Player, character) == null)
        {
            var hero = UserDataUtils.CreateCharacter(character.ToInt(), 1, Tables);
            Lobbies.Advance(hero, 8);
            Player.AddNewChar(hero);
        }
        Get<PlayGameWithCharacterSignal>().Dispatch(character);
        StepUntil(() => IsShown<MainScenePopup>() && !Shared<SceneLoader>().IsLoading);
        Step(0.1);
    }

    private void OpenPasses()
    {
        Get<ShowBattlePassPopupSignal>().Dispatch();
        Get<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.LOBBY);
        Step(0.3);
    }

    /// <param name="Count">What the hero got from it so far.</param>
    /// <param name="Worth">What it should have paid after the turn.</param>
    private sealed record Feature(string Name, Action Earn, Func<long> Count, Func<int> Worth);
}
