using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>Redirects Raylib's log to the game's log file.</summary>
internal static unsafe partial class RaylibLog
{
    /// <summary>
    /// While the window opens: the window library itself, then OpenGL, its version and its pixel format are missing, or OpenGL fails. Later
    /// the same numbers tell of lesser things, such as a clipboard without text.
    /// </summary>
    private static readonly string[] FatalStarts =
    [
        "GLFW: Failed to initialize",
        "GLFW: Error: 65542",
        "GLFW: Error: 65543",
        "GLFW: Error: 65545",
        "GLFW: Error: 65544 Description: WGL",
        "GLFW: Error: 65544 Description: GLX",
        "GLFW: Error: 65544 Description: EGL",
        "GLFW: Error: 65544 Description: NSGL",
    ];

    /// <summary>The last warning, for a clearer message of our own.</summary>
    public static string LastWarning { get; private set; } = "";

    public static void Redirect() => Raylib.SetTraceLogCallback(&Write);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Write(int level, sbyte* format, sbyte* arguments)
    {
        var text = Logging.GetLogMessage((nint)format, (nint)arguments).Trim();
        if (level >= (int)TraceLogLevel.Warning)
            LastWarning = text;
        Log.Info("Raylib: " + text);
        // Raylib would continue and crash; exit cleanly instead.
        if (Raylib.IsWindowReady() || !Array.Exists(FatalStarts, text.StartsWith))
            return;
        var message = "No window can be opened here; it needs a screen with OpenGL 3.3.";
        // The game starts beside the window and may not have come so far.
        if (EngineRun.IsStarted)
            message += $" The log is {Log.FilePath}";
        Console.Error.WriteLine(message);
        if (OperatingSystem.IsWindows())
            MessageBox(0, message, "Vitrail", 0);
        System.Environment.Exit(1);
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
