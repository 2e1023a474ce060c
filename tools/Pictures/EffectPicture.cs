using Vitrail.Engine;

namespace Vitrail.Pictures;

/// <summary>One effect at several moments, side by side.</summary>
internal static class EffectPicture
{
    private const int Cell = 270;
    private const int Columns = 6;

    public static int Paint(string path, string picture, Options options)
    {
        var times = Array.ConvertAll(options.Text("times", "0.03,0.07,0.12,0.2,0.35,0.6").Split(','), float.Parse);
        var (width, height) = (Cell * Math.Min(times.Length, Columns), Cell * ((times.Length + Columns - 1) / Columns));
        using var run = Studio.Open(Cell, Cell);
        var camera = new SceneObject("Camera", new Camera { Size = options.Number("size", 2), LayerMask = 1, Background = Color.Parse(options.Text("back", "54406f")) });
        camera.Transform.LocalPosition = new(options.Number("x", 0), options.Number("y", 0), -10);
        Scenes.Add(camera);
        run.Step();

        var effect = Studio.Instantiate(path);
        Console.WriteLine($"{path} lasts {Effects.DurationOf(effect)} s");
        var pixels = new byte[width * height * 3];
        var time = 0f;
        for (var i = 0; i < times.Length; i++)
        {
            for (; time < times[i] - 0.001f; time += 1 / 60f) run.Step();
            var cell = new Canvas(Cell, Cell).Paint(Drawing.Build());
            for (var y = 0; y < Cell; y++)
                cell.AsSpan(y * Cell * 3, Cell * 3).CopyTo(pixels.AsSpan((((i / Columns * Cell) + y) * width + i % Columns * Cell) * 3));
        }
        Png.Write(picture, width, height, pixels);
        return 0;
    }
}
