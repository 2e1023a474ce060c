/*
 * Builds the object tree of the news popup: an arrow on either side of a frame that holds the
 * panels, the knobs and the close button. Panels is the one source for both rows, so each entry
 * yields a panel and a knob. All panels start hidden, and NewsPopup activates the current one when
 * it is shown.
 */
namespace Vitrail.Online;

/// <summary>
/// Object names are part of the contract here: names such as "listContainer", "knobs" and
/// "btn_next" match the child fields of NewsPopup, so rename both sides together.
/// </summary>
[Template(AssetPaths.NEWS_POPUP)]
internal sealed class NewsPopupTemplate : ITemplate
{
    /// <summary>Each panel bears the name by which <see cref="NewsPopupConfig"/> lists it.</summary>
    private static readonly (string Name, string Icon, string Title, string Text)[] Panels =
    [
        ("Blood", "ruby-dust", "BLOOD", "BLOOD_DESC"),
        ("Aeon", "companion", "PET", "NEWS_COMPANIONS_DESC"),
        ("Supply", "sword", "SHOP_CARD", "LOADING_TIP_2"),
        ("Costume", "bag", "RESOURCE", "NEWS_SUPPLIES_DESC"),
        ("Chapter", "map", "BTN_ADVENTURE", "TUTORIAL_CONTINUE_ADVENTURE_1"),
        ("Featured", "armour", "CLAIM_FEATURED_EQUIPMENT", "NEWS_SETS_DESC"),
        ("CommunityEvent", "globe", "NEWS_COMMUNITY", "NEWS_COMMUNITY_DESC"),
        ("ResourcesCompensation", "shard", "FRAGMENT", "NEWS_FRAGMENT_DESC"),
        ("RefineEquipment", "hammer", "BTN_EVOLVE", "EQUIPMENT_EVOLVE_TIP3"),
    ];

    /// <summary>It has no mask, so that the tabs behind it can be pressed.</summary>
    public SceneObject Build(string path) =>
        Kit.Row(
                "NewsPopup",
                Kit.IconButton("btn_previous", "arrow-left", size: 56),
                Kit.Frame(
                        "frame",
                        Kit.Column("listContainer", Panels.Select(panel => NewsPanel(panel.Name, panel.Icon, panel.Title, panel.Text))),
                        Kit.Row("knobs", Panels.Select(_ => Knob())),
                        Kit.CloseButton().Dock(Pivot.TopRight, 12, 12)
                    )
                    .Padding(40, 30),
                Kit.IconButton("btn_next", "arrow-right", size: 56)
            )
            .Gap(Look.Margin)
            .With(new Panel { GrowsIn = true })
            .With(new NewsPopup());

    /// <summary>
    /// The name given to the row is what NewsGeneralPackContainer parses for its button and what
    /// NewsPopup compares with the config. The texts passed in are keys such as "BLOOD_DESC". Only
    /// lb_quantity and btn_buy are changed later, by Refresh.
    /// </summary>
    private static SceneObject NewsPanel(string name, string icon, string title, string text) =>
        Kit.Row(
                name,
                Kit.Rose("window", 320).With(Kit.Medal("medal", 170), Kit.Icon("sp_icon", icon, 124)),
                Kit.Column(
                        Kit.Text("lb_title", title, TextLook.Title),
                        Kit.Text("lb_desc", text, TextLook.Strong),
                        Kit.Text("lb_quantity", TextLook.Heading),
                        Kit.Button("btn_buy", "GO")
                    )
                    .Gap(Look.Margin)
                    .Width(400)
            )
            .Gap(40)
            .With(new NewsGeneralPackContainer())
            .Hidden();

    /// <summary>
    /// The dot must stay the first child, since NewsPopup switches it by index, not by name.
    /// </summary>
    private static SceneObject Knob() =>
        new SceneObject("knob", new Shape(new DiamondForm(Look.Plate, 2), 18, 22)).With(
            new SceneObject("activatedDot", new Shape(new DiamondForm(Look.Gold, 2), 18, 22))
        );
}
