using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vitrail.Desktop;

/// <summary>The part of a screen that no taskbar or panel covers, in the units in which windows are placed.</summary>
internal readonly partial record struct UsableArea(int Left, int Top, int Width, int Height)
{
    /// <summary>The screen that shows the game's window. macOS keeps windows clear of its bars by itself, so there it is the whole screen.</summary>
    public static UsableArea Read()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var corner = Raylib.GetMonitorPosition(monitor);
        var whole = new UsableArea((int)corner.X, (int)corner.Y, Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        if (OperatingSystem.IsWindows())
            return ReadOnWindows() ?? whole;
        return OperatingSystem.IsLinux() && ReadOnLinux() is { } desktop ? whole.Intersect(desktop) : whole;
    }

    /// <summary>A desktop over several screens has one usable area, which may begin or end on another screen.</summary>
    private UsableArea Intersect(UsableArea other)
    {
        var (left, top) = (Math.Max(Left, other.Left), Math.Max(Top, other.Top));
        var width = Math.Min(Left + Width, other.Left + other.Width) - left;
        var height = Math.Min(Top + Height, other.Top + other.Height) - top;
        return width > 0 && height > 0 ? new(left, top, width, height) : this;
    }

    private static unsafe UsableArea? ReadOnWindows()
    {
        const uint nearest = 2;
        var monitor = new MonitorInfo { Size = sizeof(MonitorInfo) };
        if (GetMonitorInfo(MonitorFromWindow((nint)Raylib.GetWindowHandle(), nearest), ref monitor) == 0)
            return null;
        return new(monitor.Left, monitor.Top, monitor.Right - monitor.Left, monitor.Bottom - monitor.Top);
    }

    /// <summary>What the window manager writes on the root window; null if it writes nothing.</summary>
    private static unsafe UsableArea? ReadOnLinux()
    {
        const int anyType = 0,
            success = 0,
            sides = 4;
        var display = X11.Open();
        if (display == 0)
            return null;
        var property = XInternAtom(display, "_NET_WORKAREA", 0);
        nint* values = null;
        var result = XGetWindowProperty(
            display,
            X11.Root(display),
            property,
            0,
            sides,
            0,
            anyType,
            out _,
            out _,
            out var count,
            out _,
            out values
        );
        UsableArea? area = result == success && count == sides ? new((int)values[0], (int)values[1], (int)values[2], (int)values[3]) : null;
        if (values != null)
            XFree(values);
        X11.Close(display);
        return area;
    }

    [LibraryImport("user32.dll")]
    private static partial nint MonitorFromWindow(nint window, uint otherwise);

    [LibraryImport("user32.dll", EntryPoint = "GetMonitorInfoW")]
    private static partial int GetMonitorInfo(nint monitor, ref MonitorInfo info);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XGetWindowProperty(
        nint display,
        nint window,
        nint property,
        nint offset,
        nint length,
        int deletes,
        nint type,
        out nint foundType,
        out int format,
        out nuint count,
        out nuint bytesLeft,
        out nint* values
    );

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XFree(void* data);

    /// <summary>The sides are those of the usable area.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 40)]
    private struct MonitorInfo
    {
        [FieldOffset(0)]
        public int Size;

        [FieldOffset(20)]
        public int Left;

        [FieldOffset(24)]
        public int Top;

        [FieldOffset(28)]
        public int Right;

        [FieldOffset(32)]
        public int Bottom;
    }
}
