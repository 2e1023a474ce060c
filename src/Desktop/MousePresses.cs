using System.Runtime.InteropServices;

namespace Vitrail.Desktop;

/// <summary>
/// Asks the system whether the left mouse button was pressed. The window library only knows whether it is down at the end of a
/// frame, so it misses a tap on a touchpad, and any click during a long frame.
/// </summary>
internal sealed partial class MousePresses : IDisposable
{
    private const int MacSession = 0;
    private const uint MacLeftMouseDown = 1;

    private const int WindowsLeftButton = 1,
        WindowsRightButton = 2,
        WindowsSwapButton = 23;

    private bool isKnown = true;
    private nint? display;
    private uint count;

    /// <summary>Forgets what was pressed before.</summary>
    public MousePresses() => Read();

    public void Dispose()
    {
        if (display is { } connection and not 0)
            X11.Close(connection);
    }

    /// <summary>
    /// Whether it went down since the last call, in whichever window. Always false on a system that cannot tell: the window's own report is
    /// all there is then.
    /// </summary>
    public bool Read()
    {
        try
        {
            return isKnown && Ask();
        }
        // A library or one of its functions is missing, or it is built for another processor.
        catch (Exception exception) when (exception is TypeLoadException or BadImageFormatException)
        {
            return isKnown = false;
        }
    }

    private bool Ask()
    {
        // Windows tells of the physical buttons, which the user may have swapped.
        if (OperatingSystem.IsWindows())
            return (GetAsyncKeyState(GetSystemMetrics(WindowsSwapButton) != 0 ? WindowsRightButton : WindowsLeftButton) & 1) != 0;
        if (OperatingSystem.IsMacOS())
        {
            var before = count;
            count = CGEventSourceCounterForEventType(MacSession, MacLeftMouseDown);
            return count != before;
        }
        return (display ??= Listen()) != 0 && ReadEvents(display.Value);
    }

    /// <summary>Opens a connection that is told of every press; 0 if the system has no such events.</summary>
    private static unsafe nint Listen()
    {
        var display = X11.Open();
        if (display == 0)
            return 0;
        // From version 2.1 on, a window that holds the mouse does not keep these events from others.
        var (major, minor) = (2, 2);
        if (XIQueryVersion(display, ref major, ref minor) != 0)
        {
            X11.Close(display);
            return 0;
        }
        var events = 1u << XEvent.RawButtonPress;
        var mask = new XEventMask(XEventMask.AllMasterDevices, sizeof(uint), (nint)(&events));
        XISelectEvents(display, X11.Root(display), ref mask, 1);
        XFlush(display);
        return display;
    }

    private static bool ReadEvents(nint display)
    {
        // Like Windows, these events tell of the physical buttons.
        const int first = 1;
        var wasPressed = false;
        while (XPending(display) > 0)
        {
            XNextEvent(display, out var next);
            if (next.Type != XEvent.Generic || XGetEventData(display, ref next) == 0)
                continue;
            wasPressed |=
                next.Kind == XEvent.RawButtonPress && FindMeaning(display, Marshal.ReadInt32(next.Data, XEvent.ButtonOffset)) == first;
            XFreeEventData(display, ref next);
        }
        return wasPressed;
    }

    /// <summary>The number of the button that a physical one stands for in the user's settings.</summary>
    private static int FindMeaning(nint display, int button)
    {
        Span<byte> meanings = stackalloc byte[byte.MaxValue];
        var count = XGetPointerMapping(display, meanings, meanings.Length);
        return button <= count ? meanings[button - 1] : button;
    }

    [LibraryImport("user32.dll")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("user32.dll")]
    private static partial int GetSystemMetrics(int index);

    [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics")]
    private static partial uint CGEventSourceCounterForEventType(int source, uint type);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetPointerMapping(nint display, Span<byte> meanings, int capacity);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, out XEvent next);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint display, ref XEvent next);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint display, ref XEvent next);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint display, nint window, ref XEventMask masks, int count);

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct XEventMask(int Device, int Length, nint Events)
    {
        public const int AllMasterDevices = 1;
    }

    /// <summary>The fields in use of a 64-bit system's event.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct XEvent
    {
        public const int Generic = 35,
            RawButtonPress = 15,
            ButtonOffset = 56;

        [FieldOffset(0)]
        public int Type;

        [FieldOffset(36)]
        public int Kind;

        [FieldOffset(48)]
        public nint Data;
    }
}
