using Vitrail.Engine;

// Arguments: figure[,figure] [--clips A,B@4,C] [--times N] [--cell 220] [--height 2.6] [--out file] [--silhouette] [--left] [--wear path]
string Option(string name, string otherwise) => Array.IndexOf(args, "--" + name) is >= 0 and var i ? args[i + 1] : otherwise;
var figures = args[0].Split(',');
var clips = Option("clips", "Idle").Split(',');
var times = int.Parse(Option("times", "6"));
var cell = int.Parse(Option("cell", "220"));
var high = float.Parse(Option("height", "2.7"), System.Globalization.CultureInfo.InvariantCulture);
var wide = int.Parse(Option("width", cell.ToString()));
var centre = Option("at", "").Split(',');
var silhouette = args.Contains("--silhouette");

using var run = EngineRun.Start(new() { ContentFolder = Option("content", "content"), DataFolder = Path.GetTempPath() + "vitrail-sheets", Seed = 1 });
Screen.SetSize(wide, cell);
var rows = figures.SelectMany(f => clips.Select(c => (Figure: f, Clip: c))).ToArray();
var sheet = new byte[times * wide * rows.Length * cell * 3];
for (var row = 0; row < rows.Length; row++)
{
    var (path, clipName) = rows[row];
    var template = Templates.Find(path) ?? throw new ArgumentException($"no figure {path}");
    var model = Templates.Instantiate(template);
    foreach (var worn in Option("wear", "").Split(',', StringSplitOptions.RemoveEmptyEntries))
        foreach (var surface in Templates.Find(worn)!.GetAllInChildren<Surface>())
            model.FindNearest(surface.Owner.Name)?.Get<Surface>()?.Wear(surface, model.FindNearest("root")!);
    var figure = model.GetInChildren<Figure>()!;
    if (silhouette) figure.Look = new(Color.White, Color.Parse("1b1430"));
    if (args.Contains("--left")) model.Transform.Right = Vector3.Left;
    var cameraObject = SceneObject.Create("camera");
    var camera = cameraObject.Add(new Camera { Size = high / 2, LayerMask = 1 });
    var player = model.Get<ClipPlayer>()!;
    var parts = clipName.Split('@');
    var chain = parts[0].Split('+');
    if (!player.Play(chain[0])) { Console.Error.WriteLine($"no clip {chain[0]}"); continue; }
    foreach (var next in chain.Skip(1)) player.Queue(next);
    var length = chain.Sum(name => player.Find(name)!.Length);
    var speed = chain[0].StartsWith("Move") || chain[0].StartsWith("Dash") ? 5f : 0;
    if (player.Find(chain[0])!.Clip.Loops) for (var i = 0; i < 60; i++) Step();
    else player.Find(chain[0])!.Time = 0;
    if (player.Find(chain[0])!.Clip.Loops) player.Find(chain[0])!.Time = 0;
    run.Step(0);
    var clock = 0f;
    for (var t = 0; t < times; t++)
    {
        var at = length * t / (player.Find(chain[0])!.Clip.Loops && chain.Length == 1 ? times : times - 1);
        if (parts.Length > 1) at = float.Parse(parts[1], System.Globalization.CultureInfo.InvariantCulture) / 30 + t / 30f;
        while (clock < at - 0.001f) { Step(); clock += 1 / 60f; }
        var raster = new Raster(wide, cell, 3);
        raster.Clear(Color.Parse(silhouette ? "cfc4e8" : "6f5c93"), Color.Parse(silhouette ? "cfc4e8" : "b9849a"));
        cameraObject.Transform.Position = new(model.Transform.Position.X, high / 2 - 0.25f);
        if (centre.Length == 2) cameraObject.Transform.Position = model.Transform.Position + new Vector3(float.Parse(centre[0]), float.Parse(centre[1]));
        raster.Draw(Drawing.Build());
        raster.CopyTo(sheet, times * wide, t * wide, row * cell);
    }
    model.DestroyNow();
    cameraObject.DestroyNow();

    void Step()
    {
        model.Transform.Position += new Vector3(speed / 60, 0);
        run.Step();
    }
}
Png.Write(Option("out", "sheet.png"), sheet, times * wide, rows.Length * cell);
