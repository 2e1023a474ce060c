using System.Runtime.InteropServices;

namespace Vitrail.Desktop;

/// <summary>Tunes the C library's allocator on Linux.</summary>
internal static partial class NativeHeap
{
    private const int TrimThreshold = -1,
        MapThreshold = -3;
    private const int Megabyte = 1 << 20;

    /// <summary>
    /// Software OpenGL allocates and frees megabytes in every frame. By default they go back to the system each time, which
    /// costs a fifth of a battle's frame.
    /// </summary>
    public static void KeepFreedMemory()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            mallopt(TrimThreshold, 64 * Megabyte);
            mallopt(MapThreshold, 16 * Megabyte);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries have no such settings.
        }
    }

    [LibraryImport("libc.so.6")]
    private static partial int mallopt(int parameter, int value);
}
