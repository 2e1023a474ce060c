/*
 * Builds the page on which a buff is picked: the place, health and Soul on top, then the cards,
 * the refresh buttons and the buffs already held. SelectBuffBloodTowerPopup is attached last and
 * works on the objects whose names its fields carry, so a rename has to be made in both. It also
 * hides the cards and icons that have no buff, which is why the full number of each is built here.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.NEW_BLOODTOWER_SELECT_BUFF_POPUP)]
internal sealed class SelectBuffBloodTowerPopupTemplate : ITemplate
{
    /// <summary>
    /// The row around the refresh buttons has this fixed height, so it keeps its place while the
    /// popup has them switched off.
    /// </summary>
    private const int ButtonHeight = 64;

    public SceneObject Build(string path) =>
        Kit.Page(
                "SelectBuffBloodTowerPopup",
                Kit.Row(
                    Kit.Icon("sp_tower", "tower", 40),
                    Kit.Text("lbPlace", TextLook.Title).Grow(),
                    Kit.Row(Kit.Icon("sp_heart", "heart", 36), Kit.Bar("health", 220, 26, label: "lbHealth"))
                        .Gap(4)
                        .Padding(Look.Margin, 0),
                    Kit.Resource("soul", "sapphire", label: "lbSoul")
                ),
                Kit.Column(
                        Kit.Ribbon("lb_title", 620, text: "BLOODTOWER_CHOOSE_BUFF"),
                        Kit.Row("buffChooseContainer", Enumerable.Range(0, NewBloodTowerUtils.COUNT_BUFF_CHOOSE).Select(Card)).Gap(30),
                        Kit.Row(RefreshButtons()).Height(ButtonHeight),
                        HeldBuffs()
                    )
                    .Gap(18)
            )
            .With(new SelectBuffBloodTowerPopup());

    private static SceneObject Card(int index)
    {
        // The shared card of SkillBuffViewTemplate is built first and then restyled for this page;
        // the names looked up below must exist in that template.
        var card = new SkillBuffViewTemplate().Build(AssetPaths.SKILL_BUFF_VIEW).Size(300, 280);
        card.Name = $"buff{index + 1}";
        card.Get<Shape>()!.Form = new FrameForm(Color.Lerp(Look.Glass, Look.Of(Tone.Red), 0.25f));
        card.FindDeepChild("lbName")!.FontSize(23);
        Look.ApplyStyle(card.FindDeepChild("lbDesc")!.Get<Label>()!, TextLook.Strong);
        // The popup takes the button of each card without a null check, so a card must not lack
        // one.
        return card.With(new PressArea()).With(new Button()).FadeIn();
    }

    private static SceneObject RefreshButtons() =>
        Kit.Row(
                "refreshButtons",
                Kit.CostButton("btnRefreshBySoul", "BLOODTOWER_REFRESH_BUFF", Tone.Violet, 250),
                Kit.VideoButton("btnRefreshByAd", "BLOODTOWER_REFRESH_BUFF", 250)
            )
            .Gap(30)
            .FadeIn();

    /// <summary>
    /// Holds both the text for no buffs and the row of icons; the popup switches the text off as
    /// soon as one buff is held.
    /// </summary>
    private static SceneObject HeldBuffs() =>
        Kit.Glass(
                "held",
                Kit.Text("lb_held", "BUFFS", TextLook.Heading),
                Kit.Text("lblNoBuff", "BLOODTOWER_NO_BUFF"),
                Kit.Row(
                    "buffIconContainer",
                    Enumerable
                        .Range(0, NewBloodTowerUtils.MAX_BUFF_TYPE_ALL_FLOOR)
                        .Select(_ => new SkillBuffMiniViewTemplate().Build(AssetPaths.SKILL_BUFF_MINI_VIEW))
                )
            )
            .Gap(4)
            .Padding(Look.Gap, 6)
            .Size(960, 132);
}
