/*
 * Gives a test a temporary folder for its own content files and starts an engine over them. Write
 * puts files under "content"; the first read of Run starts the engine and then defines layers,
 * controls and types. Later reads return the same run, so files that the start has to see must be
 * written before it. Dispose ends the run if there was one.
 */
namespace Vitrail.Game.Tests;

/// <summary>For tests that bring their own content files.</summary>
public abstract class ContentRun : ConfigTest
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vitrail");
    private EngineRun? run;

    protected virtual TimeProvider TimeProvider { get; } = new TourClock();

    /// <summary>Starts with what has been written up to now.</summary>
    protected EngineRun Run
    {
        get
        {
            if (run != null)
                return run;
            run = EngineRun.Start(
                new()
                {
                    ContentFolder = Path.Combine(folder.FullName, "content"),
                    DataFolder = Path.Combine(folder.FullName, "data"),
                    TimeProvider = TimeProvider,
                    Seed = 1,
                    LogToConsole = false,
                }
            );
            GameLayers.Define();
            GameControls.Define();
            GameTypes.Define();
            return run;
        }
    }

    protected void Write(string path, string text)
    {
        var file = new FileInfo(Path.Combine(folder.FullName, "content", path));
        file.Directory!.Create();
        File.WriteAllText(file.FullName, text);
    }

    public override void Dispose()
    {
        // The run ends before the folder that holds its content and data is deleted.
        run?.Dispose();
        folder.Delete(recursive: true);
        base.Dispose();
    }
}
