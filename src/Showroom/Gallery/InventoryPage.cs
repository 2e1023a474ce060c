/*
 * Lays out a sample inventory screen from fixed values: worn items around a hero, a grid of owned
 * cells and the details of one item. Cells get their contents through Filled, which attaches a
 * GalleryItem; that component, and GalleryMark on the owned cells, write to the cell's ItemCell
 * when they are created. The layout methods thus describe what to show, and the cells are filled
 * later.
 */
namespace Vitrail.Showroom;

/// <summary>How a full screen of the game is put together: top bar, tabs, cells and what the chosen thing can do.</summary>
internal sealed class InventoryPage : IGalleryPage
{
    private static readonly string[] Icons = ["sword", "helmet", "armour", "boots", "ring", "amulet", "gem", "wing", "trousers"];

    private static readonly string[] Tabs = ["All", "Weapon", "Armour", "Jewel"];

    public string Name => "A screen";

    public SceneObject Build() =>
        Kit.Page(
            "Inventory",
            "INVENTORY",
            Kit.Row(Worn(), Owned(), Chosen()).Gap(20),
            Kit.Resource("blood", "ruby", "12 480"),
            Kit.Resource("soul", "sapphire", "1 305"),
            Kit.Resource("honey", "lantern", "58/60")
        );

    private static SceneObject Worn() =>
        Kit.Column(
            Kit.Row(Slots("left", "sword", "helmet", "armour", "boots"), Hero(), Slots("right", "ring", "amulet", "wing")).Gap(0),
            Kit.Text("lb_power", Markup.Colored("Power 18 450", Look.Gold), TextLook.Title)
        );

    /// <summary>
    /// Rarity and level drop by one per slot: the four on the left get rarities 5 to 2 and levels
    /// 10 to 7. A sixth icon would reach rarity 0.
    /// </summary>
    private static SceneObject Slots(string name, params string[] icons) =>
        Kit.Column(name, icons.Select((icon, i) => Filled(Kit.Cell($"{name}_{i}", 76), icon, 5 - i, 10 - i))).Gap(16).Align(Pivot.Top);

    /// <summary>
    /// The figure stands 8 units above the pedestal's position, -207 against -215, and comes after
    /// it in the group.
    /// </summary>
    private static SceneObject Hero() =>
        Kit.Group("stage", 220, 480)
            .With(
                Kit.Pedestal("pedestal", 250).At(0, -215),
                Kit.Group("hero")
                    .At(0, -207)
                    .With(
                        new GalleryFigure
                        {
                            Path = "Figures/Heroes/Davoziv",
                            Scale = 180,
                            Floor = 0,
                        }
                    )
            );

    /// <summary>
    /// The count "30 / 60" is plain text; it agrees with the 30 cells made here and must be changed
    /// with them.
    /// </summary>
    private static SceneObject Owned() =>
        Kit.Frame(
                "owned",
                Kit.TabBar("tabs", Tabs.Select((text, i) => Kit.Tab($"tab_{i}", text))),
                Kit.List("list", Kit.Grid("cells", 5, Enumerable.Range(0, 30).Select(OwnedCell))),
                Kit.Text("lb_count", "30 / 60", TextLook.Strong)
            )
            .Padding(16)
            .Gap(8);

    /// <summary>
    /// Steps of 7 through nine icons meet each icon once in nine cells: 0, 7, 5, 3 and so on.
    /// Rarity is 6 in cell 0, 5 in cells 1 to 3, 4 in cells 4 to 6, and stays at 1 from cell 13 on.
    /// Level falls at every second cell, from 15 down to 1 in cells 28 and 29.
    /// </summary>
    private static SceneObject OwnedCell(int index) =>
        Filled(Kit.Cell($"cell_{index}"), Icons[index * 7 % Icons.Length], Math.Max(1, 6 - (index + 2) / 3), Math.Max(1, 15 - index / 2))
            .With(new GalleryMark { IsSelected = index == 1, IsNew = index is 3 or 7 });

    /// <summary>
    /// Rarity 5 is given twice, for the cell and for the colour of the name, and the two amber gems
    /// repeat the "2/5" of the text; change these together.
    /// </summary>
    private static SceneObject Chosen() =>
        Kit.Frame(
                "chosen",
                Kit.Row(
                    Filled(Kit.Cell("item", 96), "sword", 5, 14),
                    Kit.Column(
                            Kit.Text("lb_name", Markup.Colored("Dawnbreaker", Look.Rarity(5)), TextLook.Heading),
                            Kit.Text("lb_type", "Legendary sword"),
                            Kit.Text("lb_power", "Power 1 284", TextLook.Value)
                        )
                        .Gap(6)
                        .Grow()
                ),
                Kit.Column(
                        Kit.Value("attack", "STAT_Atk", "642", "+58"),
                        Kit.Value("critical", "Critical chance", "12 %", "+2 %"),
                        Kit.Value("steal", "Life steal", "3.5 %"),
                        Kit.Value("skill", "Skill damage", "18 %", "+4 %")
                    )
                    .Gap(4),
                Kit.Text("lb_set", "SET  Sunforged 2/5", TextLook.Heading).Align(Pivot.Left),
                Kit.Row(Enumerable.Range(0, 5).Select(i => Kit.Icon($"set_{i}", "gem", 50, Look.Of(i < 2 ? Tone.Amber : Tone.Dark))))
                    .Gap(0),
                Kit.Spacer(),
                Kit.PriceButton("btn_enhance", "ENHANCE", "ruby", "320").Stretch(),
                Kit.Row(
                    Kit.Button("btn_equip", "BTN_EQUIP", Tone.Blue, height: 46).Grow(),
                    Kit.Button("btn_sell", "SELL", Tone.Red, height: 46).Grow()
                ),
                Kit.Button("btn_dismantle", "DISSEMBLE", Tone.Violet, height: 46).Stretch()
            )
            .Width(304);

    /// <summary>
    /// The values wait in the component until it is created, and the cell must have an ItemCell by
    /// then.
    /// </summary>
    private static SceneObject Filled(SceneObject cell, string icon, int rarity, int level) =>
        cell.With(
            new GalleryItem
            {
                Icon = icon,
                Rarity = rarity,
                Level = level,
            }
        );
}

/// <summary>Fills its cell when it comes to life.</summary>
internal sealed class GalleryItem : Component
{
    public string Icon { get; init; } = "";
    public int Rarity { get; init; }
    public int Level { get; init; }

    /// <summary>
    /// Passes the level with a plus sign and, last, one less than the rarity: rarity 5 and level 14
    /// give "+14" and 4.
    /// </summary>
    protected override void OnCreated() => Get<ItemCell>()!.Show(Icon, Rarity, $"+{Level}", Rarity - 1);
}

internal sealed class GalleryMark : Component
{
    public bool IsSelected { get; init; }
    public bool IsNew { get; init; }

    protected override void OnCreated()
    {
        var cell = Get<ItemCell>()!;
        (cell.IsSelected, cell.IsNew) = (IsSelected, IsNew);
    }
}
