namespace Vitrail.Showroom;

/// <summary>Lists that scroll, one inside the other, and rows of unequal size.</summary>
internal sealed class ListsPage : IGalleryPage
{
    public string Name => "Lists";

    public SceneObject Build()
    {
        var rows = Kit.Column("rows");
        for (var i = 0; i < 30; i++)
        {
            var height = 44 + i % 3 * 16;
            rows.With(
                Kit.Row($"row_{i}", 380, height)
                    .With(
                        Kit.Icon("sp_icon", i % 2 == 0 ? "scroll" : "trophy", 34).At(-160, 0),
                        Kit.Text("lb_name", $"Quest {i + 1}", TextLook.Strong, 150, pivot: Pivot.Left).At(-130, 0),
                        Kit.Button("btn_claim", "CLAIM", Tone.Green, 100, 36).At(126, 0)
                    )
            );
        }

        var shelf = Kit.Line("shelf", 10, Pivot.TopLeft);
        for (var i = 0; i < 12; i++)
            shelf.With(
                Kit.Cell($"cell_{i}")
                    .With(
                        new GalleryItem
                        {
                            Icon = "chest",
                            Rarity = 1 + i % 6,
                            Level = i,
                        }
                    )
            );
        var shelves = Kit.Column("shelves", 12).With(Kit.List("sideways", 440, 92, shelf, ScrollAxis.Horizontal));
        for (var i = 0; i < 8; i++)
            shelves.With(Kit.Glass($"glass_{i}", 440, 110).With(Kit.Text("lb", $"Part {i + 1}", TextLook.Heading)));

        return Kit.Group("lists", 1280, 720)
            .With(
                Kit.Backdrop(),
                Kit.Frame("left", 440, 600).At(-360, 0).With(Kit.List("quests", 390, 560, rows)),
                Kit.Frame("right", 500, 600).At(160, 0).With(Kit.List("parts", 450, 560, shelves))
            );
    }
}
