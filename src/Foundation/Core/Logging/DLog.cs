namespace Vitrail.Foundation;

/// <summary>
/// The game's logging facade: a switch for each level, and colours for highlighting lines. The game's own code logs through it;
/// <see cref="Engine.Log"/> is for the engine and the backend, and for lines that no switch may silence.
/// </summary>
public static class DLog
{
    public static readonly Color DEFAULT_COLOR = Color.Clear;

    private const string STR_NULL = "Null";

    public static bool enableLogError { get; set; } = true;
    public static bool enableLogInfo { get; set; } = true;
    public static bool enableLogWarning { get; set; } = true;

    /// <param name="context">The scene object or component that the line is about.</param>
    public static void Log(object? message, Color color = default, object? context = null) =>
        LogImpl(LogLevel.Info, message, color, context);

    public static void LogWarning(object? message, Color color = default, object? context = null) =>
        LogImpl(LogLevel.Warning, message, color, context);

    public static void LogError(object? message, Color color = default, object? context = null) =>
        LogImpl(LogLevel.Error, message, color, context);

    /// <summary>Writes an error that was dealt with: its type, message and trace.</summary>
    public static void LogException(Exception exception, Color color = default, object? context = null) =>
        LogImpl(LogLevel.Error, exception.ToString(), color, context);

    public static bool CanLog(LogLevel level) =>
        level switch
        {
            LogLevel.Info => enableLogInfo,
            LogLevel.Warning => enableLogWarning,
            LogLevel.Error => enableLogError,
            _ => true,
        };

    private static void LogImpl(LogLevel level, object? message, Color color, object? context)
    {
        if (!CanLog(level))
            return;
        var text = message?.ToString() ?? STR_NULL;
        if (color != DEFAULT_COLOR)
            text = LogHelper.AddColorTag(text, LogHelper.ColorToHex(color));
        if (context != null)
            text = $"{text} ({context})";
        switch (level)
        {
            case LogLevel.Info:
                Engine.Log.Info(text);
                break;
            case LogLevel.Warning:
                Engine.Log.Warning(text);
                break;
            default:
                Engine.Log.Error(text);
                break;
        }
    }
}

/// <summary>The mark-up of coloured lines.</summary>
public static class LogHelper
{
    public static string AddColorTag(string text, string hexColor) => $"<color={hexColor}>{text}</color>";

    public static string ColorToHex(Color color) => $"#{Channel(color.R):x2}{Channel(color.G):x2}{Channel(color.B):x2}";

    private static int Channel(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
