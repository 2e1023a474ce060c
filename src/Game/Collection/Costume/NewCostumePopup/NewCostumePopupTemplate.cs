/*
 * Lays the shop out in three columns: an open stage for the lobby's hero, the list of packs, and
 * the details of the selected one. Each part gets the view that drives it. The node names equal
 * the [Child] fields of that view, or of NewCostumePopup for the panels themselves, so they must
 * be renamed together.
 */
namespace Vitrail.Collection;

[Template(AssetPaths.NEW_COSTUME_POPUP)]
internal sealed class NewCostumePopupTemplate : ITemplate
{
    /// <summary>
    /// The three columns take 440 + 330 + 440 = 1210, without gaps between them.
    /// </summary>
    private const int StageWidth = 440,
        PacksWidth = 330,
        DetailsWidth = 440;

    public SceneObject Build(string path) =>
        Kit.OpenPage("NewCostumePopup", Kit.ResourceBar("COSTUME"), Kit.Row(Stage(), Packs(), Details()).Align(Pivot.Center))
            .With(new NewCostumePopup());

    /// <summary>
    /// A plain column without a frame, so that the hero behind the page stays visible; the spacer
    /// pushes the button to the bottom.
    /// </summary>
    private static SceneObject Stage() =>
        Kit.Column("preview", Kit.Spacer(), Kit.Button("btnTry", "BTN_TRY", Tone.Blue, width: 220))
            .Width(StageWidth)
            .Stretch()
            .With(new CostumePreview());

    /// <summary>
    /// The tabs get the column's width less the padding of 16 on both sides: 330 - 32 = 298, of
    /// which four tabs of 68 take 272.
    /// </summary>
    private static SceneObject Packs() =>
        Kit.Frame(
                "tabController",
                Kit.Group("tabTable", PacksWidth - 32, CostumeTabTemplate.Height),
                Kit.Text("lbTab", TextLook.Heading),
                Kit.List("itemScrollView", Kit.Column("itemTable").Gap(8).Align(Pivot.Top))
            )
            .Width(PacksWidth)
            .Stretch()
            .Padding(16)
            .Gap(6)
            .With(new CostumeTabController());

    /// <summary>
    /// The products grow into the height that the lore leaves.
    /// </summary>
    private static SceneObject Details() =>
        Kit.Frame("details", Lore(), Products().Grow()).Width(DetailsWidth).Stretch().Padding(18).Gap(10);

    /// <summary>
    /// The number of lines comes from CostumeLore, which fills them by index: 3 gives stat_0 to
    /// stat_2.
    /// </summary>
    private static SceneObject Lore() =>
        Kit.Column(
                "lore",
                Kit.Text("lbTitle", TextLook.Title),
                Kit.Text("lbDescription"),
                Kit.Column("views", Enumerable.Range(0, CostumeLore.LineCount).Select(i => CostumeStatView.Make($"stat_{i}"))).Gap(4),
                Kit.Text("lbNote", "COSTUME_BONUS_NOTE", TextLook.Small)
            )
            .Gap(6)
            .With(new CostumeLore());

    /// <summary>
    /// The set's button lies inside the strip, so hiding setOffer hides both. The strip and the
    /// event notice exclude each other, since CostumeProductsView shows one only during a sale and
    /// the other only outside it.
    /// </summary>
    private static SceneObject Products() =>
        Kit.Column(
                "productsView",
                Kit.Row("table").Gap(16).Align(Pivot.Center).Grow(),
                Kit.Text("eventNotifyContainer", "COSTUME_EVENT_ONLY", TextLook.Strong),
                Kit.Strip("setOffer", Kit.Text("lbSet", "COSTUME_WHOLE_SET", TextLook.Strong).Grow(), Kit.OfferButton("btnSet").Width(190))
                    .Padding(14, 12),
                Kit.Button("btnEquip", "BTN_WARDROBE", width: 220)
            )
            .Gap(6)
            .With(new CostumeProductsView());
}
