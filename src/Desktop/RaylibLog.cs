using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Vitrail.Engine;

namespace Vitrail.Desktop;

/// <summary>Redirects Raylib's log to the game's log file.</summary>
internal static unsafe class RaylibLog
{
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
        if (!text.StartsWith("GLFW: Failed to initialize"))
            return;
        Console.Error.WriteLine($"No window can be opened here; it needs a screen with OpenGL 3.3. The log is {Log.FilePath}");
        System.Environment.Exit(1);
    }
}
