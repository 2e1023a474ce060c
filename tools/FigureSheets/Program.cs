/*
 * Renders figures from the game content into one PNG contact sheet. The options set the grid
 * first: normally a row for each figure and clip with moments of the clip as columns, or with
 * --lineup a row for each clip and a column for each figure. Show then builds one figure, dresses
 * it, plays its clips, and draws each moment through Raster into its cell of the shared sheet. The
 * engine must be running before templates are loaded, and Png writes the sheet only after all
 * cells are drawn.
 */
using System.Globalization;
using Vitrail.Engine;

// Arguments: figure[,figure] [--clips A,B@4,C+D] [--times N] [--cell 220] [--width W] [--height 2.7] [--at x,y]
//            [--silhouette] [--left] [--wear path,path] [--lineup] [--out file]
string Option(string name, string otherwise) => Array.IndexOf(args, "--" + name) is >= 0 and var i ? args[i + 1] : otherwise;
// The invariant culture keeps "2.7" readable on machines that write a decimal comma.
float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
var figures = args[0].Split(',');
var clips = Option("clips", "Idle").Split(',');
var isLineup = args.Contains("--lineup");
// A lineup shows one moment per figure, since its columns are taken up by the figures.
var times = isLineup ? 1 : int.Parse(Option("times", "6"));
var cell = int.Parse(Option("cell", "220"));
var high = Number(Option("height", "2.7"));
var wide = int.Parse(Option("width", cell.ToString()));
var centre = Option("at", "").Split(',');
// With --both, all rows are made twice: first in normal colours, then as silhouettes.
var looks = args.Contains("--both") ? new[] { false, true } : [args.Contains("--silhouette")];

using var run = EngineRun.Start(new() { ContentFolder = Option("content", "content"), DataFolder = Path.GetTempPath() + "vitrail-sheets", Seed = 1 });
Screen.SetSize(wide, cell);
var columns = isLineup ? figures.Length : times;
var rowCount = (isLineup ? clips.Length : figures.Length * clips.Length) * looks.Length;
// Three bytes a pixel, all 0 at first, so a cell that is not drawn stays black.
var sheet = new byte[columns * wide * rowCount * cell * 3];
var row = 0;
var triangles = 0;
foreach (var silhouette in looks)
{
    if (isLineup)
    {
        foreach (var clip in clips)
        {
            for (var i = 0; i < figures.Length; i++) Show(figures[i], clip, silhouette, row, i);
            row++;
        }
    }
    else
    {
        foreach (var figure in figures)
            foreach (var clip in clips) Show(figure, clip, silhouette, row++, 0);
    }
}
Png.Write(Option("out", "sheet.png"), sheet, columns * wide, rowCount * cell);
Console.WriteLine($"{triangles} triangles at most");

void Show(string path, string clipName, bool silhouette, int row, int column)
{
    // A figure may bring its own outfits after colons, as in figure:outfit:outfit; they are put on
    // after those from --wear.
    var worn = path.Split(':');
    var model = Templates.Instantiate(Templates.Find(worn[0]) ?? throw new ArgumentException($"no figure {path}"));
    foreach (var outfit in Option("wear", "").Split(',', StringSplitOptions.RemoveEmptyEntries).Concat(worn.Skip(1)))
    {
        // Each outfit sets the shield anew, so the last one decides whether it is seen.
        if (model.FindNearest("shield") is { } shield) shield.Active = Templates.Find(outfit)?.FindNearest("shield") != null;
        // Surfaces are matched by the name of their owner; those without a counterpart on the
        // model are passed over.
        foreach (var surface in (Templates.Find(outfit) ?? throw new ArgumentException($"no outfit {outfit}")).GetAllInChildren<Surface>())
            model.FindNearest(surface.Owner.Name)?.Get<Surface>()?.Wear(surface, model.FindNearest("root")!);
    }
    var figure = model.GetInChildren<Figure>()!;
    if (silhouette) figure.Look = new(Color.White, Color.Parse("1b1430"));
    if (args.Contains("--left")) model.Transform.Right = Vector3.Left;
    var cameraObject = SceneObject.Create("camera");
    cameraObject.Add(new Camera { Size = high / 2, LayerMask = 1 });
    var player = model.Get<ClipPlayer>()!;
    var parts = clipName.Split('@');
    var chain = parts[0].Split('+');
    if (player.Play(chain[0]))
    {
        foreach (var next in chain.Skip(1)) player.Queue(next);
        var first = player.Find(chain[0])!;
        var length = chain.Sum(name => player.Find(name)!.Length);
        // Clips that travel move the model 5 units a second, which Step adds in sixtieths.
        var speed = chain[0].StartsWith("Move") || chain[0].StartsWith("Dash") ? 5f : 0;
        // A looping clip first runs for 90 steps, so that whatever follows the motion can settle,
        // and is then set back to its start.
        if (first.Clip.Loops)
            for (var i = 0; i < 90; i++) Step();
        first.Time = 0;
        run.Step(0);
        var clock = 0f;
        for (var t = 0; t < times; t++)
        {
            // A single looping clip leaves out its end, which would repeat the first picture: with
            // 1.2 seconds and 6 columns it shows 0, 0.2 and so on up to 1.0. Other clips and
            // chains include the end, in steps of 0.24 up to 1.2.
            var at = times == 1 ? 0 : length * t / (first.Clip.Loops && chain.Length == 1 ? times : times - 1);
            if (parts.Length > 1) at = (Number(parts[1]) + t) / 30;
            // The clock only runs forward, so the moments must rise. The small margin keeps
            // rounding errors from adding a step.
            while (clock < at - 0.001f) { Step(); clock += 1 / 60f; }
            var raster = new Raster(wide, cell, 3);
            raster.Clear(Color.Parse(silhouette ? "cfc4e8" : "6f5c93"), Color.Parse(silhouette ? "cfc4e8" : "b9849a"));
            // --at is an offset from the model. Without it the camera follows the model sideways
            // only; at a height of 2.7 its centre lies at 1.1, which is 0.25 below half the
            // height.
            cameraObject.Transform.Position = centre.Length == 2
                ? model.Transform.Position + new Vector3(Number(centre[0]), Number(centre[1]))
                : new(model.Transform.Position.X, high / 2 - 0.25f);
            var frame = Drawing.Build();
            triangles = Math.Max(triangles, frame.Vertices.Length / 3);
            raster.Draw(frame);
            raster.CopyTo(sheet, columns * wide, (column + t) * wide, row * cell);
        }

        void Step()
        {
            model.Transform.Position += new Vector3(speed / 60, 0);
            run.Step();
        }
    }
    else
    {
        // The sheet is still written; only the cells of this clip stay empty.
        Console.Error.WriteLine($"{path} has no clip {chain[0]}");
    }
    // Model and camera must go before the next call, or they would take part in its pictures.
    model.DestroyNow();
    cameraObject.DestroyNow();
}
