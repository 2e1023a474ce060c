using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>Plays the game's audio. Does nothing if there is no sound device.</summary>
internal sealed unsafe partial class SoundDevice : IDisposable
{
    private const int Rate = 44100;

    /// <summary>Compensates for Raylib's attenuation of a centre-panned stream.</summary>
    private const float MiddleVolume = 1 / 0.6875f;

    private static SoundMixer? mixer;

    private readonly DecodedSounds decoded = new();
    private readonly AudioStream stream;
    private bool isPaused;

    public SoundDevice()
    {
        SilenceAlsa();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Info("No sound device, so the game is silent");
            return;
        }
        mixer = new(Rate, decoded.Find);
        stream = Raylib.LoadAudioStream(Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.SetAudioStreamVolume(stream, MiddleVolume);
        Raylib.PlayAudioStream(stream);
    }

    public void Sync()
    {
        if (mixer == null)
            return;
        mixer.Sync(Sounds.Playing);
        if (isPaused == Application.IsPaused)
            return;
        isPaused = !isPaused;
        if (isPaused)
            Raylib.PauseAudioStream(stream);
        else
            Raylib.ResumeAudioStream(stream);
    }

    /// <summary>Closing the device hangs if the system's audio has failed, so the wait is limited.</summary>
    public void Dispose()
    {
        const int maxMilliseconds = 500;
        if (mixer == null)
            return;
        mixer = null;
        Task.Run(Close).Wait(maxMilliseconds);
    }

    private void Close()
    {
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Called on the device's own thread.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* samples, uint pairs)
    {
        var mix = new Span<float>(samples, (int)pairs * 2);
        if (mixer is { } present)
            present.Fill(mix);
        else
            mix.Clear();
    }

    /// <summary>The system's sound library writes many error lines to the console when there is no device.</summary>
    private static void SilenceAlsa()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            snd_lib_error_set_handler(&Ignore);
        }
        catch (DllNotFoundException)
        {
            // Without the library there is no output to suppress.
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }

    [LibraryImport("libasound.so.2")]
    private static partial int snd_lib_error_set_handler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);
}
