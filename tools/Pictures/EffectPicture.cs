/*
 * Paints several copies of one effect in a grid, all in the same frame but each at another age.
 * Paint converts the ages to frames, counts down to the moment of the picture and creates each
 * copy when just its own number of frames is left.
 */
using System.Globalization;
using Vitrail.Engine;

namespace Vitrail.Pictures;

/// <summary>One effect at several ages, side by side.</summary>
internal static class EffectPicture
{
    private const int Cell = 270;
    private const int Columns = 6;

    public static int Paint(string path, string picture, Options options)
    {
        var ages = Array.ConvertAll(
            options.Text("ages", "0.03,0.07,0.12,0.2,0.35,0.6").Split(','),
            text => float.Parse(text, CultureInfo.InvariantCulture)
        );
        // Eight ages make 6 columns and 2 rows.
        var (columns, rows) = (Math.Min(ages.Length, Columns), (ages.Length + Columns - 1) / Columns);
        var size = options.Number("size", 2);
        using var run = Studio.Open(columns * Cell, rows * Cell);
        var eye = SceneObject.Create("Camera");
        // A cell is twice size high, and the camera's Size is half the height in view, hence size
        // times rows.
        eye.Add(
            new Camera
            {
                Size = size * rows,
                LayerMask = Layers.All,
                Background = Color.Parse(options.Text("back", "54406f")),
            }
        );
        run.Step();

        // Each copy starts as much earlier as it shall be older.
        var frames = Array.ConvertAll(ages, age => (int)MathF.Round(age * 60));
        // With the default ages this starts at 36 for the copy of 0.6 s; that of 0.03 s follows
        // when 2 frames are left.
        for (var left = frames.Max(); left > 0; left--)
        {
            for (var i = 0; i < ages.Length; i++)
            {
                if (frames[i] != left)
                    continue;
                // Positions are centred on the camera: six columns lie at -2.5 to 2.5 cells, and
                // the first row is on top.
                var (column, row) = (i % Columns, i / Columns);
                Studio.Instantiate(path).Transform.Position = new Vector3(
                    (column - (columns - 1) / 2f) * size * 2 - options.Number("x", 0),
                    ((rows - 1) / 2f - row) * size * 2 - options.Number("y", 0)
                );
            }
            run.Step();
        }
        Console.WriteLine($"{path} lasts {Templates.Find(path).GetFxDuration():0.##} s");
        Studio.Save(picture);
        return 0;
    }
}
