namespace Vitrail.Foundation;

/// <summary>Text as Base64 of gzip: the form of cloud saves and of compressed request fields.</summary>
public static class GZip
{
    private static readonly DefaultZip Packer = new();

    public static string Compress(string text) => Convert.ToBase64String(Packer.Compress(text));

    /// <exception cref="FormatException">The text is not Base64.</exception>
    /// <exception cref="InvalidDataException">The bytes are not gzip.</exception>
    public static string Decompress(string text) => Packer.Decompress(Convert.FromBase64String(text));
}
