using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Looks along z at a part of the plane and draws the layers of its mask.</summary>
public sealed class Camera : Component
{
    private int order;
    private RenderTexture? image;

    /// <summary>Cameras of higher order draw over the others and get presses first.</summary>
    public int Order
    {
        get => order;
        set
        {
            order = value;
            if (!IsActivated)
                return;
            Drawing.Remove(this);
            Drawing.Add(this);
        }
    }

    /// <summary>One bit for each layer that the camera draws.</summary>
    public int LayerMask { get; set; }

    /// <summary>Half the height of what is seen, in units.</summary>
    public float Size { get; set; } = 5;

    public Color? Background { get; set; }

    /// <summary>Colours the whole picture; null leaves it as it is drawn.</summary>
    public ColorGrading? Grading { get; set; }

    /// <summary>Where the camera draws; null for the window. What it draws into a texture can't be pressed.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>The part of the window or target that the camera covers, 0 to 1 from the lower left corner.</summary>
    public Rect Viewport { get; set; } = FullViewport;

    /// <summary>
    /// Other than 1, the camera draws an opaque image at this fraction of its resolution and stretches it over the viewport.
    /// </summary>
    public float RenderScale { get; set; } = 1;

    /// <summary>Used for stretching; see <see cref="RenderScale"/>.</summary>
    public TextureFilter ImageFilter { get; set; }

    /// <summary>If set, the camera draws an opaque image and copies it to the viewport through this material.</summary>
    public Material? ImageMaterial { get; set; }

    public static Rect FullViewport => new(0, 0, 1, 1);

    private Vector2 PixelSize => new((Target?.Width ?? Screen.Width) * Viewport.Width, (Target?.Height ?? Screen.Height) * Viewport.Height);

    /// <summary>Half the width and height of what is seen.</summary>
    public Vector2 HalfExtent => new(Size * PixelSize.X / PixelSize.Y, Size);

    public Rect ViewArea => Rect.Around(Transform.Position, HalfExtent.X * 2, HalfExtent.Y * 2);

    /// <summary>Encloses all that is seen, also while the camera is turned about z.</summary>
    internal Rect RolledViewArea =>
        Rect.Enclosing((Vector2)ToWorld(new(0, 0)), (Vector2)ToWorld(new(1, 0)), (Vector2)ToWorld(new(0, 1)), (Vector2)ToWorld(new(1, 1)));

    /// <summary>From the plane to -1 to 1, y up; the camera's own turn about z rolls the picture.</summary>
    public Matrix3x2 View
    {
        get
        {
            var position = Transform.Position;
            var half = HalfExtent;
            return Matrix3x2.CreateTranslation(-position.X, -position.Y)
                * Matrix3x2.CreateRotation(-Transform.Euler.Z * Angles.ToRadians)
                * Matrix3x2.CreateScale(1 / half.X, 1 / half.Y);
        }
    }

    /// <summary>0 to 1 over the view, from its lower left corner.</summary>
    public Vector2 ToViewport(Vector3 world)
    {
        var point = ((Vector2)world).PlacedBy(View);
        return new((point.X + 1) / 2, (point.Y + 1) / 2);
    }

    public Vector3 ToWorld(Vector2 viewport, float z = 0)
    {
        Matrix3x2.Invert(View, out var back);
        var point = new Vector2(viewport.X * 2 - 1, viewport.Y * 2 - 1).PlacedBy(back);
        return new(point.X, point.Y, z);
    }

    /// <summary>From window pixels, counted from the top left corner.</summary>
    public Vector3 FromPixels(Vector2 pixels) =>
        ToWorld(
            new(
                (pixels.X / Screen.Width - Viewport.Left) / Viewport.Width,
                (1 - pixels.Y / Screen.Height - Viewport.Bottom) / Viewport.Height
            )
        );

    public Vector2 ToPixels(Vector3 world)
    {
        var point = ToViewport(world);
        return new(
            (Viewport.Left + point.X * Viewport.Width) * Screen.Width,
            (1 - Viewport.Bottom - point.Y * Viewport.Height) * Screen.Height
        );
    }

    /// <summary>The texture to draw into first; null if the camera draws straight into its viewport.</summary>
    internal RenderTexture? IntermediateImage()
    {
        if (RenderScale == 1 && ImageMaterial == null)
            return image = null;
        var (width, height) = (
            Math.Max(1, Numbers.Round(PixelSize.X * RenderScale)),
            Math.Max(1, Numbers.Round(PixelSize.Y * RenderScale))
        );
        if (image == null || (image.Width, image.Height, image.Filter) != (width, height, ImageFilter))
            image = new(width, height) { Filter = ImageFilter };
        return image;
    }

    protected internal override void OnActivated() => Drawing.Add(this);

    protected internal override void OnDeactivated() => Drawing.Remove(this);
}
