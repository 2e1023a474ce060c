/*
 * Turns a text into a self-contained LZMA byte array and back, keeping no state between calls.
 * Compress leaves room for the header, packs behind it and fills the header in last. Decompress
 * checks the header, then unpacks as many bytes as it states. Zip holds one instance and forwards
 * to it.
 */
using System.Buffers.Binary;
using System.Text;
using SharpCompress.Compressors.LZMA;

namespace Vitrail.Foundation;

/// <summary>
/// Packs texts as .lzma files: five bytes of settings, the length of the text in eight, then the packed text without an end mark.
/// </summary>
public sealed class SevenZipAdapter : IZip
{
    private const int PropertiesLength = 5;
    /// <summary>
    /// 5 + 8 = 13, so packed data starts at offset 13.
    /// </summary>
    private const int HeaderLength = PropertiesLength + sizeof(long);
    private const int DictionaryBytes = 1 << 21;
    private const int FastBytes = 128;

    public byte[] Compress(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        using var packed = new MemoryStream();
        packed.SetLength(HeaderLength);
        packed.Position = HeaderLength;
        byte[] properties;
        // The packer must be disposed before ToArray, because closing it writes out the last
        // packed bytes.
        using (var packer = LzmaStream.Create(new LzmaEncoderProperties(eos: false, DictionaryBytes, FastBytes), isLzma2: false, packed))
        {
            properties = packer.Properties;
            packer.Write(bytes);
        }
        var file = packed.ToArray();
        properties.CopyTo(file, 0);
        // Counts UTF-8 bytes, not characters: "é" is stored as 2.
        BinaryPrimitives.WriteInt64LittleEndian(file.AsSpan(PropertiesLength), bytes.Length);
        return file;
    }

    public string Decompress(byte[] bytes)
    {
        if (bytes.Length < PropertiesLength)
            throw new InvalidDataException("input .lzma is too short");
        if (bytes.Length < HeaderLength)
            throw new InvalidDataException("Can't Read 1");
        var length = BinaryPrimitives.ReadInt64LittleEndian(bytes.AsSpan(PropertiesLength));
        // An empty text ends here, and whatever follows the header is not read.
        if (length == 0)
            return "";
        var packed = new MemoryStream(bytes, HeaderLength, bytes.Length - HeaderLength);
        using var unpacker = LzmaStream.Create(bytes[..PropertiesLength], packed, packed.Length, length, leaveOpen: false);
        using var text = new MemoryStream();
        unpacker.CopyTo(text);
        if (text.Length != length)
            throw new InvalidDataException($"{text.Length} of {length} bytes could be read");
        return Encoding.UTF8.GetString(text.ToArray());
    }

    public ZipLibrary GetZipLibrary() => ZipLibrary.SevenZip;
}
