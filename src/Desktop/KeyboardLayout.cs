using System.Diagnostics;
using System.Runtime.InteropServices;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>
/// Tells the engine what is printed on the player's keys. The window library names a key by its place on a US keyboard: the one that it
/// calls A says Q on a French keyboard.
/// </summary>
internal sealed partial class KeyboardLayout : IDisposable
{
    private const int FirstScanCode = 0x0c;

    /// <summary>What a US keyboard shows, by scan code; a space for a key without a character.</summary>
    private const string ByScanCode = "-=  QWERTYUIOP[]  ASDFGHJKL;'` \\ZXCVBNM,./";

    /// <summary>The same by the key codes of macOS, from 0 on. Digits are left out here, too: some layouts need Shift for them.</summary>
    private const string ByMacCode = "ASDFHGZXCV BQWERYT      =  -  ]OU[IP LJ'K;\\,/NM.  `";

    private const string MacKeyboards = "/System/Library/Frameworks/Carbon.framework/Carbon";
    private const string MacFoundation = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";

    private static readonly TimeSpan TimeBetweenLooks = TimeSpan.FromSeconds(1);

    private readonly Stopwatch sinceLastLook = new();
    private bool isKnown = true;
    private nint? display;

    /// <summary>Call each frame, on the window's thread: players may change the layout at any time.</summary>
    public void Sync()
    {
        if (!isKnown || (sinceLastLook.IsRunning && sinceLastLook.Elapsed < TimeBetweenLooks))
            return;
        sinceLastLook.Restart();
        try
        {
            KeyLabels.UseLayout(Read());
        }
        // A library or one of its functions is missing, or it is built for another processor.
        catch (Exception exception) when (exception is TypeLoadException or BadImageFormatException)
        {
            isKnown = false;
        }
    }

    public void Dispose()
    {
        if (display is { } connection and not 0)
            X11.Close(connection);
    }

    private Dictionary<string, string> Read()
    {
        if (OperatingSystem.IsWindows())
            return Read(ByScanCode, FindOnWindows());
        if (OperatingSystem.IsMacOS())
            return Read(ByMacCode, FindOnMac());
        return (display ??= X11.Open()) is not 0 and var connection ? Read(ByScanCode, FindOnLinux(connection)) : [];
    }

    /// <summary>
    /// Takes Latin letters and signs only: keyboards for other scripts show the US letters as well, and the font may lack theirs.
    /// </summary>
    private static Dictionary<string, string> Read(string keys, Func<int, uint> findCharacter)
    {
        var labels = new Dictionary<string, string>();
        for (var i = 0; i < keys.Length; i++)
        {
            var character = findCharacter(i);
            if (keys[i] != ' ' && character is > ' ' and <= '~' or > '\u00a0' and <= 'ÿ')
                labels[keys[i].ToString()] = ((char)character).ToString().ToUpperInvariant();
        }
        return labels;
    }

    private static Func<int, uint> FindOnWindows()
    {
        const uint toVirtualKey = 1,
            toCharacter = 2,
            deadKey = 0x80000000;
        var layout = GetKeyboardLayout(0);
        return i => MapVirtualKeyEx(MapVirtualKeyEx((uint)(FirstScanCode + i), toVirtualKey, layout), toCharacter, layout) & ~deadKey;
    }

    private static Func<int, uint> FindOnLinux(nint display)
    {
        const int firstKeyCode = 8,
            coreKeyboard = 0x100;
        // Takes in what the server has reported of a changed layout; the next questions then heed it.
        XSync(display, 1);
        XkbGetState(display, coreKeyboard, out var state);
        // Up to U+00FF the number of a symbol is that of its character.
        return i => (uint)XkbKeycodeToKeysym(display, (byte)(firstKeyCode + FirstScanCode + i), state.Group, 0);
    }

    private static Func<int, uint> FindOnMac()
    {
        const ushort shown = 3;
        const uint withoutDeadKeys = 1;
        var source = TISCopyCurrentKeyboardLayoutInputSource();
        var property = Marshal.ReadIntPtr(NativeLibrary.GetExport(NativeLibrary.Load(MacKeyboards), "kTISPropertyUnicodeKeyLayoutData"));
        var layout = TISGetInputSourceProperty(source, property);
        var characters = new ushort[ByMacCode.Length];
        for (var i = 0; i < characters.Length && layout != 0; i++)
        {
            uint deadKey = 0;
            UCKeyTranslate(
                CFDataGetBytePtr(layout),
                (ushort)i,
                shown,
                0,
                LMGetKbdType(),
                withoutDeadKeys,
                ref deadKey,
                1,
                out _,
                out characters[i]
            );
        }
        CFRelease(source);
        return i => characters[i];
    }

    [LibraryImport("user32.dll")]
    private static partial nint GetKeyboardLayout(uint thread);

    [LibraryImport("user32.dll", EntryPoint = "MapVirtualKeyExW")]
    private static partial uint MapVirtualKeyEx(uint code, uint kind, nint layout);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int discardsEvents);

    [LibraryImport("libX11.so.6")]
    private static partial int XkbGetState(nint display, uint device, out XkbState state);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XkbKeycodeToKeysym(nint display, byte code, int group, int level);

    [LibraryImport(MacKeyboards)]
    private static partial nint TISCopyCurrentKeyboardLayoutInputSource();

    [LibraryImport(MacKeyboards)]
    private static partial nint TISGetInputSourceProperty(nint source, nint property);

    [LibraryImport(MacKeyboards)]
    private static partial byte LMGetKbdType();

    [LibraryImport(MacKeyboards)]
    private static partial int UCKeyTranslate(
        nint layout,
        ushort code,
        ushort action,
        uint modifiers,
        uint keyboard,
        uint options,
        ref uint deadKey,
        nuint capacity,
        out nuint length,
        out ushort character
    );

    [LibraryImport(MacFoundation)]
    private static partial nint CFDataGetBytePtr(nint data);

    [LibraryImport(MacFoundation)]
    private static partial void CFRelease(nint reference);

    /// <summary>Begins with the group, which is the chosen one of several layouts.</summary>
    [StructLayout(LayoutKind.Sequential, Size = 18)]
    private readonly record struct XkbState(byte Group);
}
