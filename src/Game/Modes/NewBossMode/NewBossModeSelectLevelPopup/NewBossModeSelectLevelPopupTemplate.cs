/*
 * Lays out the scene tree of the boss mode's level popup and, separately, the row that stands for
 * one level. Build picks one of the two by asset path. The popup is a page with the resource bar
 * above three columns: difficulty and level list on the left, the boss in the middle, the season's
 * rules, rewards, potions and start button on the right. Values that depend on the hero or the
 * season are left to the views attached with With.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.NEW_BOSS_MODE_SELECT_LEVEL_POPUP)]
[Template(AssetPaths.NEW_BOSS_MODE_LEVEL_SELECT)]
internal sealed class NewBossModeSelectLevelPopupTemplate : ITemplate
{
    /// <summary>
    /// Both template paths arrive here, and whatever is not the row's path gets the popup, so a
    /// further Template attribute needs its own case.
    /// </summary>
    public SceneObject Build(string path) => path == AssetPaths.NEW_BOSS_MODE_LEVEL_SELECT ? LevelRow() : Popup();

    private static SceneObject Popup() =>
        Kit.Page("NewBossModeSelectLevelPopup", Kit.ResourceBar("BOSS_MODE"), Kit.Row(Levels(), Boss().Grow(), Rules()))
            .With(new NewBossModeSelectLevelPopup());

    /// <summary>
    /// The column tbLevelSelect starts without rows; a row is a template of its own, built by
    /// LevelRow under its separate path.
    /// </summary>
    private static SceneObject Levels() =>
        Kit.Frame(
                "levels",
                DifficultySelectionViewTemplate.Make("difficultyView", new DifficultyBossModeSelectionView()),
                Kit.List("scLevelSelect", Kit.Column("tbLevelSelect").Gap(6))
            )
            .Padding(16)
            .Width(284);

    private static SceneObject LevelRow() =>
        Kit.Container(
                "NewBossModeLevelSelect",
                new GlassForm(Look.Of(Tone.Dark), 8),
                new RowFlow(),
                [
                    new SceneObject("spHighlight", new Shape()).Fill().Hidden(),
                    Kit.Text("lblLevel", TextLook.Button).Align(Pivot.Left).Grow(),
                    Kit.Row("lockContainer", Kit.Text("lblUnlockAtLevel", TextLook.Value), Kit.Icon("sp_lock", "lock", 26)).Gap(4),
                ]
            )
            .Height(56)
            .Padding(14, 0)
            .With(new PressArea())
            .With(new Button { Scales = false })
            .With(new NewBossModeLevelSelectView());

    private static SceneObject Boss() =>
        Kit.Column(
                Kit.Text("lbTrialName", TextLook.Heading),
                Kit.Medal("window", 400).With(new SceneObject("spBossIcon", new Sprite(AtlasNames.ICON_ATLAS, "40010_1", 340))),
                Kit.Text("lbBossName", TextLook.Title),
                Kit.Text("lbTimeRemaining", TextLook.Strong).With(new Countdown())
            )
            .Gap(8)
            .Align(Pivot.Center);

    /// <summary>
    /// One potion slot is made for each entry of ListPotionTypeAllow and named after its type, so a
    /// type added to that list gets its slot without a change here.
    /// </summary>
    private static SceneObject Rules() =>
        Kit.Frame(
                "rules",
                Rule("buffContainer"),
                Rule("debuffContainer"),
                Kit.Row(
                    Section("REWARDS", TrialRewardsView.Build("tbReward")).Grow(),
                    Section("POTION", Kit.Row("tbConsumable", PotionUtils.ListPotionTypeAllow.Select(type => Kit.Item($"slot_{type}", 76))))
                ),
                Kit.Spacer(),
                Kit.Text("lbRecommendedCP", TextLook.Value),
                Kit.PriceButton("btnStart", "TO_BATTLE", "chapel-seal", "-1", width: 280)
            )
            .Padding(18)
            .Width(460);

    /// <summary>
    /// The buff and the debuff share this layout and its inner names, so only the name of the strip
    /// tells them apart.
    /// </summary>
    private static SceneObject Rule(string name) =>
        Kit.Strip(
                name,
                Kit.Icon("sp_icon", "", 64),
                Kit.Column(Kit.Text("lb_tittle", TextLook.Heading).Align(Pivot.Left), Kit.Text("lb_desc").Align(Pivot.Left)).Gap(2).Grow()
            )
            .Height(112)
            .With(new NewBossModeBuffContainer());

    private static SceneObject Section(string title, SceneObject content) =>
        Kit.Glass("section", Kit.Text("lb_heading", title, TextLook.Heading), content).Gap(8).Padding(12, 10);
}
