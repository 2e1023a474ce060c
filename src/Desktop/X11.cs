using System.Runtime.InteropServices;

namespace Vitrail.Desktop;

/// <summary>The functions of libX11 that more than one class needs.</summary>
internal static partial class X11
{
    private const string Library = "libX11.so.6";

    /// <param name="name">Null for the display that the environment names.</param>
    /// <returns>0 if nothing answers there.</returns>
    [LibraryImport(Library, EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint Open(string? name = null);

    [LibraryImport(Library, EntryPoint = "XCloseDisplay")]
    public static partial int Close(nint display);

    [LibraryImport(Library, EntryPoint = "XDefaultRootWindow")]
    public static partial nint Root(nint display);
}
