using System.Text.Json.Nodes;

namespace Vitrail.Tables;

/// <summary>The icons of equipment: weapons, helmets and wings are cut out of their figures; the rest are common icons in the colours of their set.</summary>
public sealed class EquipmentIcons : ITableGenerator
{
    private const string PlainSteel = "9aa6c0";

    /// <summary>Metal and jewel of what is plain, and then of each set.</summary>
    private static readonly (string Metal, string Jewel)[] Jewellery = [("b08a5e", "c9455a"), ("f2c14e", "e2592f"), ("a8e0dc", "1f8f96"), ("98ab94", "3f7a45"), ("a890e0", "7a2fb5"), ("e6e8ec", "ffa04a")];

    public IEnumerable<(string Name, object Table)> Generate() =>
        from look in EquipmentCatalog.Looks
        from hero in HeroTables.All
        let icon = EquipmentVisualTables.IconOf(hero, look)
        group Drawing(hero, look) by icon into drawings
        select ($"Pictures/EquipmentIcon/{drawings.Key}_{Rarity.Common}", drawings.First());

    private static object Drawing(Hero hero, EquipmentVisual look) => look.Slot switch
    {
        EquipmentType.Amulet or EquipmentType.Ring => Recoloured($"{look.Slot}".ToLowerInvariant(), ("gold", Jewellery[look.Set].Metal), ("accent", Jewellery[look.Set].Jewel)),
        EquipmentType.Wing => Cut($"Figures/Wings/{EquipmentVisualTables.FigureOf(hero, look)}", look.Slot),
        EquipmentType.ChestArmor => Armour("armour", "glow", look.Set),
        EquipmentType.Pant => Armour("trousers", "gold", look.Set),
        _ => Cut($"{hero.Folder}/{EquipmentVisualTables.FigureOf(hero, look)}", look.Slot),
    };

    private static JsonNode Armour(string icon, string trim, int set) => Recoloured(icon, ("accent", set == 0 ? PlainSteel : Jewellery[set].Metal), (trim, Jewellery[set].Jewel));

    public static object Cut(string figure, EquipmentType slot, string[]? joints = null) => new
    {
        cut = new
        {
            figure,
            surface = slot switch { EquipmentType.Weapon => "weapon", EquipmentType.Helmet => "head", EquipmentType.Wing => "wing", _ => "body" },
            joints,
            turn = slot == EquipmentType.Weapon ? 45 : (int?)null,
        },
    };

    /// <summary>One of the common icons with other colours.</summary>
    public static JsonNode Recoloured(string icon, params (string Name, string Color)[] colors)
    {
        var picture = JsonNode.Parse(File.ReadAllText(Path.Combine(GameFolders.FindContent(), "Pictures", "Icons", icon + ".json")))!;
        foreach (var (name, color) in colors) picture["palette"]![name] = color;
        return picture;
    }

    /// <summary>The panes of a picture for another one, at another size and place.</summary>
    public static IEnumerable<JsonNode> Panes(JsonNode picture, float x, float y, float scale) => picture["panes"]!.AsArray().Select(pane =>
    {
        var copy = pane!.DeepClone();
        copy["points"] = new JsonArray([.. pane["points"]!.AsArray().Select((at, i) => (JsonNode)MathF.Round((float)at! * scale + (i % 2 == 0 ? x : y), 1))]);
        return copy;
    });
}
