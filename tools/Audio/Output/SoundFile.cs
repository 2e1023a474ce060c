using System.ComponentModel;
using System.Diagnostics;

namespace Vitrail.Audio;

/// <summary>Writes sounds as Ogg Vorbis where the encoder of vorbis-tools is installed, else as waves.</summary>
public static class SoundFile
{
    private const string Encoder = "oggenc";

    /// <param name="path">Without an extension.</param>
    /// <param name="quality">From 0, small, to 10, large.</param>
    /// <returns>The file written.</returns>
    public static string Write(string path, Stereo sound, bool stereo, double quality)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var (wave, ogg) = (path + ".wav", path + ".ogg");
        WaveFile.Write(wave, sound, stereo);
        if (!Encode(wave, ogg, quality))
        {
            File.Delete(ogg);
            return wave;
        }
        File.Delete(wave);
        return ogg;
    }

    private static bool Encode(string wave, string ogg, double quality)
    {
        try
        {
            // A fixed serial number makes equal sounds equal files.
            string[] arguments =
            [
                "--quiet",
                "--serial",
                "1",
                "--quality",
                FormattableString.Invariant($"{quality}"),
                "--output",
                ogg,
                wave,
            ];
            using var process = Process.Start(Encoder, arguments);
            process.WaitForExit();
            if (process.ExitCode != 0)
                throw new IOException($"{Encoder} could not encode {wave}");
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
