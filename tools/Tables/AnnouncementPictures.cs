namespace Vitrail.Tables;

/// <summary>The pictures that content/Backend/Announcements.json names.</summary>
public sealed class AnnouncementPictures : ITableGenerator
{
    public IEnumerable<(string Name, object Table)> Generate()
    {
        yield return ("Pictures/Textures/BG/announce_arena", PackPictures.BeforeGlass("swords", "27406e"));
        yield return ("Pictures/Textures/BG/announce_tower", PackPictures.BeforeGlass("tower", "4b2f78"));
        yield return ("Pictures/Textures/BG/announce_adventure", PackPictures.BeforeGlass("star", "1f5a5e"));
        yield return ("Pictures/Textures/BG/announce_sale", PackPictures.BeforeGlass("shop", "7a2f4a"));
        yield return ("Pictures/Textures/BG/announce_check_in", PackPictures.BeforeGlass("gift", "6b4a1f"));
        yield return ("Pictures/Textures/BG/announce_community", PackPictures.BeforeGlass("globe", "27506e"));
    }
}
