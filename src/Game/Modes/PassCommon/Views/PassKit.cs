/*
 * Builds the scene trees of the pass screens from static factories that keep no state. Page sets
 * the tabs and level progress above the tracks and the quests, which start hidden. Tracks places
 * the track names, a horizontal list and a milestone column side by side, and TrackNames and Level
 * share their height constants so that names line up with cells. BuyLevels and Offer build parts
 * of the purchase popups, whose reward tables FillOffer fills later. Views bind children by the
 * object names given here, so a name must change in both places.
 */
namespace Vitrail.Modes;

/// <summary>The pieces that the screens of the season's pass and of the tower's pass share. The callers add the views.</summary>
public static class PassKit
{
    /// <summary>
    /// Nine items with gaps of 8 take 9 * 78 + 8 * 8 = 766, within the 790 of the list in
    /// BuyLevels. Two stacked in a premium cell take 78 + 6 + 78 = 162 of its 210.
    /// </summary>
    private const int ItemSize = 78;
    private const int CellWidth = 112;
    /// <summary>
    /// Height of the header row beside the badges. The badge size derives from it in whole numbers:
    /// 52 * 10 / 9 gives 57, plus 1 is 58.
    /// </summary>
    private const int LevelHeight = 52;
    /// <summary>
    /// Shared by the free track's name plate and its cells; separate values would put them out of
    /// line.
    /// </summary>
    private const int FreeHeight = 136;
    /// <summary>
    /// Shared by the premium name plate and its cells, like FreeHeight.
    /// </summary>
    private const int PremiumHeight = 210;
    /// <summary>
    /// Used between levels and also between the parts of a level and of the name column, which have
    /// to agree for the tracks to line up.
    /// </summary>
    private const int CellGap = 8;
    /// <summary>
    /// Width of the name column, of the claim button below the tracks and of the side column beside
    /// the quests.
    /// </summary>
    private const int SideWidth = 200;
    /// <summary>
    /// Sizes both the claim button and the group around it, so a quest row keeps its layout when a
    /// clock or check takes the button's place.
    /// </summary>
    private const int ClaimWidth = 170;

    /// <summary>The two tabs and the level above the tracks or the quests.</summary>
    public static SceneObject Page(
        string name,
        string title,
        Func<Component> tabView,
        SceneObject progress,
        SceneObject tracks,
        SceneObject quests
    ) =>
        Kit.Page(
            name,
            Kit.ResourceBar(title),
            Kit.Column(
                Kit.Row(
                    Kit.TabBar(
                            "tabs",
                            WithDot(Kit.Tab("rewardTab", "REWARDS", "gift")).Height(58).With(tabView()),
                            WithDot(Kit.Tab("questTab", "ARENA_TAB_QUEST", "scroll")).Height(58).With(tabView())
                        )
                        .Width(420),
                    progress.Grow()
                ),
                tracks.Grow(),
                quests.Grow().Hidden()
            )
        );

    /// <summary>
    /// The dot's name is the one that BloodTowerPassTabView binds. The tab itself is returned, so
    /// callers can go on chaining sizes and views.
    /// </summary>
    public static SceneObject WithDot(SceneObject tab) => tab.With(Kit.RedDot("notification"));

    /// <summary>
    /// The caller supplies the remaining time, so each pass can bring its own countdown; the spacer
    /// pushes it away from the level label. Only the middle column grows, so the emblem and the
    /// purchase button keep their sizes while the bar takes the width that is left.
    /// </summary>
    public static SceneObject LevelProgress(string icon, SceneObject timeLeft) =>
        Kit.Strip(
                "progressView",
                Kit.Icon("sp_emblem", icon, 52),
                Kit.Column(
                        Kit.Row(Kit.Text("lbLevel", TextLook.Heading), Kit.Spacer(), timeLeft),
                        Kit.Bar("spProgress", height: 26, tone: Tone.Amber, label: "lbProgress").Stretch()
                    )
                    .Gap(4)
                    .Grow(),
                Kit.Button("btnPurchase", "BATTLE_PASS_BUY_LEVELS", Tone.Blue)
            )
            .Padding(16, 10)
            .Gap(16);

    /// <param name="milestone">A <see cref="Level"/> that stays beside the scrolling ones.</param>
    public static SceneObject Tracks(string hint, SceneObject milestone) =>
        Kit.Frame(
                "contentView",
                Kit.Row(TrackNames(), Kit.List("scrollView", Kit.Row("table").Gap(CellGap), ScrollAxis.Horizontal).Grow(), milestone),
                Kit.Row(Kit.Text("lbHint", hint).Grow(), Kit.Button("btnClaimAll", "CLAIM_ALL", width: SideWidth)).Height(Look.ButtonHeight)
            )
            .Padding(20);

    /// <summary>A level's number above its cells "free" and "premium".</summary>
    public static SceneObject Level(string name, Func<AbsPassCellView> cellView, bool isMilestone = false) =>
        Kit.Column(
                name,
                Kit.Badge("badge", size: LevelHeight * 10 / 9 + 1, label: "lbLevel"),
                Cell("free", FreeHeight, isMilestone ? Tone.Blue : Tone.Dark).With(cellView()),
                Cell("premium", PremiumHeight, isMilestone ? Tone.Blue : Tone.Violet).With(cellView())
            )
            .Gap(CellGap)
            .Width(CellWidth);

    /// <param name="side">Stands above the button that claims all.</param>
    public static SceneObject Quests(SceneObject side) =>
        Kit.Frame(
                "questView",
                Kit.Row(
                        Kit.Column(side.Grow(), Kit.Button("btnClaimAll", "CLAIM_ALL").Stretch()).Width(SideWidth),
                        Kit.List("scrollViewItemView", Kit.Column("tableQuestItemView").Gap(6)).Stretch()
                    )
                    .Grow()
            )
            .Padding(20);

    /// <summary>For an <see cref="AbsPassQuestItemView"/>.</summary>
    public static SceneObject Quest(string name, string icon = "", int height = 72) =>
        Kit.Strip(
                name,
                Kit.Medal("medal", height * 4 / 5).With(Kit.Icon("spIcon", icon, height * 8 / 15)),
                Kit.Text("lbTitle", TextLook.Strong).Align(Pivot.Left).Grow(),
                Kit.Bar("spProgress", 200, 26, Tone.Blue, label: "lbProgress"),
                Kit.Text("lbExp", TextLook.Growth).FontSize(17).Width(100),
                Kit.Group("claim", ClaimWidth, Look.ButtonHeight)
                    .With(
                        Kit.Button("btnClaim", "CLAIM", width: ClaimWidth),
                        Kit.Icon("obProgress", "clock", 34),
                        Kit.Icon("obClaimed", "check", 46)
                    )
            )
            .Height(height)
            .Gap(16);

    /// <summary>For an <see cref="AbsBuyPassLevelPopup"/>.</summary>
    public static SceneObject BuyLevels(string name, int maxRewards) =>
        Kit.Popup(
            name,
            "BATTLE_PASS_BUY_LEVELS",
            Kit.Text("lbDecs", TextLook.Strong),
            Kit.List(
                    "scrollView",
                    Kit.Grid("itemViews", 9, Enumerable.Range(1, maxRewards).Select(i => Kit.Item($"item{i}", ItemSize)))
                        .Gap(8)
                        .Align(Pivot.Center)
                )
                .Size(790, ItemSize + 14),
            Kit.AmountPicker("slider"),
            Kit.Row(Kit.Button("btnCancel", "CANCEL", Tone.Violet, height: 56), Kit.OfferButton("btnBuyPrice"))
        );

    /// <summary>A card that lists rewards in "{name}Table", within "{name}ScrollView".</summary>
    public static SceneObject Offer(string name, string title, params SceneObject[] footer) =>
        Kit.Glass(
                name,
                [
                    Kit.Text("lbTitle", title, TextLook.Heading),
                    Kit.List($"{name}ScrollView", Kit.Grid($"{name}Table", 3).Gap(8).Align(Pivot.Center)).Size(300, 200),
                    .. footer.Select(piece => piece.Stretch()),
                ]
            )
            .Padding(16);

    /// <summary>Fills the table of an <see cref="Offer"/>, unless it is filled already.</summary>
    public static void FillOffer(SceneObject table, List<AbsRewardLogic> rewards, MainCharacterData hero, ConfigManager configManager)
    {
        // Items are appended, so a second showing of the same popup would list them twice without
        // this check. A filled table therefore keeps its first items, even if the list passed
        // later differs. An empty reward list leaves the table empty, and the next call tries
        // again. The item template must build an object with an ItemView on it.
        if (table.Children.Count == 0)
            foreach (var reward in rewards)
                TemplateUtils
                    .InstantiateTemplate(table, AssetPaths.ITEM_VIEW)!
                    .Get<ItemView>()!
                    .Show(reward, hero.CharacterId(), configManager);
        // Also runs when nothing was added, so an offer shown again starts from the beginning of
        // its list. The table has to lie within a ScrollView, as Offer arranges it.
        table.GetInParents<ScrollView>()!.ResetPosition();
    }

    /// <summary>
    /// Mirrors the column built by Level: a header of 52, plates of 136 and 210 and two gaps of 8,
    /// or 414 in all. A changed height or gap in one needs the same in the other. The premium plate
    /// holds both the unlock button and "btnActived", which is a text despite its name and starts
    /// hidden; BloodTowerPassViewController switches between the two.
    /// </summary>
    private static SceneObject TrackNames() =>
        Kit.Column(
                Kit.Row(Kit.Text("lbLevels", "LEVEL", TextLook.Strong)).Height(LevelHeight),
                Kit.Glass("freeName", Kit.Icon("sp_free", "gift", 48), Kit.Text("lbFree", "FREE", TextLook.Heading))
                    .Gap(2)
                    .Padding(8)
                    .Height(FreeHeight),
                Kit.Glass(
                        "premiumName",
                        Kit.Icon("sp_premium", "crown", 64),
                        Kit.Text("lbPremium", "BATTLE_PASS_PREMIUM", TextLook.Heading),
                        Kit.Button("btnUnlockPremium", "BATTLE_PASS_UNLOCK", Tone.Amber).Stretch(),
                        Kit.Text("btnActived", "LEVEL_PASS_ACTIVATED", TextLook.Growth).Hidden()
                    )
                    .Gap(4)
                    .Padding(10)
                    .Height(PremiumHeight)
            )
            .Gap(CellGap)
            .Width(SideWidth);

    /// <summary>Only cells that can be claimed are bright.</summary>
    private static GlassForm Muted(Tone tone) => new(Color.Lerp(Look.Of(tone), Look.Plate, 0.55f));

    /// <summary>
    /// One track's share of a level, with room for two rewards. AbsPassCellView binds "itemViews",
    /// "itemLocked" and "itemHighlight", and shows the bright highlight with its dot only for a
    /// claimable cell. The lock and that dot use the same corner, which works because PassItemView
    /// makes a cell claimable only on an unlocked track. The PressArea has to sit on the cell
    /// itself, where PassItemView looks it up to enable it and set the click.
    /// </summary>
    private static SceneObject Cell(string name, int height, Tone tone) =>
        Kit.Container(
                name,
                Muted(tone),
                new ColumnFlow(),
                [
                    new SceneObject("highlightOfBackground", new Shape { Form = Muted(Tone.Amber) }).Fill().Hidden(),
                    new SceneObject("itemHighlight", new Shape { Form = new GlassForm(Look.Bright(Tone.Green)) })
                        .Fill()
                        .With(Kit.RedDot("sp_claimable", isShown: true).Dock(Pivot.TopRight, 4, 4))
                        .Hidden(),
                    Kit.Grid("itemViews", 1, Kit.Item("item1", ItemSize), Kit.Item("item2", ItemSize)).Gap(6),
                    Kit.Icon("itemLocked", "lock", 28).Dock(Pivot.TopRight, 4, 4),
                ]
            )
            .Size(CellWidth, height)
            .With(new PressArea())
            .With(new Button());
}
