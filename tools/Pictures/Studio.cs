/*
 * Reads picture options and runs the engine for the painters. Studio.Open comes first: it starts
 * the engine, defines the types and sets the screen size that Save draws at. Save paints the
 * current scene, then measures how long putting a frame together takes.
 */
using System.Diagnostics;
using System.Globalization;
using Vitrail.Engine;
using Vitrail.Foundation;

namespace Vitrail.Pictures;

internal sealed class Options(IReadOnlyDictionary<string, string> given)
{
    public string Text(string name, string otherwise) => given.GetValueOrDefault(name, otherwise);

    /// <summary>
    /// The invariant culture reads 0.5 alike under any system language. Text that is no number, an
    /// empty value included, throws FormatException.
    /// </summary>
    public float Number(string name, float otherwise) =>
        given.TryGetValue(name, out var text) ? float.Parse(text, CultureInfo.InvariantCulture) : otherwise;

    /// <summary>
    /// The cast cuts the fraction off: 2.9 becomes 2 and -2.9 becomes -2.
    /// </summary>
    public int Whole(string name, int otherwise) => (int)Number(name, otherwise);
}

/// <summary>A run of the engine over the content folder, without a window and without the game itself.</summary>
internal static class Studio
{
    public static EngineRun Open(int width, int height)
    {
        // The seed is fixed so that runs start from the same one. The run goes to the caller.
        var run = EngineRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = Path.Combine(Path.GetTempPath(), "vitrail-pictures"),
                Seed = 1,
            }
        );
        GameTypes.Define();
        PlaceShapes.Define();
        Screen.SetSize(width, height);
        return run;
    }

    public static SceneObject Instantiate(string path) =>
        Templates.Instantiate(Templates.Find(path) ?? throw new FileNotFoundException($"There is no template \"{path}\""));

    public static void Save(string picture)
    {
        var frame = Drawing.Build();
        var device = new SoftwareDevice();
        device.Draw(frame, Screen.Width, Screen.Height);
        device.SavePng(picture);

        // The first 200 builds are a warm-up that keeps one-time costs, such as JIT compilation,
        // largely out of the averages taken over the next 200.
        const int rounds = 200;
        for (var i = 0; i < rounds; i++)
            Drawing.Build();
        var start = Stopwatch.GetTimestamp();
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < rounds; i++)
            Drawing.Build();
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds / rounds;
        // This is a whole-number division, so less than 200 bytes in all shows as 0.
        garbage = (GC.GetAllocatedBytesForCurrentThread() - garbage) / rounds;
        Console.WriteLine(
            $"{picture}: {frame.Vertices.Length / 3} triangles, {frame.Batches.Count} batches, put together in {time:0.00} ms with {garbage} bytes of garbage"
        );
    }
}
