namespace Vitrail.Foundation;

/// <summary>Packs texts, as UTF-8.</summary>
public interface IZip
{
    byte[] Compress(string text);

    string Decompress(byte[] bytes);

    ZipLibrary GetZipLibrary();
}
