using Vitrail.Engine;

namespace Vitrail.Pictures;

/// <summary>A contact sheet: figures in clips, one row for each pair, its moments side by side.</summary>
internal sealed class FigurePicture(EngineRun run, Options options)
{
    private const float Frame = 1 / 60f;

    private readonly int width = options.Whole("width", 240);
    private readonly int height = options.Whole("height", 240);
    private readonly SoftwareDevice device = new();
    private readonly float tall = options.Number("tall", 2.7f);

    public static int Paint(string paths, string picture, Options options)
    {
        using var run = Studio.Open(options.Whole("width", 240), options.Whole("height", 240));
        new FigurePicture(run, options).Paint(paths.Split(','), picture);
        return 0;
    }

    private void Paint(string[] figures, string picture)
    {
        var clips = options.Text("clips", "Idle").Split(',');
        var columns = options.Whole("columns", 8);
        var looks = options.Text("look", "plain") switch { "both" => new[] { false, true }, "silhouette" => [true], _ => [false] };
        var rows = new List<byte[][]>();
        foreach (var asSilhouette in looks)
        {
            if (columns == 0)
                rows.AddRange(clips.Select(clip => figures.Select(figure => Show(figure, clip, 1, asSilhouette).Single()).ToArray()));
            else
                rows.AddRange(figures.SelectMany(figure => clips.Select(clip => Show(figure, clip, columns, asSilhouette).ToArray())));
        }

        var across = rows[0].Length * width;
        var pixels = new byte[across * rows.Count * height * 4];
        for (var row = 0; row < rows.Count; row++)
            for (var column = 0; column < rows[row].Length; column++)
                for (var y = 0; y < height; y++)
                    rows[row][column].AsSpan(y * width * 4, width * 4).CopyTo(pixels.AsSpan(((row * height + y) * across + column * width) * 4));
        SoftwareDevice.SavePng(picture, across, rows.Count * height, pixels);
    }

    private IEnumerable<byte[]> Show(string figure, string clip, int moments, bool asSilhouette)
    {
        var camera = SceneObject.Create("Camera");
        camera.Add(new Camera { Size = tall / 2, LayerMask = 1, Background = Color.Parse(asSilhouette ? "cfc4e8" : "846a94") });
        var model = Dress(figure.Split(':'));
        if (asSilhouette) model.GetInChildren<Figure>()!.Look = new(Color.White, Color.Parse("1b1430"));
        if (options.Text("facing", "right") == "left") model.Transform.Right = Vector3.Left;

        var player = model.Get<ClipPlayer>()!;
        var names = clip.Split('+');
        if (!player.Play(names[0])) throw new ArgumentException($"{figure} has no clip \"{names[0]}\"; it has {string.Join(", ", player.States.Select(state => state.Name))}");
        foreach (var next in names.Skip(1)) player.Queue(next);
        var first = player.Find(names[0])!;
        var length = names.Sum(name => player.Find(name)!.Length);
        var loops = first.Clip.Loops && names.Length == 1;
        var speed = options.Number("speed", names[0].StartsWith("Move") || names[0].StartsWith("Dash") ? 5 : 0);

        // Cloth comes to its own first.
        for (var i = 0; loops && i < 90; i++) Step();
        first.Time = 0;
        run.Step(0);
        var time = 0f;
        for (var i = 0; i < moments; i++)
        {
            for (; time < length * i / Math.Max(1, loops ? moments : moments - 1) - 0.001f; time += Frame) Step();
            camera.Transform.Position = model.Transform.Position + new Vector3(0, tall / 2 - 0.25f);
            device.Draw(Drawing.Build(), width, height);
            yield return device.Pixels();
        }
        model.DestroyNow();
        camera.DestroyNow();

        void Step()
        {
            model.Transform.Position += new Vector3(speed * Frame, 0);
            run.Step();
        }
    }

    private static SceneObject Dress(string[] paths)
    {
        var model = Studio.Instantiate(paths[0]);
        foreach (var path in paths.Skip(1))
        {
            var outfit = Templates.Find(path) ?? throw new ArgumentException($"There is no outfit \"{path}\"");
            foreach (var surface in model.GetAllInChildren<Surface>(includeInactive: true))
            {
                var worn = outfit.FindNearest(surface.Owner.Name)?.Get<Surface>();
                if (worn != null) surface.Wear(worn, model.FindNearest("root")!);
                else if (surface.Owner.Name == "shield") surface.Owner.Active = false;
            }
        }
        return model;
    }
}
