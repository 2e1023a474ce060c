/*
 * Builds a contact sheet as one scene, in which each cell is a model of its own before a common
 * camera. Paint lays out the cells, Place turns each into an Actor whose clip is held at its
 * start, and the countdown releases each clip when as many frames are left as its Age. So all
 * reach their moment in the last frame, which is then saved.
 */
using Vitrail.Engine;

namespace Vitrail.Pictures;

/// <summary>A contact sheet: figures in clips, one row for each pair, its moments side by side.</summary>
internal sealed class FigurePicture(Options options)
{
    private const float Frame = 1 / 60f;

    /// <summary>Frames until cloth has settled.</summary>
    private const int Settling = 90;

    private readonly record struct Cell(string Figure, string Clip, float Moment, bool IsSilhouette);

    /// <summary>
    /// Age is in frames, Speed in units per second, and State belongs to the first clip, the one
    /// that is held and released.
    /// </summary>
    private sealed record Actor(SceneObject Model, ClipState State, int Age, float Speed);

    private readonly float tall = options.Number("tall", 2.7f);
    private readonly float width = options.Number("width", 240);
    private readonly float height = options.Number("height", 240);

    public static int Paint(string paths, string picture, Options options)
    {
        new FigurePicture(options).Paint(paths.Split(','), picture);
        return 0;
    }

    private void Paint(string[] figures, string picture)
    {
        var clips = options.Text("clips", "Idle").Split(',');
        var columns = options.Whole("columns", 8);
        var looks = options.Text("look", "plain") switch
        {
            "both" => new[] { false, true },
            "silhouette" => [true],
            _ => [false],
        };
        // Zero columns select another layout: one row for each clip, the figures side by side in
        // their first pose. Otherwise each figure and clip get a row of moments; 8 columns show 0,
        // 0.125 and so on to 0.875, without the very end.
        var rows = looks
            .SelectMany(look =>
                columns == 0
                    ? clips.Select(clip => figures.Select(figure => new Cell(figure, clip, 0, look)).ToArray())
                    : from figure in figures
                    from clip in clips
                    select Enumerable.Range(0, columns).Select(i => new Cell(figure, clip, (float)i / columns, look)).ToArray()
            )
            .ToArray();

        using var run = Studio.Open((int)width * rows[0].Length, (int)height * rows.Length);
        var camera = SceneObject.Create("Camera");
        camera.Add(
            new Camera
            {
                Size = tall * rows.Length / 2,
                LayerMask = 1,
                Background = Color.Parse(options.Text("back", "846a94")),
            }
        );
        // Cells are centred on multiples of their size, so the camera goes midway between the
        // first and the last: with 3 rows, one cell down.
        camera.Transform.Position = new(tall * width / height * (rows[0].Length - 1) / 2, tall * (1 - rows.Length) / 2);
        var actors = rows.SelectMany((row, y) => row.Select((cell, x) => Place(cell, x, y))).ToArray();

        // All end together, so a shorter one waits in its first pose.
        var frames = Settling + actors.Max(actor => actor.Age);
        // Moving figures are set back by the whole way they will travel, so that they arrive in
        // their own cell at the last frame.
        foreach (var actor in actors)
            actor.Model.Transform.Position -= new Vector3(actor.Speed * Frame * frames, 0);
        for (var left = frames; left > 0; left--)
        {
            foreach (var actor in actors)
            {
                actor.Model.Transform.Position += new Vector3(actor.Speed * Frame, 0);
                if (actor.Age == left)
                    actor.State.Speed = 1;
            }
            run.Step();
        }
        Studio.Save(picture);
    }

    /// <summary>
    /// A figure is a model and its outfits, split by colons; a clip may be several names joined by
    /// plus signs, which play one after another.
    /// </summary>
    private Actor Place(Cell cell, int column, int row)
    {
        var model = ApplyOutfit(cell.Figure.Split(':'));
        // The feet stand 0.25 above the lower edge of the cell.
        model.Transform.Position = new(column * tall * width / height, -row * tall - tall / 2 + 0.25f);
        if (cell.IsSilhouette)
            model.GetInChildren<Figure>()!.Look = new(Color.White, Color.Parse("1b1430"));
        if (options.Text("facing", "right") == "left")
            model.Transform.Right = Vector3.Left;

        var player = model.Get<ClipPlayer>()!;
        var names = cell.Clip.Split('+');
        if (!player.Play(names[0]))
            throw new ArgumentException(
                $"{cell.Figure} has no clip \"{names[0]}\"; it has {string.Join(", ", player.States.Select(state => state.Name))}"
            );
        var state = player.Find(names[0])!;
        // The moment is a share of all joined clips together. A later name that isn't found adds
        // no length, whereas a missing first one throws.
        var length = names.Sum(name => player.Find(name)?.Length ?? 0);
        foreach (var next in names.Skip(1))
            player.Queue(next);
        // Holds the first pose while cloth settles, until Paint sets the speed to 1.
        state.Speed = 0;
        // Fractions of a frame are cut: 0.7 s at moment 0.25 is 10.5, so 10 frames. Clips whose
        // name starts with Move or Dash travel unless the speed option says otherwise.
        return new(
            model,
            state,
            (int)(length * cell.Moment / Frame),
            options.Number("speed", names[0].StartsWith("Move") || names[0].StartsWith("Dash") ? 5 : 0)
        );
    }

    private static SceneObject ApplyOutfit(string[] paths)
    {
        var model = Studio.Instantiate(paths[0]);
        // Outfits are put on in order, so a later one replaces what an earlier one put on the same
        // surface.
        foreach (var path in paths.Skip(1))
        {
            var outfit = Templates.Find(path) ?? throw new ArgumentException($"There is no outfit \"{path}\"");
            foreach (var surface in model.GetAllInChildren<Surface>(includeInactive: true))
            {
                // Parts are matched by the name of their owner. Those without a match keep their
                // look, except a shield, which is hidden when the outfit brings a weapon.
                var worn = outfit.FindNearest(surface.Owner.Name)?.Get<Surface>();
                if (worn != null)
                    surface.Wear(worn, model.FindNearest("root")!);
                else if (surface.Owner.Name == "shield" && outfit.FindNearest("weapon") != null)
                    surface.Owner.Active = false;
            }
        }
        return model;
    }
}
