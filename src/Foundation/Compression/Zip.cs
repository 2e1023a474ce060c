namespace Vitrail.Foundation;

/// <summary>Packs texts as small as the game can.</summary>
public static class Zip
{
    private static readonly IZip Packer = new SevenZipAdapter();

    public static byte[] Compress(string text) => Packer.Compress(text);

    /// <summary>The same in Base64.</summary>
    public static string CompressToString(string text) => Convert.ToBase64String(Compress(text));

    public static string Decompress(byte[] bytes) => Packer.Decompress(bytes);

    public static string Decompress(string text) => Decompress(Convert.FromBase64String(text));

    public static ZipLibrary GetZipLibrary() => Packer.GetZipLibrary();
}
