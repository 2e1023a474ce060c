/*
 * Tests widgets and popups that many screens share: the item view, its tooltip, the amount picker,
 * the resource bar, the spend question, the cover for pending requests and the top mask. Widgets
 * are made directly from their templates by Create, while popups are opened through the binder.
 * Many tests use one object several times in a row, since what may go wrong is state left over
 * from the use before. Lists of answers or values record which callbacks ran and in what order.
 */
namespace Vitrail.Game.Tests;

public sealed class SharedWidgetTests : RewardRun
{
    private static T Create<T>(string path)
        where T : Component => TemplateUtils.InstantiateTemplate(CameraUtils.GetCamera(CameraGroup.UI_1), path)!.Get<T>()!;

    /// <summary>
    /// Single fails when two labels share a name. The bar's counters do share "lbTicket", so within
    /// narrows the search to one of them.
    /// </summary>
    private static string Text(string label, string? within = null) =>
        (within == null ? Scenes.FindAll<Label>() : Scenes.Find(within)!.GetAllInChildren<Label>()).Single(l => l.Owner.Name == label).Text;

    private static TicketKind[] Counters(UserResourcesView bar) => [.. bar.Owner.GetAllInChildren<TicketView>().Select(view => view.Kind)];

    private void Press(string name)
    {
        Interface.Press(Scenes.Find(name)!);
        Step(0.05);
    }

    [Fact]
    public void A_reused_item_view_keeps_nothing_of_the_item_before()
    {
        var view = Create<ItemView>(AssetPaths.ITEM_VIEW);
        view.ShowEmptyPotion(PotionType.Health);
        // Owning exactly the amount still counts as enough; one more than that turns the colour to
        // the one for a shortage.
        view.ShowWithQuantity(new SoulRewardLogic(Hero.GetSoul()), Hero, Tables);
        Assert.Equal(Look.Growth, view.lb_quantity.Color);
        view.ShowWithQuantity(new SoulRewardLogic(Hero.GetSoul() + 1), Hero, Tables);
        Assert.Equal(Look.Shortage, view.lb_quantity.Color);

        // After the empty potion and the shortage, text, colour and border must all be set again.
        view.Show(new BloodRewardLogic(1000), HeroId, Tables);
        Assert.Equal(("1,000", Look.Cream, true), (view.lb_quantity.Text, view.lb_quantity.Color, view.sp_border.Owner.Active));
    }

    [Theory]
    [InlineData(-600, -330)]
    [InlineData(600, 330)]
    [InlineData(100, 140)]
    public void A_tooltip_explains_the_latest_item_on_the_screen_and_beside_it(int x, int y)
    {
        var view = Create<ItemView>(AssetPaths.ITEM_VIEW);
        view.Transform.LocalPosition = new(x, y);
        view.ShowWithTooltip(new ExpRewardLogic(5), Hero, Tables);
        Press("ItemView");
        // Experience has no tooltip. The same view then gets nectar, and the press must explain
        // that latest item.
        Assert.Null(Popups.GetPopupShow<ItemTooltipPopup>());

        Hero.AddNectar(12, AddReason.Developer);
        view.ShowWithTooltip(new NectarRewardLogic(5), Hero, Tables);
        Press("ItemView");
        var bubble = Scenes.Find("bubble")!;
        var rect = bubble.Get<Widget>()!.RectIn(bubble.Parent!.Transform);
        Assert.Equal(($"{Hero.GetNectar()}", "Amber Honey"), (Text("lb_owned"), Text("lb_itemName")));
        // A rectangle equal to its own intersection with the screen lies wholly inside it.
        Assert.Equal(rect, rect.Intersect(Interface.ScreenRect));
        // The bubble may not cover the item's box of 86 by 86, yet must reach into one 110 wide,
        // so it stands close beside it.
        Assert.False(rect.Overlaps(Rect.Around(new(x, y), 86, 86)));
        Assert.True(rect.Overlaps(Rect.Around(new(x, y), 110, 86)));
        Back();
        Assert.False(bubble.ActiveInScene);
    }

    [Fact]
    public void The_amount_picker_stays_within_its_limits()
    {
        var picker = Create<CurrencyModifierContainer>(AssetPaths.CURRENCY_MODIFIER_CONTAINER);
        List<int> heard = [];
        picker.ListenerOnChangeValue(heard.Add);
        // With a maximum of 0 the value becomes 0, although the minimum is 1. The next Init gives
        // 1, and minus changes nothing there. The middle of 1 to 3 is 2, the first plus gives 3,
        // the second plus and the 4 are held at 3, and the last minus gives 2. Only real changes
        // are heard.
        picker.Init(1, 0);
        picker.Init(1, 3);
        Press("btn_minus");
        picker.Owner.GetInChildren<Slider>()!.Value = 0.5f;
        Press("btn_plus");
        Press("btn_plus");
        picker.SetValue(4);
        Press("btn_minus");
        Assert.Equal([0, 1, 2, 3, 2], heard);
    }

    [Fact]
    public void The_modes_of_the_bar_build_on_each_other()
    {
        var bar = Create<UserResourcesView>(AssetPaths.USER_RESOURCES_VIEW);
        Assert.Equal([TicketKind.Blood, TicketKind.Soul], Counters(bar));
        // A later mode replaces its own kind only: the health essence takes the place of the
        // attack essence, and the weapon's card that of the armour's. Opening cards also removes
        // blood, while the essence and the soul stay.
        bar.EnableEssence(EquipmentEssenceType.Atk, true);
        bar.EnableEssence(EquipmentEssenceType.Hp, true);
        bar.EnableForOpenCard(ShopCardPackType.Armor);
        bar.EnableForOpenCard(ShopCardPackType.Weapon);
        Assert.Equal([TicketKind.EssenceHp, TicketKind.GoldenCard, TicketKind.Soul], Counters(bar));
    }

    [Fact]
    public void The_bar_follows_the_hero_and_leads_to_the_shop()
    {
        var bar = Create<UserResourcesView>(AssetPaths.USER_RESOURCES_VIEW);
        bar.EnableForArena();
        // The whole part is the level and the fraction the progress: 12.5 gives "Lv.12" and "50
        // %".
        Hero.level = 12.5f;
        // Adding the difference brings the blood to exactly 12345, whatever the hero had before.
        Hero.AddBlood(12345 - Hero.GetBlood(), AddReason.Developer);
        NewArenaUtils.SeasonInfo = new() { maximumTicket = 5, timeResetTicketConfig = 600 };
        // Given three tickets and the present time, the bar shows a fourth ticket of five and a
        // full 600 seconds, 10m0s, until the next.
        NewArenaUtils.UpdateTicketInfo(3, TimeUtils.CurrentServerTimeInSeconds());
        Step(0.3);
        Assert.Equal(("Lv.12", "50 %"), (Text("lb_heroLevel"), Text("lb_heroProgress")));
        Assert.Equal("12,345", Text("lbTicket", "BloodTicketView"));
        Assert.Equal(("4/5", "10m0s"), (Text("lbTicket", "ArenaTagTicketView"), Text("lbRecovery", "ArenaTagTicketView")));

        ShopTabType? tab = null;
        // Without its command the signal opens no shop, and the listener alone records which tab
        // was asked for.
        GameContext.Latest.CommandBinder.Unbind<ShowShopResourceSignal>();
        Binder.GetInstance<ShowShopResourceSignal>().AddListener(shop => tab = shop.ShopTabType);
        Press("BloodTicketView");
        Assert.Equal(ShopTabType.Blood, tab);
    }

    [Fact]
    public void A_spend_is_answered_once_and_never_by_the_back_key()
    {
        List<string> answers = [];
        Ask("first");
        // Going back closes the first question without running either callback, not even the one
        // for "No".
        Back();
        Ask("second");
        // Asked while the second is still open. The press must answer this one only, so the
        // second's callback may not linger.
        Ask("third");
        Press("btn_right");
        Assert.Equal(["third"], answers);

        void Ask(string name)
        {
            Binder
                .GetInstance<ConfirmConsumeResourcesPopupSignal>()
                .Dispatch(
                    new(
                        name,
                        "Yes",
                        "No",
                        HeroId,
                        [new SoulRewardLogic(1)],
                        (ResourcesType.Blood, 1),
                        () => answers.Add(name),
                        () => answers.Add("no")
                    )
                );
            Step(0.3);
        }
    }

    [Fact]
    public void Overlapping_requests_keep_their_own_time_outs()
    {
        var controller = SceneObject.Create("controller").Add<WaitResponseController>();
        // The first request keeps the default time-out, the second has its own of 1 and the key
        // "7".
        var (answered, lost) = (controller.OnSendRequest(RequestName.Request), controller.OnSendRequest(RequestName.Request, true, 1, "7"));
        List<string> timedOut = [];
        controller.OnListenResponseTimeout(answered, () => timedOut.Add("answered"));
        controller.OnListenResponseTimeout(lost, () => timedOut.Add("lost"));
        var cover = Binder.GetInstance<WaitingResponsePopup>().Owner;

        controller.OnServerResponse(answered);
        Step(0.9);
        // The answer to the first request does not lift the cover, because the second is still
        // open. At 0.9 it is waiting, at 1.1 it has timed out.
        Assert.True(cover.Active);
        Step(0.2);
        Assert.False(cover.Active);
        Assert.Equal(["lost"], timedOut);
        // The mark for key "7" is still found after the time-out, but its value is false.
        Assert.True(Hero.FindByKey("WAIT_RESPONE_7", out var mark) && !mark.BooleanValue);
    }

    [Fact]
    public void The_top_mask_blocks_presses_until_its_latest_fade_ends()
    {
        var button = Create<ButtonWithLabel>(AssetPaths.BUTTON_WITH_LABEl);
        List<string> heard = [];
        button.Owner.OnClick(() => heard.Add("click"));
        Binder.GetInstance<ShowTopMaskPopupSignal>().Dispatch();
        Press("ButtonWithLabel");

        var mask = Binder.GetInstance<TopMaskPopup>();
        // This fade is replaced at 0.2 of its 0.5. Its callback must not run, although the steps
        // below go past the time at which it would have ended.
        mask.Show(0.5f, 0, 1, disableWhenFinish: false, () => heard.Add("first"));
        Step(0.2);
        mask.Show(0.5f, 1, 0, disableWhenFinish: true, () => heard.Add("second"));
        // Going back must not remove the mask or disturb the fade.
        Back();
        Step(0.6);
        Press("ButtonWithLabel");
        // The press under the mask left nothing; the click is heard only after the second fade has
        // ended and switched the mask off.
        Assert.Equal(["second", "click"], heard);
    }
}
