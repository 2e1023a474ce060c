/*
 * Builds the shop table of hero packs, subscriptions and base heroes, followed by two pictures for
 * each pack. Packs lists the offers, single heroes first and bundles after them, and Generate
 * walks that list twice, once for the rows and once for the pictures. IconOf makes the name that a
 * row and its pictures share, while NameOf and TextOf make the localization keys. Arrays are
 * looked up by a hero's number less one, so HeroTables.All has to stay in the order of its groups.
 */
namespace Vitrail.Tables;

/// <summary>Hero offers, single or bundled, and daily gifts.</summary>
public sealed class ShopResourceTables : ITableGenerator
{
    /// <summary>Heroes have the numbers of their groups, so packs begin above.</summary>
    private const int FirstPack = 100;

    /// <summary>For one hero or several: bundles are also offered to a player who lacks only one hero in them.</summary>
    private const double Price = 2.99;

    /// <summary>
    /// The first hero of a bundle picks its banner colour, so [2, 3] takes Glass[1], and the order
    /// of the rows decides the ids of the packs.
    /// </summary>
    private static readonly (string Name, int[] Heroes)[] Together =
    [
        ("FOUR_WINDOWS", [2, 3, 4, 5]),
        ("BELL_AND_MOON", [2, 3]),
        ("HORN_AND_LANTERN", [4, 5]),
    ];

    /// <summary>The colours of the heroes behind the offer.</summary>
    private static readonly string[] Glass = ["4f78b8", "5f88c0", "c98f58", "8f78c0", "4f9a94"];

    /// <summary>Lanterns at once, then Chapel Seals, Lanterns and Spire Keys a day.</summary>
    private static readonly (int Days, int Lanterns, int Seals, int DailyLanterns, int SpireKeys, double Price)[] Subscriptions =
        [(7, 20, 1, 5, 1, 0.99), (14, 30, 1, 5, 1, 1.99), (30, 40, 1, 5, 1, 2.99)];

    public IEnumerable<(string Name, object Table)> Generate()
    {
        // Pack ids follow from positions: the first is 100 + 0 + 1 = 101, and one more single hero
        // moves the ids of all bundles up by one.
        yield return ("ShopResourceConfig", new
        {
            packItem = Packs().Index().ToDictionary(pack => $"{FirstPack + pack.Index + 1}", pack => Row(FirstPack + pack.Index + 1, pack.Item.Name, pack.Item.Text, pack.Item.Heroes)),
            subscription = Subscriptions.Index().ToDictionary(row => $"{row.Index + 1}", row => new
            {
                id = row.Index + 1,
                duration = row.Item.Days,
                icon = $"subscription_{row.Item.Days}",
                sku = $"game.and.subscription_{row.Item.Days}",
                name = $"SUBSCRIPTION_{row.Item.Days}",
                description = "SUBSCRIPTION_DESC",
                receiveImmediately = row.Item.Lanterns,
                price = row.Item.Price,
                receiveEachDay = new { ticket1 = row.Item.Seals, ticket2 = row.Item.DailyLanterns, ticket3 = row.Item.SpireKeys },
            }),
            baseCharacterItem = HeroTables.All.ToDictionary(hero => hero.Name, hero => new
            {
                characterId = hero.Group,
                localizationName = HeroTables.Each(_ => NameOf(hero.Group)),
                localizationDescribe = HeroTables.Each(_ => TextOf(hero.Group)),
            }),
        });
        foreach (var (_, _, heroes) in Packs())
        {
            yield return ($"Pictures/Textures/banner/{IconOf(heroes)}", PackPictures.Glass(Glass[heroes[0] - 1]));
            // A single hero shows the head from the hero's own folder; a bundle has no one face to
            // show and takes the gift.
            yield return ($"Pictures/ShopIcon/{IconOf(heroes)}", heroes.Length == 1 ? EquipmentIcons.Cut($"{HeroTables.All[heroes[0] - 1].Folder}/Head", EquipmentType.Helmet) : EquipmentIcons.Recoloured("gift"));
        }
    }

    private static IEnumerable<(string Name, string Text, int[] Heroes)> Packs()
    {
        // Group 1 gets no pack, though baseCharacterItem still lists it.
        foreach (var hero in HeroTables.All.Where(hero => hero.Group > 1)) yield return (NameOf(hero.Group), TextOf(hero.Group), [hero.Group]);
        foreach (var (name, heroes) in Together) yield return ($"PACK_{name}", "PACK_HEROES_DESC", heroes);
    }

    /// <summary>
    /// Packs share one price, so the discount is measured against buying each hero alone: 100 - 100
    /// / 4 = 75 for four heroes, 50 for two and 0 for one.
    /// </summary>
    private static object Row(int id, string name, string text, int[] heroes) => new
    {
        id,
        count = heroes.Length,
        pack = string.Join(';', heroes),
        packType = heroes.Length == 1 ? PackItemProductInfo.PackType.Character : PackItemProductInfo.PackType.AllCharacter,
        icon = HeroTables.Each(_ => IconOf(heroes)),
        enable = HeroTables.All.ToDictionary(hero => $"character{hero.Group}1", _ => true),
        discount = 100 - 100.0 / heroes.Length,
        buyEnable = true,
        namePack = name,
        descriptionPack = text,
        exist = true,
        realPrice = Price,
        sku = IconOf(heroes),
    };

    private static string IconOf(int[] heroes) => $"heroes_{string.Join('_', heroes)}";

    private static string NameOf(int hero) => $"CHARACTER_{hero}_1_NAME";

    private static string TextOf(int hero) => $"CHARACTER_{hero}_1_DESC";
}
