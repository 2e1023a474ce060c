namespace Vitrail.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
    Exception,
}

/// <summary>One line of the log, as listeners get it.</summary>
public readonly record struct LogEntry(LogLevel Level, string Text, string? Trace);

/// <summary>The log: always a file in the data folder; warnings and errors go to the console too.</summary>
public static class Log
{
    private static readonly Lock Gate = new();
    private static StreamWriter? file;
    private static bool toConsole;
    private static LogEntry last;
    private static int repeats;

    public static string FilePath => Path.Combine(EngineRun.Settings.DataFolder, "log.txt");

    /// <summary>Raised for every line, on the thread that logs it.</summary>
    public static event Action<LogEntry>? Written;

    public static void Info(string text) => Write(new(LogLevel.Info, text, null));

    public static void Warning(string text) => Write(new(LogLevel.Warning, text, null));

    public static void Error(string text) => Write(new(LogLevel.Error, text, null));

    public static void Error(Exception error) =>
        Write(new(LogLevel.Exception, $"{error.GetType().Name}: {error.Message}", error.ToString()));

    /// <summary>Logs the file and its error.</summary>
    public static void Error(string what, Exception error) => Write(new(LogLevel.Exception, $"{what}: {error.Message}", error.ToString()));

    /// <summary>Runs a step that may fail without stopping its caller. The error is logged.</summary>
    public static void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error)
        {
            Error(error);
        }
    }

    internal static void Open()
    {
        toConsole = EngineRun.Settings.LogToConsole;
        var path = FilePath;
        try
        {
            if (File.Exists(path))
                File.Move(path, Path.ChangeExtension(path, ".old.txt"), true);
            file = new(path) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"No log file: {error.Message}");
        }
    }

    internal static void Close()
    {
        lock (Gate)
        {
            WriteRepeats();
            ToFile(open => open.Dispose());
            file = null;
            last = default;
            Written = null;
        }
    }

    private static void Write(LogEntry entry)
    {
        lock (Gate)
        {
            // A callback that fails in every frame must not fill the disk.
            if (entry == last)
            {
                repeats++;
            }
            else
            {
                WriteRepeats();
                last = entry;
                ToFile(open => open.WriteLine($"{DateTime.UtcNow:HH:mm:ss.fff} {entry.Level, -9} {entry.Text}"));
                if (entry.Trace != null)
                    ToFile(open => open.WriteLine(entry.Trace));
                if (toConsole && entry.Level != LogLevel.Info)
                    Console.Error.WriteLine($"{entry.Level}: {entry.Text}");
            }
        }
        try
        {
            Written?.Invoke(entry);
        }
        catch (Exception error)
        {
            // Most lines are written where something has just gone wrong; a listener must not make it worse.
            Console.Error.WriteLine($"A listener of the log failed: {error}");
        }
    }

    private static void WriteRepeats()
    {
        if (repeats > 0)
            ToFile(open => open.WriteLine($"{"", 12} the same {repeats} times more"));
        repeats = 0;
    }

    /// <summary>On a full disk the file misses some lines; that is no reason to end the game.</summary>
    private static void ToFile(Action<StreamWriter> write)
    {
        try
        {
            if (file != null)
                write(file);
        }
        catch (IOException)
        {
            // There is nowhere else to report it.
        }
    }
}
