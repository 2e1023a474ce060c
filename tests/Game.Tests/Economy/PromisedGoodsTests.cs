/*
 * Compares the goods a window shows with the goods that paying brings. Each Source opens one
 * window, points to the views of its goods and, for most, pays. The test opens every window under
 * four random seeds, compares the icons, then pays from the last opening and compares the rewards
 * that the listener set up in EnterLobby has gathered. Sources yields one at a time, so the code
 * between two of them runs after the earlier source has been examined. Faults are collected as
 * text, and one run reports them all.
 */
using Vitrail.Backend;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests;

/// <summary>Wherever goods are offered, the player gets what he was shown and asked about.</summary>
public sealed class PromisedGoodsTests : OnlineGame
{
    /// <summary>
    /// These entries of the tables have to be random goods. If a table makes one of them fixed, the
    /// test reports that its source shows nothing random.
    /// </summary>
    private const int RandomFlux = 105,
        RarePiece = 605,
        GlazierOffer = 102,
        DayOfFlux = 6;

    /// <summary>
    /// Filled by the listener added in EnterLobby and emptied before each payment, so that it holds
    /// the rewards of one source.
    /// </summary>
    private readonly List<AbsRewardLogic> received = [];

    private static ConfigManager Tables => Latest<ConfigManager>();

    /// <param name="Goods">The views of what the payment is to bring.</param>
    private sealed record Source(string Name, Action Open, Func<SceneObject?> Goods, Action? Pay = null);

    [Fact]
    public void Looking_at_random_goods_draws_nothing_and_paying_draws_once()
    {
        EnterLobby();
        List<string> faults = [];
        foreach (var source in Sources())
        {
            List<string> looks = [];
            for (var seed = 1; seed <= 4; seed++)
            {
                CloseAll();
                // Another seed for each look: a window that drew its goods on opening could show
                // other icons each time.
                SharedRandom.Seed(seed);
                source.Open();
                Pass(0.6);
                // A source without views gives an empty text, which is then reported as showing
                // nothing random.
                looks.Add(
                    string.Join(", ", source.Goods()?.GetAllInChildren<ItemView>().Where(view => view.IsActive).Select(IconOf) ?? [])
                );
            }
            var shown = looks[0].Split(", ");
            if (looks.Distinct().Count() > 1)
                faults.Add($"{source.Name} shows one thing and then another: {string.Join(" / ", looks.Distinct())}");
            else if (!shown.Any(IsRandom))
                faults.Add($"{source.Name} shows nothing random: {looks[0]}");
            // Some sources are just looked at, such as the node of the map and the tower.
            if (source.Pay == null)
                continue;

            received.Clear();
            // The number of pieces before paying. New ones are taken to stand at the end of the
            // list, where Skip finds them.
            var pieces = Hero.inventoryData.GetAllEquipmentCollectDatas().Count;
            source.Pay();
            Pass(0.6);
            var paid = received.ConvertAll(reward => reward.IconName(Hero.CharacterId(), Tables));
            // A random icon stands for something not yet known, so it counts but is not compared.
            // With three icons shown and one of them random, three rewards must come and the other
            // two icons be among them.
            if (paid.Count != shown.Length || !shown.Where(icon => !IsRandom(icon)).All(paid.Contains))
                faults.Add($"{source.Name} shows {looks[0]} and pays {string.Join(", ", paid)}");
            var added = Hero.inventoryData.GetAllEquipmentCollectDatas().Skip(pieces).Select(piece => piece.equipmentConfigId);
            // The inventory and the reward window must name the same pieces in the same order; a
            // second draw for either would part them.
            if (!added.SequenceEqual(received.OfType<EquipmentRewardLogic>().Select(piece => piece.equipmentConfigId)))
                faults.Add($"{source.Name} grants another piece than its window shows");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private static string IconOf(ItemView view) => view.sp_icon.SpriteName;

    private static bool IsRandom(string icon) => icon.Contains("random") || icon.StartsWith("all_");

    private IEnumerable<Source> Sources()
    {
        // Declared outside the lambda, so that it survives the four openings of the last source.
        var day = 1;
        yield return new(
            "the question of the shop",
            () =>
            {
                Latest<ShowShopResourceSignal>().Dispatch(new(ShopTabType.Equipment, TriggerReason.LOBBY));
                Pass(0.3);
                Click("btnBuy", Scenes.Find($"offer_{RarePiece}"));
            },
            () => Scenes.FindFirst<ConfirmConsumeResourcesPopup>()?.Owner,
            () => Click("btn_right")
        );
        yield return new(
            "an offer",
            () =>
                Latest<ShowFirstPurchasePopupSignal>()
                    .Dispatch(new(PackCategory.Started, ShowFirstPurchaseParameter.Source.MainScene) { BundleId = GlazierOffer }),
            () => Scenes.FindFirst<FirstPurchasePopup>()?.Owner,
            () =>
            {
                Click("btnBuy");
                Click("btn_purchase");
            }
        );
        yield return new(
            "the calendar",
            () =>
            {
                // Replaced at each opening, which leaves no claim behind from an earlier one.
                Hero.dailyLoginData2 = new() { dayClaimReward = [13] };
                Latest<ShowDailyLoginClaimRewardSignal>().Dispatch(new(13, (int)Clock.UtcNow.ToUnixTimeSeconds()));
            },
            () => Scenes.FindFirst<DailyLoginClaimRewardView>()?.Owner,
            () => Click("btn_Claim")
        );
        yield return new(
            "the chest of the month",
            () =>
            {
                // The chest can be claimed when the quests of its tab are done, so they are all
                // unlocked first.
                foreach (var quest in Tables.GetConfig<AchievementConfig>().GetAchievementByTabType(AchievementTabType.MonthlyQuest))
                    Hero.achievementData.GetAchievementItemData(quest.Id).isUnlock = true;
                Latest<ShowAchievementPopupSignal>().Dispatch();
                Pass(0.3);
                Click("tab_MonthlyQuest");
            },
            () => Scenes.FindFirst<BigQuestView>()?.Owner,
            () => Latest<ClaimBigQuestSignal>().Dispatch(AchievementTabType.MonthlyQuest)
        );
        yield return new(
            "a free gift",
            () =>
            {
                IaaUtils.GenerateIaaRewardDatas(Tables, Hero);
                // Comes after the board is generated, because it puts a known random reward in
                // place of the one on step 1.
                Hero.iaaData.SetLogIaa("1", new(RandomFlux, hasClaimed: false));
                Latest<ShowAdsFreeRewardPopupSignal>().Dispatch();
            },
            () => Scenes.Find("step_1"),
            () => Latest<GetFreeRewardsFromWatchingAdsSignal>().Dispatch(1)
        );
        yield return new(
            "tomorrow's gift",
            () =>
            {
                var ladder = ShopUtils
                    .GenerateMapping(ShopTabType.Essence, Tables)
                    .Where(offer => offer.ShopItemType == ShopItemType.Ad)
                    .ToList();
                // The first and the last step of the video ladder; the window shows the later one
                // as the next gift.
                Latest<ShowConfirmViewAdPopupSignal>().Dispatch(new(new SoulRewardLogic(1), ladder[0], ladder[^1], () => { }));
            },
            () => Scenes.Find("itemView2")
        );
        yield return new(
            "a node of the map",
            () => Latest<ShowNodeInfoPopupSignal>().Dispatch(new(new(4, 5, Difficulty.Normal))),
            () => Scenes.Find("table_obtainable")
        );
        yield return new(
            "the tower",
            () => Latest<ShowNewBloodTowerPopupSignal>().Dispatch(TriggerReason.LOBBY),
            () => Scenes.Find("tbObtainReward")
        );
        // The second visit pays the reward of the lowest tier, which would cover the shop.
        for (var visit = 0; visit < 2; visit++)
        {
            // Runs after the tower has been examined and before the arena's shop is opened.
            CloseAll();
            Latest<ShowArenaPopupSignal>().Dispatch();
            Pass(0.5);
        }
        yield return new(
            "the arena's shop",
            () =>
            {
                // Added at each opening, so the coins cover the piece at 600 whichever opening is
                // paid from.
                Hero.AddArenaCoin(600, AddReason.Developer);
                Latest<ShowArenaPopupSignal>().Dispatch();
                Pass(0.5);
                Click("tabShop");
            },
            () => ArenaPiece(),
            () => Click("btnBuy", ArenaPiece())
        );
        yield return new(
            "the first week",
            () =>
            {
                OpenWeek();
                // The first opening turns the clock five times, from day 1 to day 6. The later
                // ones find the day reached and go straight to its tab.
                for (; day < DayOfFlux; day++)
                {
                    TurnClock(TimeSpan.FromDays(1));
                    Latest<OnThroughNewDaySignal>().Dispatch();
                    OpenWeek();
                }
                Click($"day_{DayOfFlux}");
                Click("tabDeal");
            },
            () => Scenes.FindFirst<Event7DayDealView>()?.Owner,
            () => Click("btnBuy")
        );
    }

    /// <summary>
    /// Looked up anew at each call, since the shop is opened several times. The price of 600 and a
    /// visible buy button tell the piece from the other items.
    /// </summary>
    private static SceneObject? ArenaPiece() =>
        Scenes
            .FindAll<ArenaShopItemView>()
            .FirstOrDefault(view =>
                view.Owner.FindDeepChild("btnBuy")!.ActiveInScene && view.Owner.GetAllInChildren<Label>().Any(label => label.Text == "600")
            )
            ?.Owner;

    private void OpenWeek()
    {
        // An open window is closed first, so that it is built again for the day just reached.
        Scenes.FindFirst<Event7DayPopup>()?.Hide();
        Latest<ShowEventPopupSignal>().Dispatch();
        Pass(0.8);
        Click("event_firstSevenDays");
        Pass(0.5);
    }

    /// <summary>Presses the topmost button of that name.</summary>
    private void Click(string name, SceneObject? within = null)
    {
        var buttons = within == null ? Scenes.FindAll<PressArea>() : within.GetAllInChildren<PressArea>();
        // The last match is the one drawn on top. A name that is not there throws, which stops the
        // test at the missing button.
        Interface.Press(buttons.Last(area => area.Owner.Name == name).Owner);
        Pass(0.3);
    }

    private void CloseAll()
    {
        // Copied to a list before anything is hidden, and closed from the top down. The main scene
        // stays, as the lobby under the windows.
        foreach (var popup in Scenes.FindAll<AbsPopup>().Where(popup => popup is not MainScenePopup && popup.IsActive).Reverse().ToList())
            popup.Hide();
        Pass(0.3);
    }

    private void EnterLobby()
    {
        StartOnline();
        Lobbies.Advance(Hero, 7);
        Lobbies.Enter(Hero);
        StepUntilShown<MainScenePopup>();
        ((LocalAds)Service.Get<PlatformServices>()!.Ads).BreakSeconds = 0;
        Hero.AddSoul(10_000, AddReason.Developer);
        // Added once the lobby stands; rewards shown earlier are not recorded.
        Latest<ShowMultiRewardReceiveSignal>().AddListener(window => received.AddRange(window.Rewards));
    }
}
