namespace Vitrail.Showroom;

/// <summary>How a full screen of the game is put together: top bar, tabs, cells and what the chosen thing can do.</summary>
internal sealed class InventoryPage : IGalleryPage
{
    private static readonly string[] Icons = ["sword", "helmet", "armour", "boots", "ring", "amulet", "gem", "wing", "trousers"];

    public string Name => "A screen";

    public SceneObject Build()
    {
        var screen = Kit.Screen("Inventory", "INVENTORY")
            .With(
                Kit.Resource("honey", "lantern", "58/60").Dock(Pivot.TopRight, 42, 18),
                Kit.Resource("soul", "sapphire", "1 305").Dock(Pivot.TopRight, 247, 18),
                Kit.Resource("blood", "ruby", "12 480").Dock(Pivot.TopRight, 452, 18)
            );
        var middle = Kit.Group("middle", 1280, 720).With(Worn(), Owned(), Chosen());
        return screen.With(middle);
    }

    private static SceneObject Worn()
    {
        var worn = Kit.Group("worn").At(-425, 0);
        string[] left = ["sword", "helmet", "armour", "boots"],
            right = ["ring", "amulet", "wing"];
        for (var i = 0; i < left.Length; i++)
            worn.With(Filled(Kit.Cell($"left_{i}", 76), left[i], 5 - i, 10 - i).At(-153, 172 - i * 92));
        for (var i = 0; i < right.Length; i++)
            worn.With(Filled(Kit.Cell($"right_{i}", 76), right[i], i == 2 ? 5 : 3 - i, 6 - i).At(153, 172 - i * 92));
        return worn.With(
            Kit.Pedestal("pedestal", 250).At(0, -240),
            Kit.Group("hero")
                .At(0, -232)
                .With(
                    new GalleryFigure
                    {
                        Path = "Figures/Heroes/Davoziv",
                        Scale = 180,
                        Floor = 0,
                    }
                ),
            Kit.Text("lb_power", Markup.Colored("Power 18 450", Look.Gold), TextLook.Title, 300).At(0, -300)
        );
    }

    private static SceneObject Owned()
    {
        int[] rarities = [6, 5, 5, 4, 4, 4, 3, 3, 3, 3, 3, 2, 2, 2, 2, 2, 2, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1];
        var cells = Kit.Cells("cells", 5);
        for (var i = 0; i < rarities.Length; i++)
        {
            var cell = Filled(Kit.Cell($"cell_{i}"), Icons[i * 7 % Icons.Length], rarities[i], Math.Max(1, 15 - i / 2));
            if (i == 1)
                cell.With(new GalleryMark { IsSelected = true });
            if (i is 3 or 7)
                cell.With(new GalleryMark { IsNew = true });
            cells.With(cell);
        }
        return Kit.Frame("owned", 520, 606)
            .At(40, -27)
            .With(
                Kit.TabBar("tabs", 901, "All", "Weapon", "Armour", "Jewel").At(0, 266),
                Kit.List("list", 492, 488, cells).At(0, -2),
                Kit.Text("lb_count", "30 / 60", TextLook.Strong).At(0, -276)
            );
    }

    private static SceneObject Chosen()
    {
        var frame = Kit.Frame("chosen", 300, 606).At(470, -27);
        frame.With(
            Filled(Kit.Cell("thing", 96), "sword", 5, 14).At(-78, 231),
            Kit.Text("lb_name", Markup.Colored("Dawnbreaker", Color.Parse("ffb95e")), TextLook.Strong, 144, pivot: Pivot.Left).At(-14, 262),
            Kit.Text("lb_type", "Legendary sword", TextLook.Small, 144, pivot: Pivot.Left).At(-14, 238),
            Kit.Text("lb_power", "Power 1 284", TextLook.Value, 144, pivot: Pivot.Left).At(-14, 208)
        );
        (string, string, string)[] values =
        [
            ("Attack", "642", "+58"),
            ("Critical chance", "12 %", "+2 %"),
            ("Life steal", "3.5 %", ""),
            ("Skill damage", "18 %", "+4 %"),
        ];
        for (var i = 0; i < values.Length; i++)
            frame.With(Kit.Value($"value_{i}", values[i].Item1, values[i].Item2, values[i].Item3).At(0, 156 - i * 34));
        frame.With(Kit.Text("lb_set", "SET  Sunforged 2/5", TextLook.Heading, 250, pivot: Pivot.Left).At(-126, -5));
        for (var i = 0; i < 5; i++)
            frame.With(Kit.Icon($"set_{i}", "gem", 56, i < 2 ? Look.Of(Tone.Amber) : Color.Parse("3a3059")).At(-102 + i * 50, -46));
        return frame.With(
            Kit.PriceButton("btn_enhance", "", "ruby", "ENHANCE  320", Tone.Green, 252, 52).At(0, -127),
            Kit.Button("btn_equip", "EQUIP", Tone.Blue, 120, 46).At(-66, -188),
            Kit.Button("btn_sell", "SELL", Tone.Red, 120, 46).At(66, -188),
            Kit.Button("btn_dismantle", "DISMANTLE", Tone.Violet, 252, 46).At(0, -248)
        );
    }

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
