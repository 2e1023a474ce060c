using System.Runtime.InteropServices;
using System.Runtime.Versioning;

namespace Vitrail.Desktop;

/// <summary>
/// Five presses of Shift, as of five dashes, make Windows ask whether Sticky Keys shall be turned on. Turns this shortcut off while the game is
/// played, unless the player uses Sticky Keys. His stored settings stay as they are.
/// </summary>
[SupportedOSPlatform("windows")]
internal sealed partial class StickyKeys
{
    private const uint GetStickyKeys = 0x3a,
        SetStickyKeys = 0x3b;

    private const uint IsOn = 1,
        HasShortcut = 4,
        AsksFirst = 8;

    private bool isPlaying;
    private uint removed;

    public StickyKeys()
    {
        // However the program ends.
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Restore();
        AppDomain.CurrentDomain.UnhandledException += (_, _) => Restore();
    }

    /// <summary>Call each frame.</summary>
    /// <param name="hasFocus">Whether what is typed goes to the game.</param>
    public void Sync(bool hasFocus)
    {
        if (hasFocus == isPlaying)
            return;
        isPlaying = hasFocus;
        if (isPlaying)
            Remove();
        else
            Restore();
    }

    private void Remove()
    {
        var flags = Read();
        if ((flags & IsOn) != 0)
            return;
        removed = flags & (HasShortcut | AsksFirst);
        Write(flags & ~removed);
    }

    private void Restore()
    {
        if (removed == 0)
            return;
        Write(Read() | removed);
        removed = 0;
    }

    private static unsafe uint Read()
    {
        var settings = new Settings((uint)sizeof(Settings), 0);
        SystemParametersInfo(GetStickyKeys, settings.Size, ref settings, 0);
        return settings.Flags;
    }

    private static unsafe void Write(uint flags)
    {
        // Without one of its flags, the function changes the settings only until the user logs out.
        const uint isStored = 0;
        var settings = new Settings((uint)sizeof(Settings), flags);
        SystemParametersInfo(SetStickyKeys, settings.Size, ref settings, isStored);
    }

    [LibraryImport("user32.dll", EntryPoint = "SystemParametersInfoW")]
    private static partial int SystemParametersInfo(uint action, uint size, ref Settings settings, uint storing);

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Settings(uint Size, uint Flags);
}
