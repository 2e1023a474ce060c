/*
 * Works out a sound's playing time in seconds without decoding it. The extension picks the reader:
 * a wave file's data size is divided by its bytes a second, an Ogg Vorbis file's last sample
 * position by its sample rate. Both throw a FormatException when the expected marks are missing.
 */
using System.Buffers.Binary;

namespace Vitrail.Engine;

/// <summary>Reads from the few numbers at both ends of a sound file how long it is.</summary>
internal static class SoundLength
{
    /// <summary>More than the largest page of an Ogg stream.</summary>
    private const int TailSize = 70_000;

    /// <summary>
    /// Offsets count from the start of a mark. The rate follows 7 bytes of mark, 4 of version and 1
    /// of channels, so 12; the position follows "OggS" and two single bytes, so 6.
    /// </summary>
    private const int WaveFormatSize = 16,
        VorbisRateAt = 12,
        PageGranuleAt = 6;

    public static double Of(string file)
    {
        using var stream = File.OpenRead(file);
        return file.EndsWith(".wav", StringComparison.OrdinalIgnoreCase) ? OfWave(stream) : OfVorbis(stream);
    }

    private static double OfWave(Stream stream)
    {
        Span<byte> header = stackalloc byte[12];
        stream.ReadExactly(header);
        if (!header[..4].SequenceEqual("RIFF"u8) || !header[8..].SequenceEqual("WAVE"u8))
            throw new FormatException("not a wave file");

        Span<byte> format = stackalloc byte[WaveFormatSize];
        var bytesASecond = 0u;
        while (stream.ReadAtLeast(header[..8], 8, throwOnEndOfStream: false) == 8)
        {
            var size = BinaryPrimitives.ReadUInt32LittleEndian(header[4..]);
            // The size is capped at what the file still holds. 176,400 bytes at 88,200 a second
            // give 2.0.
            if (header[..4].SequenceEqual("data"u8) && bytesASecond > 0)
                return Math.Min(size, stream.Length - stream.Position) / (double)bytesASecond;
            // Chunks are padded to an even length: one of 5 bytes takes 6. Computed before the
            // format is read, because that moves the position.
            var next = stream.Position + size + size % 2;
            if (header[..4].SequenceEqual("fmt "u8))
            {
                stream.ReadExactly(format);
                bytesASecond = BinaryPrimitives.ReadUInt32LittleEndian(format[8..]);
            }
            stream.Position = next;
        }
        throw new FormatException("the wave file holds no sound");
    }

    /// <summary>The last page holds the sample count, the first the sample rate.</summary>
    private static double OfVorbis(Stream stream)
    {
        var start = Read(stream, 0, 256);
        var identification = start.AsSpan().IndexOf("\x01vorbis"u8);
        if (!start.AsSpan().StartsWith("OggS"u8) || identification < 0)
            throw new FormatException("not an Ogg Vorbis file");
        var rate = BinaryPrimitives.ReadUInt32LittleEndian(start.AsSpan(identification + VorbisRateAt));

        var tail = Read(stream, Math.Max(0, stream.Length - TailSize), TailSize);
        var lastPage = tail.AsSpan().LastIndexOf("OggS"u8);
        // A mark too close to the end leaves no room for the 8 bytes of its position.
        if (rate == 0 || lastPage < 0 || lastPage + PageGranuleAt + 8 > tail.Length)
            throw new FormatException("the Ogg Vorbis file breaks off");
        return BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(lastPage + PageGranuleAt)) / (double)rate;
    }

    /// <summary>
    /// Returns fewer than max bytes if the stream ends sooner.
    /// </summary>
    private static byte[] Read(Stream stream, long from, int max)
    {
        var bytes = new byte[Math.Min(max, stream.Length - from)];
        stream.Position = from;
        stream.ReadExactly(bytes);
        return bytes;
    }
}
