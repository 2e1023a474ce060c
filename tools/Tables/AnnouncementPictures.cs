/*
 * Yields one banner for each announcement, drawn from the colours and icon names in a table when
 * the result is enumerated.
 */
namespace Vitrail.Tables;

/// <summary>The pictures that content/Backend/Announcements.json names.</summary>
public sealed class AnnouncementPictures : ITableGenerator
{
    /// <summary>
    /// A key is the end of the picture's path, so "sale" becomes announce_sale; renaming one here
    /// means renaming it in Announcements.json too. Some icon names carry a colour after a colon.
    /// </summary>
    private static readonly Dictionary<string, BundleArt> Banners = new()
    {
        ["arena"] = new("27406e", "6fb4f0", "trophy", "sword:e2485a", "shield:4f9bf0", "laurel", "duel-token", "sapphire", "sapphire"),
        ["tower"] = new("4b2f78", "ff7a6a", "tower", "spire-key", "skull", "honey-jar", "oculus", "ruby", "ruby"),
        ["adventure"] = new("1f5a5e", "7fe3d4", "map", "lantern", "sword:5fc47e", "chest", "potion:e2485a", "star", "star"),
        ["sale"] = new("7a2f4a", "ffb85a", "shop", "golden-card", "feather", "ruby-dust", "chest", "sapphire", "sapphire"),
        ["check_in"] = new("1f4f6b", "f7c948", "gift:e2485a", "calendar", "lantern", "honey-jar", "ticket", "sapphire", "ruby"),
        ["community"] = new("3d2f78", "c9a4f4", "globe", "mail", "heart", "companion", "gift:e2485a", "star", "star"),
    };

    public IEnumerable<(string Name, object Table)> Generate() =>
        Banners.Select(banner => ($"Pictures/Textures/BG/announce_{banner.Key}", (object)banner.Value.Banner()));
}
