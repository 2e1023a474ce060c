/*
 * Converts text to gzip bytes and back through UTF-8, wholly in memory.
 */
using System.IO.Compression;
using System.Text;

namespace Vitrail.Foundation;

/// <summary>Packs texts as gzip files.</summary>
public sealed class DefaultZip : IZip
{
    public byte[] Compress(string text)
    {
        using var packed = new MemoryStream();
        // The packer must be disposed before the bytes are taken, because closing it writes the
        // end of the gzip data; ToArray still works on the closed stream.
        using (var packer = new GZipStream(packed, CompressionMode.Compress))
            packer.Write(Encoding.UTF8.GetBytes(text));
        return packed.ToArray();
    }

    public string Decompress(byte[] bytes)
    {
        using var unpacker = new GZipStream(new MemoryStream(bytes), CompressionMode.Decompress);
        using var text = new MemoryStream();
        unpacker.CopyTo(text);
        return Encoding.UTF8.GetString(text.ToArray());
    }

    public ZipLibrary GetZipLibrary() => ZipLibrary.GZip;
}
