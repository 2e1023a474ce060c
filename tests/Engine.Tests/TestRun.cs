using Vitrail.Engine;

namespace Vitrail.Engine.Tests;

/// <summary>A run of its own for each test class instance, over an empty content folder.</summary>
public abstract class TestRun : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vitrail");

    protected TestRun()
        : this(null) { }

    /// <summary>Over the given content instead of an empty folder.</summary>
    protected TestRun(string? contentFolder)
    {
        ContentFolder = contentFolder ?? Path.Combine(folder.FullName, "content");
        DataFolder = Path.Combine(folder.FullName, "data");
        Directory.CreateDirectory(ContentFolder);
        Run = EngineRun.Start(
            new()
            {
                ContentFolder = ContentFolder,
                DataFolder = DataFolder,
                Seed = 1,
                LogToConsole = false,
            }
        );
        Log.Written += entry =>
        {
            if (entry.Level != LogLevel.Info)
                Problems.Add(entry.Text);
        };
    }

    protected string ContentFolder { get; }
    protected string DataFolder { get; }
    protected EngineRun Run { get; }

    /// <summary>Warnings and errors that the log got.</summary>
    protected List<string> Problems { get; } = [];

    protected void Frames(int count, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < count; i++)
            Run.Step(seconds);
    }

    public virtual void Dispose()
    {
        Run.Dispose();
        folder.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }
}
