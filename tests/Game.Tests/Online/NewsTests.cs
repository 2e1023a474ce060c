/*
 * Opens the news popup on different dates and checks which panel comes first, how the arrows wrap
 * and when a panel shows its button. PassHours moves the date and Open shows the popup for it,
 * after which Panel finds the container on display. Dates add up within a test, so the order of
 * the steps matters.
 */
namespace Vitrail.Game.Tests;

public sealed class NewsTests : SavedGameRun
{
    private static NewsGeneralPackContainer Panel => Scenes.FindFirst<NewsGeneralPackContainer>()!;

    [Fact]
    public void The_news_follow_a_cycle_of_seven_days_and_wrap_around()
    {
        Enter();
        // Each row moves on from the one before: day 0, 1, 8, then -12. Day 8 repeats day 1, and a
        // date before the start must still give a panel.
        foreach (var (days, first) in new[] { (0, "Featured"), (1, "Blood"), (7, "Blood"), (-20, "Featured") })
        {
            PassHours(days * 24);
            Open();
            Assert.Equal(first, Panel.Owner.Name);
        }
        Press("btn_previous");
        Assert.Equal("Costume", Panel.Owner.Name);
        Assert.Equal(
            [false, false, true],
            Scenes.Find("knobs")!.Children.Where(knob => knob.Active).Select(knob => knob.Children[0].Active)
        );
        Press("btn_next");
        Assert.Equal("Featured", Panel.Owner.Name);

        ShopCardPackType? opened = null;
        Get<ShowShopCardPopupSignal>().AddListener(shop => opened = shop.ShopCardPackType);
        // Searches from the panel on display, so the press can't land on another panel's button of
        // the same name.
        Interface.Press(Panel.Owner.FindNearest("btn_buy")!);
        Assert.Equal(ShopCardPackType.Armor, opened);
    }

    [Fact]
    public void Panels_offer_only_what_can_be_done()
    {
        Enter();
        Open();
        PassHours(2 * 24);
        Open();
        Press("btn_previous");
        // The community's panel, the last of this day, has no link.
        Assert.Equal(("RefineEquipment", false), Shown());

        // No day of the week has this panel: it is for a currency that is withdrawn.
        Panel.Owner.Active = false;
        Scenes.Find("listContainer")!.FindDeepChild("ResourcesCompensation")!.Active = true;
        Panel.Refresh();
        Assert.Equal(("ResourcesCompensation", false), Shown());
        // Given without a reward popup, so that nothing covers the news. Owning the three
        // fragments is what makes the button appear at the next Refresh.
        Get<AddRewardFromItemInfoSignal>()
            .Dispatch(
                new(new EquipmentFragmentRewardLogic(new(EquipmentType.Ring, Rarity.Magic), 3), () => { }, false, AddReason.Developer)
            );
        Panel.Refresh();
        Assert.Equal(("ResourcesCompensation", true), Shown());

        // Looks the panel up again at each call, since the test switches panels in between.
        static (string, bool) Shown() => (Panel.Owner.Name, Panel.Owner.FindNearest("btn_buy")!.Active);
    }

    private void Open()
    {
        Get<ShowNewsEventPopupSignal>().Dispatch(new(ResourceNewsEventTabType.News));
        Step(0.3);
    }
}
