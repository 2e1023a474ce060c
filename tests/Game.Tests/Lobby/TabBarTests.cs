/*
 * Checks a tab bar through the storage inventory's sub tabs: selection, locked tabs, hidden tabs
 * and independence between bars. Bar builds one from tab descriptions whose callbacks write to a
 * shared list, and On reads back which toggles are set. A bar selects nothing until Show is
 * called, so each test calls it first.
 */
namespace Vitrail.Game.Tests;

public sealed class TabBarTests : PopupRun
{
    /// <summary>
    /// Grows in the order in which callbacks run, across all bars of a test.
    /// </summary>
    private readonly List<string> received = [];

    private static StorageInventorySubTabController Bar(params TabInitInfo<StorageInventorySubTabType>[] tabs) =>
        new(SceneObject.Create("tabs", CameraUtils.GetCamera(CameraGroup.UI_1)), tabs);

    /// <summary>
    /// Joins the types of the tabs whose toggle is on. It is empty when none is, and would show two
    /// names if two were on.
    /// </summary>
    private static string On(StorageInventorySubTabController bar) =>
        string.Join(" ", from tab in bar.TabViews where tab.Get<Toggle>()!.Value select tab.tabType);

    [Fact]
    public void A_locked_tab_shows_a_notice_and_keeps_the_selection()
    {
        var bar = Bar(
            new(StorageInventorySubTabType.Fragment, tab => received.Add($"{tab}")),
            new(StorageInventorySubTabType.Essence, tab => received.Add($"{tab}")),
            new(StorageInventorySubTabType.All, tab => received.Add($"{tab}"), IsLock: true)
        );
        bar.Show();
        // Show has already raised Fragment. This press adds Essence, and the next, on the locked
        // tab, must add nothing.
        Interface.Press(bar.TabViews[1].Owner);
        Interface.Press(bar.TabViews[2].Owner);
        Assert.Equal(["Fragment", "Essence"], received);
        Assert.Equal("Essence", On(bar));
        Assert.Equal(LocalizationText.COMING_SOON, Scenes.FindFirst<TooltipPopup>()!.Owner.GetInChildren<Label>()!.Text);

        // Shown again, the bar keeps its selection and raises its event.
        bar.Show();
        Assert.Equal(["Fragment", "Essence", "Essence"], received);
        // Selecting the locked tab from code differs from pressing it: the selection is cleared,
        // and still no callback runs, so the count stays at 3.
        bar.SelectTab(StorageInventorySubTabType.All);
        Assert.Equal(("", 3), (On(bar), received.Count));
    }

    [Theory]
    [InlineData(StorageInventoryTabType.Material, "Fragment Essence")]
    [InlineData(StorageInventoryTabType.PetDust, "All")]
    public void A_bar_closes_the_gaps_of_tabs_that_are_not_there(StorageInventoryTabType store, string shown)
    {
        var bar = Bar([
            .. from tab in Enum.GetValues<StorageInventorySubTabType>() select new TabInitInfo<StorageInventorySubTabType>(tab, _ => { }),
        ]);
        bar.Show(new StorageInventorySubTabValidator(store));
        var tabs = bar.TabViews.Where(tab => tab.Owner.Active).ToArray();
        Assert.Equal(shown, string.Join(" ", tabs.Select(tab => tab.tabType)));
        // The visible tabs must be centred: their offsets cancel out, as with -50 and 50 for two
        // tabs or 0 for one.
        Assert.Equal(0, tabs.Sum(tab => tab.Transform.LocalPosition.X));
    }

    [Fact]
    public void Two_bars_leave_each_other_alone()
    {
        // Both tabs have the same type, so selecting that type raises both callbacks. Distinct
        // ignores repeats and checks only the order of first arrival.
        var first = Bar(
            new TabInitInfo<StorageInventorySubTabType>(StorageInventorySubTabType.Fragment, _ => received.Add("a")),
            new(StorageInventorySubTabType.Fragment, _ => received.Add("b"))
        );
        first.Show();
        Assert.Equal(["a", "b"], received.Distinct());
        var second = Bar(new TabInitInfo<StorageInventorySubTabType>(StorageInventorySubTabType.Fragment, _ => { }));
        second.Show();
        // Showing the second bar must not have switched off the toggle of the first.
        Assert.NotEqual("", On(first));
    }
}
