/*
 * Keeps which tab is selected and which main tabs are unfolded, and draws the column from both.
 * SelectTab changes only this state; Show must follow to make it visible. On a click the
 * controller updates its state and raises Clicked, and the popup's handler then calls Show.
 * Closing folds every list again.
 */
namespace Vitrail.Economy;

/// <summary>The shop's column of tabs. A main tab either lists offers itself or folds its sub tabs in and out.</summary>
public sealed class ShopTabController : View
{
    /// <summary>
    /// Each ShopTabType must appear here once, as a main or a sub tab: SelectTab looks tabs up in
    /// it, and the template builds the tab views from it.
    /// </summary>
    public static readonly (ShopTabType Main, ShopTabType[] Subs)[] TabDefine =
    [
        (ShopTabType.Currency, [ShopTabType.Soul, ShopTabType.Blood]),
        (ShopTabType.Pass, [ShopTabType.LevelPass1, ShopTabType.LevelPass2, ShopTabType.LevelPass3]),
        (ShopTabType.Arcana, []),
        (ShopTabType.Pack, [ShopTabType.Potion, ShopTabType.Aeon, ShopTabType.Essence]),
        (ShopTabType.Equipment, []),
    ];

    /// <summary>
    /// Holds main tabs only, including those without sub tabs.
    /// </summary>
    private readonly HashSet<ShopTabType> openTabs = [];

    [Child]
    private readonly List<ShopTabView> tabs;

    private ShopTabType selected;

    /// <summary>Carries the tab that a click has selected.</summary>
    public event Action<ShopTabType>? Clicked;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>Unfolds the tab's list and returns the tab that has become selected: for a main tab, its first sub tab on offer.</summary>
    public ShopTabType SelectTab(ShopTabType tab)
    {
        var (main, subs) = Array.Find(TabDefine, entry => entry.Main == tab || entry.Subs.Contains(tab));
        openTabs.Add(main);
        // If LevelPass1 is not on offer but LevelPass2 is, Pass resolves to LevelPass2; with none
        // on offer it falls back to the last, LevelPass3. A sub tab, or a main tab without any, is
        // returned as it is.
        return selected = tab != main || subs.Length == 0 ? tab : subs.Where(IsOffered).DefaultIfEmpty(subs[^1]).First();
    }

    public void Show()
    {
        foreach (var (main, subs) in TabDefine)
        {
            // The selected sub tab stays listed even when it is no longer on offer, so the content
            // never lacks its tab.
            var listed = Array.FindAll(subs, sub => sub == selected || IsOffered(sub));
            var isSelected = main == selected || subs.Contains(selected);
            var isShown = isSelected || IsOffered(main);
            var isOpen = openTabs.Contains(main);
            var isUnfolded = isOpen && subs.Length > 0;
            // While folded, the main tab is highlighted in place of its selected sub tab;
            // unfolded, the sub tab carries the highlight.
            ViewOf(main).Show(isShown, isSelected && !isUnfolded, listed.Any(HasNews));
            ViewOf(main).TurnArrow(isOpen);
            foreach (var sub in subs)
                ViewOf(sub).Show(isShown && isOpen && listed.Contains(sub), sub == selected, HasNews(sub));
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var view in tabs)
            view.Button.Clicked += () => Click(view.ShopTabType);
    }

    protected override void OnDeactivated() => openTabs.Clear();

    private void Click(ShopTabType tab)
    {
        // Read before SelectTab, which always opens the list. A click on open Currency thus
        // selects its sub tab and folds the list; a sub tab is never in openTabs, so clicking it
        // folds nothing.
        var wasOpen = openTabs.Contains(tab);
        SelectTab(tab);
        if (wasOpen)
            openTabs.Remove(tab);
        Clicked?.Invoke(selected);
    }

    private ShopTabView ViewOf(ShopTabType tab) => tabs.Find(view => view.ShopTabType == tab)!;

    private bool IsOffered(ShopTabType tab) => !tab.IsLevelPass() || LevelPassUtils.IsTabOffered(tab, Hero, ConfigManager);

    /// <summary>
    /// One flag covers all level passes, so the first look at any of them clears their dots
    /// together.
    /// </summary>
    private bool HasNews(ShopTabType tab) =>
        tab.IsLevelPass() ? !Hero.levelPass.FirstUnlockFeature : ShopUtils.HasFreeOffer(tab, Hero, ConfigManager);
}
