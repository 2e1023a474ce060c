/*
 * Builds the sell-all popup: a card of rarity boxes beside a card of category boxes, then the
 * count and the confirm button. The boxes are made from the sequences that the popup later pairs
 * with them by position, and the object names are those that its child fields look up.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.SELECT_ALL_EQUIPMENT_POPUP)]
internal sealed class SelectAllEquipmentPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "SelectAllEquipmentPopup",
                "SELL",
                Kit.Row(
                    Card(
                        "EQM_RARITY",
                        "table_rarity",
                        SelectAllEquipmentPopup.AllRarities.Select(rarity => Box($"{rarity}").With(new SelectAllEquipmentRarityBox()))
                    ),
                    Card(
                        "EQUIPMENT",
                        "table_category",
                        SelectAllEquipmentPopup.AllCategories.Select(type => Box($"{type}").With(new SelectAllEquipmentCategoryBox()))
                    )
                ),
                Kit.Text("lb_count", TextLook.Question),
                Kit.Button("btn_Confirm", "BTN_CONFIRM")
            )
            .With(new SelectAllEquipmentPopup());

    /// <summary>
    /// The heading stays outside the named column, so that column holds nothing but boxes.
    /// </summary>
    private static SceneObject Card(string title, string name, IEnumerable<SceneObject> boxes) =>
        Kit.Glass("card", Kit.Text("lb_group", title, TextLook.Heading), Kit.Column(name, boxes).Gap(4)).Width(250).Align(Pivot.Top);

    /// <summary>
    /// Rare gives an object named box_Rare. The title gets no text here, since Init writes it.
    /// </summary>
    private static SceneObject Box(string value) =>
        Kit.Column(
            $"box_{value}",
            Kit.Strip(
                    "btn_hitBox",
                    new SceneObject("box", new Shape(new KnobForm(Look.Plate), 30, 30)).With(Kit.Icon("sp_tick", "check", 26)),
                    Kit.Text("lb_title", TextLook.Strong).Grow()
                )
                .With(new PressArea())
                .With(new Button { Scales = false })
        );
}
