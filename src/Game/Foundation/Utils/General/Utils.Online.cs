using System.Security.Cryptography;
using System.Text;

namespace Vitrail.Foundation;

public static partial class Utils
{
    /// <summary>The digest of a text as 32 lowercase hexadecimal digits, as servers compare it. Not for security.</summary>
    public static string MD5(string text) =>
        Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>Battles beyond a given one, and those of other maps and difficulties, are for players with a connection.</summary>
    public static bool DoesThisDungeonRequireInternet(DungeonId dungeon, DungeonId lastWithout) =>
        dungeon.MapId != lastWithout.MapId || dungeon.NodeId > lastWithout.NodeId || dungeon.Difficulty != lastWithout.Difficulty;

    /// <summary>What a hero owns, packed for the servers of the arena and the tower.</summary>
    public static string ExtractUserResourcesData(MainCharacterData hero)
    {
        var json = Json.Write(new UserResourcesInfomation(hero));
        Log.Info(json);
        return Uri.EscapeDataString(GZip.Compress(json));
    }

    /// <summary>A name from outside may become part of a path only if this holds.</summary>
    public static bool IsPlainName(string? name) => !string.IsNullOrEmpty(name) && name.AsSpan().IndexOfAny(@"/\.:") < 0;

    /// <summary>ASCII; other characters become question marks.</summary>
    public static byte[] GetBytes(string text) => Encoding.ASCII.GetBytes(text);

    public static string GetString(byte[] bytes) => Encoding.ASCII.GetString(bytes);

    /// <summary>The game's store page, a setting. Empty if there is none; a control that would open it is then hidden.</summary>
    public static string AppUrl() => Service.Get<PlatformServices>()?.Settings.Find("app_url") ?? "";
}
