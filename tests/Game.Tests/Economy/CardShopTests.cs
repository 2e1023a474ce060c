/*
 * Plays the card shop through its buttons, from payment to the reveal of the cards. OpenShop
 * enters the game, sets the tokens and shows the popup; the tests then press keys, step time and
 * compare tokens, soul and pieces in the bag. Cards reach the bag when the purchase is made, while
 * the reveal only shows them afterwards, so both are checked separately. Further tests cover the
 * daily free draws, the focus frame and the tutorial's draw.
 */
namespace Vitrail.Game.Tests;

public sealed class CardShopTests : SavedGameRun
{
    private const ShopCardPackType Pack = ShopCardPackType.Weapon;

    /// <summary>
    /// Counted afresh on each read, so tests must store it before a purchase to compare.
    /// </summary>
    private static int Pieces => PiecesOf(Hero);
    private static int SoulPerToken => Tables.GetConfig<ShopCardConfig>().GetShopCardPurchaseInfo(ResourcesType.GoldenCard)!.Price;
    private static List<ShopCardBoughtCardView> Cards =>
        [.. Scenes.FindAll<ShopCardBoughtCardView>().Where(card => card.Owner.ActiveInScene)];

    [Fact]
    public void A_purchase_is_on_the_disk_before_its_first_card_turns()
    {
        OpenShop(tokens: 12);
        var before = Pieces;

        Press("btn_openX10");

        var saved = Shared<SaveAndLoadController>().LoadUserData().GetCurrentCharacter()!;
        // Ten cards cost 9 tokens: 12 leaves 3. The values come from a fresh load of the save, not
        // from the running hero.
        Assert.Equal((3, before + 10), (saved.GetGoldenCard(), PiecesOf(saved)));
        Assert.Equal(Hero.shopCardData.GetDrawCount(Pack, Rarity.Legendary), saved.shopCardData.GetDrawCount(Pack, Rarity.Legendary));
        // No card is on screen yet, so a game closed at this point would keep both the payment and
        // the pieces.
        Assert.Empty(Cards);
    }

    [Fact]
    public void Missing_tokens_are_made_up_with_soul_or_nothing_is_spent()
    {
        OpenShop(tokens: 2);
        var (soul, before) = (Hero.GetSoul(), Pieces);
        // A precondition: with 2 of 9 tokens the missing 7 must be too expensive, or the first
        // attempt would succeed.
        Assert.True(soul < 7 * SoulPerToken);

        Press("btn_openX10");
        Press("btn_right");
        // A failed top-up must not use up the 2 tokens either.
        Assert.Equal((soul, 2, before), (Hero.GetSoul(), Hero.GetGoldenCard(), Pieces));

        // Adds exactly the price of the missing tokens, so the soul ends where it started.
        Hero.AddSoul(7 * SoulPerToken, AddReason.Tutorial);
        Press("btn_openX10");
        Press("btn_right");
        Assert.Equal((soul, 0, before + 10), (Hero.GetSoul(), Hero.GetGoldenCard(), Pieces));
    }

    [Fact]
    public void Tokens_are_never_sold_beyond_the_counters_limit()
    {
        OpenShop(tokens: 6);
        // Ten cards need 9 tokens, but the counter holds 8, so topping up cannot work and no
        // confirmation may appear.
        Hero.goldenCardData.SetupConfigMaxKey(8);
        Hero.AddSoul(100_000, AddReason.Tutorial);
        var soul = Hero.GetSoul();

        Press("btn_openX10");
        Assert.False(IsShown<ConfirmPopup>());
        // From 6 tokens, 3 more would pass the limit, 0 and -1 must change nothing, and 2 fills
        // the counter exactly.
        foreach (var quantity in new[] { 3, 0, -1, 2 })
            Get<BuyArcanaTokenSignal>().Dispatch(new(ResourcesType.GoldenCard, quantity));

        Assert.Equal((soul - 2 * SoulPerToken, 8), (Hero.GetSoul(), Hero.GetGoldenCard()));
        Assert.Equal(2, Toasts.Count(toast => toast == LocalizationText.GetString("ARCANA_OVER_CAN_BUY")));
    }

    [Fact]
    public void The_day_gives_a_free_draw_then_one_for_a_video_and_the_next_day_again()
    {
        OpenShop(tokens: 0);
        var before = Pieces;
        string[] buttons = ["btn_openFree", "btn_openFreeAds", "btn_openX1"];

        foreach (var button in buttons[..2])
        {
            // One of the three buttons shows at a time: free, then video, then paid.
            Assert.Equal([button], buttons.Where(IsVisible));
            Press(button);
            StepUntil(IsShown<CardShopBoughtPopup>);
            Press("skipContainer");
            StepUntil(() => IsVisible("closeBtn"));
            // After a draw that cost no tokens, the popup offers no repeat purchase.
            Assert.False(IsVisible("btnBuyX1"));
            Press("closeBtn");
        }
        Assert.Equal(["btn_openX1"], buttons.Where(IsVisible));
        Assert.Equal(before + 2, Pieces);

        PassHours(24.5);
        Step(0.1);
        Assert.Equal(["btn_openFree"], buttons.Where(IsVisible));
    }

    [Fact]
    public void The_reveal_begins_with_a_rare_card_and_can_be_tapped_skipped_and_repeated()
    {
        // 27 tokens pay for the three purchases of ten made below, leaving 0.
        OpenShop(tokens: 27);
        // The raised count brings a Legendary into the first ten, which the details check further
        // down needs.
        Hero.shopCardData.SetDrawCount(Pack, Rarity.Legendary, 173);
        var finishes = 0;
        Get<ShowCurrentRewardAddedSignal>().AddListener(() => finishes++);

        Press("btn_openX10");
        Step(3.15);
        // The first place must go to a card of at least Magic, whatever the order of the draw.
        Assert.True(Scenes.Find("card_0")!.Get<ShopCardBoughtCardView>()!.Rarity >= Rarity.Magic);
        Assert.Contains(Cards, card => card.Rarity == Rarity.Legendary);
        Press("card_7");
        Assert.True(Scenes.Find("card_7")!.Get<ShopCardBoughtCardView>()!.HasOpen);
        StepUntil(() => IsVisible("btnBuyX10"));
        Assert.Equal(10, Cards.Count(card => card.HasOpen));

        // The details are those of the piece in the bag, whose rarity has opened all bonuses but the last.
        Press(Cards.Find(card => card.Rarity == Rarity.Legendary)!.Owner.Name);
        StepUntil(IsShown<EquipmentInfoPopup>);
        // Filling the format with an empty text leaves the beginning of a locked row's label, by
        // which exactly one locked bonus is found.
        var closed = string.Format(LocalizationText.UNLOCK_AT_FORMAT, "");
        Assert.Single(
            Scenes.FindAll<SubStatsItemView>(),
            row => row.Owner.ActiveInScene && row.Owner.GetAllInChildren<Label>().Any(label => label.Text.StartsWith(closed))
        );
        Scenes.FindFirst<EquipmentInfoPopup>()!.Hide();

        // The second of two quick presses shows nothing early.
        Press("btnBuyX10");
        // This press comes before the new cards are there and must not carry over; after half a
        // second the same press turns all ten.
        Press("skipContainer");
        Assert.Empty(Cards);
        Step(0.5);
        Press("skipContainer");
        Assert.Equal(10, Cards.Count(card => card.HasOpen));
        StepUntil(() => IsVisible("btnBuyX10"));

        // The back key turns the cards first. Neither it nor a second press closes the popup before they have been seen.
        Press("btnBuyX10");
        Step(3.15);
        for (var presses = 0; presses < 3; presses++)
        {
            Scenes.FindFirst<CardShopBoughtPopup>()!.ExecuteBack();
            Assert.Equal(10, Cards.Count(card => card.HasOpen));
            Assert.False(IsVisible("closeBtn"));
        }
        StepUntil(() => IsVisible("closeBtn"));
        Press("closeBtn");
        // The signal fires once for the whole visit, when the popup closes, and not after each of
        // the three purchases.
        Assert.Equal((1, 0), (finishes, Hero.GetGoldenCard()));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!'));
    }

    [Theory]
    [InlineData("btn_openFree")]
    [InlineData("btn_openX1")]
    public void Quick_presses_of_the_confirm_key_leave_time_to_read_the_card_and_stop_in_the_shop(string button)
    {
        OpenShop(tokens: 5);
        // The video draw is marked as used in both cases. The free draw is left open for the free
        // button alone, so the button under test is the one on show.
        Hero.shopCardData.SetLastTimeWatchAds(Pack, TimeUtils.CurrentTimeInSecond());
        Hero.shopCardData.SetLastTimeOpenFree(Pack, button == "btn_openFree" ? 0 : TimeUtils.CurrentTimeInSecond());
        // Shown again so that the buttons follow the changed times.
        Get<ShowShopCardPopupSignal>().Dispatch(new(Pack, TriggerReason.LOBBY));
        Step(0.1);
        var (before, readable) = (Pieces, 0f);
        Focus.Set(Scenes.Find(button)!);
        // 40 presses of 0.1 s make 4 s of hammering, enough to run through the reveal and back
        // into the shop.
        for (var presses = 0; presses < 40; presses++)
        {
            foreach (var isDown in new[] { true, false })
            {
                Input.Feed(Key.Enter, isDown);
                Step(0.05);
                // Adds a step's time while a single card shows its face, which measures how long
                // it can be read.
                readable += Cards is [var card] && card.Owner.FindNearest("face")!.ActiveInScene ? 0.05f : 0;
            }
        }
        Assert.InRange(readable, 0.7f, 1.5f);
        Assert.True(IsShown<ShopCardPopup>());
        Step(1);
        // The focus ends on the back button and one piece was added, so none of the remaining
        // presses bought another card.
        Assert.Equal(("btn_back", before + 1), (Focus.Current!.Owner.Name, Pieces));
    }

    [Fact]
    public void The_frame_stays_where_the_player_moves_it_after_a_reveal()
    {
        OpenShop(tokens: 5);
        Press("btn_openFree");
        Press("skipContainer");
        StepUntil(() => IsVisible("closeBtn"));
        Press("closeBtn");
        Input.Feed(Key.Left, true);
        Step(0.05);
        Input.Feed(Key.Left, false);
        var chosen = Focus.Current;
        // Waits out late focus changes from the closed popup, which must not override the player's
        // move.
        Step(1);
        Assert.Same(chosen, Focus.Current);
        Assert.NotEqual("btn_back", chosen!.Owner.Name);
    }

    [Fact]
    public void The_tutorials_draw_is_offered_as_free_after_the_days_free_draw()
    {
        Enter();
        var tutorials = new TutorialManager(Player, enable: true);
        // Bound before the popup opens, so that the shop finds the queued tutorial when it chooses
        // its buttons.
        GameContext.First.InjectionBinder.BindShared(tutorials);
        // The day's free draw is used up. Without the tutorial, the video button would be shown
        // here.
        Hero.shopCardData.SetLastTimeOpenFree(Pack, TimeUtils.CurrentTimeInSecond());
        tutorials.AddQueue(TutorialName.ARCANA_TUTORIAL);
        tutorials.AddRequest(TutorialName.ARCANA_TUTORIAL, new RhombusTutorialShapePoint(Scenes.FindFirst<CommonButtonContainer>()!));
        Get<ShowShopCardPopupSignal>().Dispatch(new(Pack, TriggerReason.LOBBY));
        Step(0.1);
        Assert.Equal((true, false), (IsVisible("btn_openFree"), IsVisible("btn_openFreeAds")));
    }

    [Fact]
    public void The_tutorials_draw_leaves_the_free_draw_and_the_counters_alone()
    {
        OpenShop(tokens: 0);
        var before = Pieces;

        // Called directly, as no button press is needed to show that this draw skips the counters
        // and the daily free draw.
        Scenes.FindFirst<ShopCardMainInfo>()!.FreeDrawArcana();

        Assert.Equal((before + 1, 0), (Pieces, Hero.shopCardData.GetDrawCount(Pack, Rarity.Legendary)));
        Assert.True(ShopCardUtils.IsFreeDrawAvailable(Pack, Hero));
    }

    /// <summary>
    /// Takes the hero as an argument so that it can count in a loaded save as well as in the
    /// running game.
    /// </summary>
    private static int PiecesOf(MainCharacterData hero) => hero.inventoryData.GetAllEquipmentCollectDatas().Count();

    /// <summary>
    /// An object that does not exist counts as not visible, so button lists need no null checks.
    /// </summary>
    private static bool IsVisible(string name) => Scenes.Find(name) is { ActiveInScene: true };

    private void OpenShop(int tokens)
    {
        Enter();
        // Set before the popup is shown, so that it opens with these tokens.
        Hero.goldenCardData.SetCurrentKey(tokens);
        Get<ShowShopCardPopupSignal>().Dispatch(new(Pack, TriggerReason.LOBBY));
        Step(0.1);
    }
}
