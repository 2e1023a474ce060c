namespace Vitrail.Game.Tests;

/// <summary>For tests of one table's record over a short text; no game has to run.</summary>
public abstract class ConfigTest : IDisposable
{
    protected ConfigTest() => Log.Written += Note;

    /// <summary>Warnings and errors that the log got.</summary>
    protected List<string> Problems { get; } = [];

    /// <summary>Reads a table as the game does at its start.</summary>
    protected static T Load<T>(string text)
        where T : Config
    {
        var config = (T)Json.ReadTable(text, typeof(T))!;
        config.OnMapValue(text);
        return config;
    }

    public virtual void Dispose()
    {
        Log.Written -= Note;
        GC.SuppressFinalize(this);
    }

    private void Note(LogEntry entry)
    {
        if (entry.Level != LogLevel.Info)
            Problems.Add(entry.Text);
    }
}
