/*
 * Copies the triangles of a figure at intervals and redraws the copies in one flash colour while
 * they fade. OnPoseFrame ages the images, retires expired ones and then calls Capture once the
 * countdown has run out; Draw turns each image's age into a strength. Both work on the images
 * list, oldest first, and retired images wait in spare so that their corner buffers can be reused.
 */
namespace Vitrail.Engine;

[HandWritten]
public sealed record AfterimageSettings
{
    /// <summary>The images' fill colour; its alpha is the strength.</summary>
    public string Color { get; init; } = "7fd8ffe6";

    /// <summary>Strength of a fresh image.</summary>
    public float Alpha { get; init; } = 0.45f;

    /// <summary>Seconds that one image lasts.</summary>
    public float Life { get; init; } = 0.3f;

    /// <summary>Images per second.</summary>
    public float Rate { get; init; } = 20;
}

/// <summary>Leaves fading images of the figure on its object: everything that is drawn there, taken once more in one colour.</summary>
public sealed class Afterimages : Renderer
{
    private sealed class Image
    {
        /// <summary>
        /// Only the first Count corners belong to the image; a reused buffer may hold older ones
        /// beyond them.
        /// </summary>
        public Vertex[] Corners = [];
        public int Count;
        public float Age;
    }

    private readonly List<Image> images = [];
    private readonly Stack<Image> spare = [];
    private AfterimageSettings settings = null!;
    private uint flash;
    private float untilNext;

    public Afterimages()
        : this(new()) { }

    public Afterimages(AfterimageSettings settings)
    {
        // Set through the property, so that flash is parsed too.
        Settings = settings;
        SortOrder = WorldOrder.Figures - 1;
    }

    public AfterimageSettings Settings
    {
        get => settings;
        set
        {
            settings = value;
            flash = Color.Parse(value.Color).Packed;
        }
    }

    /// <summary>New images are taken.</summary>
    public bool IsEmitting { get; set; } = true;

    public int Count => images.Count;

    /// <summary>Takes an image as the figure looks now.</summary>
    public void Capture()
    {
        var image = spare.TryPop(out var used) ? used : new();
        (image.Count, image.Age) = (0, 0);
        foreach (var renderer in Owner.GetAllInChildren<Renderer>().Where(IsOfFigure).OrderBy(renderer => renderer.SortOrder))
        {
            var corners = Drawing.CornersOf(renderer);
            // Grows to one and a half times the need, such as 90 for 60 corners, and keeps those
            // already copied.
            if (image.Corners.Length < image.Count + corners.Length)
                Array.Resize(ref image.Corners, (image.Count + corners.Length) * 3 / 2);
            corners.CopyTo(image.Corners.AsSpan(image.Count));
            image.Count += corners.Length;
        }
        images.Add(image);
    }

    protected internal override void OnPoseFrame()
    {
        foreach (var image in images)
            image.Age += Clock.Delta;
        // Runs backwards because RemoveAt shifts the later images down.
        for (var i = images.Count - 1; i >= 0; i--)
        {
            if (images[i].Age < Settings.Life)
                continue;
            spare.Push(images[i]);
            images.RemoveAt(i);
        }
        untilNext -= Clock.Delta;
        if (!IsEmitting || Clock.Delta <= 0 || untilNext > 0)
            return;
        // Carries the overshoot over, so the rate holds on uneven frames: at 20 a second, -0.01
        // becomes 0.04. The debt is capped at one interval, so -0.2 becomes 0 and a long frame or
        // a spell without emitting causes no burst.
        untilNext = MathF.Max(untilNext, -1 / Settings.Rate) + 1 / Settings.Rate;
        Capture();
    }

    protected internal override void OnDeactivated()
    {
        base.OnDeactivated();
        images.Clear();
        spare.Clear();
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        foreach (var image in images)
        {
            var first = list.RunCount;
            var strength = Settings.Alpha * (1 - image.Age / Settings.Life);
            var corners = list.Reserve(image.Count);
            image.Corners.AsSpan(0, image.Count).CopyTo(corners);
            // Fades the list's copy by reference; the stored corners keep their full colour, or
            // the fading would compound each frame.
            foreach (ref var corner in corners)
                (corner.Color, corner.Flash) = (PackedColor.Fade(corner.Color, strength), flash);
            list.MakeGhost(first);
        }
    }

    /// <summary>
    /// Leaving out Afterimages keeps images from being captured again in later ones.
    /// </summary>
    private static bool IsOfFigure(Renderer renderer) => renderer is not (EffectPart or Afterimages) && renderer.IsActive;
}
