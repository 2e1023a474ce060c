namespace Vitrail.Engine;

/// <summary>What one run of the game is given from outside.</summary>
public sealed record EngineSettings
{
    /// <summary>The folder that holds pictures, tables, texts and sounds.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>The folder that the game writes to; made when it is missing.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Where dates and time zones come from. The default stands still, so that no test or tool depends on the real date.</summary>
    public TimeProvider TimeProvider { get; init; } = new TourClock();

    /// <summary>The first seed of the shared generator.</summary>
    public int Seed { get; init; } = System.Environment.TickCount;

    /// <summary>The id that a new installation takes; null for a random one.</summary>
    public string? DeviceId { get; init; }

    public string Version { get; init; } = "1.0.0";

    /// <summary>The device language, which a game may use as the default.</summary>
    public SystemLanguage Language { get; init; } = SystemLanguage.English;

    /// <summary>Warnings and errors go to the console as well as to the log file.</summary>
    public bool LogToConsole { get; init; } = true;
}
