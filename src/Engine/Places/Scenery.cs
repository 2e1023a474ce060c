using System.Numerics;

namespace Vitrail.Engine;

/// <summary>A light on a piece: a window, a lamp, a fire.</summary>
internal readonly record struct SceneryLight(Vector2 Place, float Radius, uint Color, float Flicker);

/// <summary>One object of a place, cut and lit once. Scenery never rotates, so its lighting never changes.</summary>
internal sealed record SceneryItem(Vertex[] Corners, Rect Bounds, SceneryLight[] Lights)
{
    public Vector2 Pivot { get; init; }
    public float Hover { get; init; }
    public float Swing { get; init; }

    /// <summary>Degrees per second.</summary>
    public float Turn { get; init; }

    /// <summary>Units per second.</summary>
    public float Travel { get; init; }

    /// <summary>The ends of the way on which it travels.</summary>
    public float Left { get; init; }

    public float Right { get; init; }

    /// <summary>Sets its movement apart from that of its neighbours.</summary>
    public float Phase { get; init; }

    public bool Moves => Hover != 0 || Swing != 0 || Turn != 0 || Travel != 0;

    /// <summary>How far it has travelled from where it was built.</summary>
    public float Passed
    {
        get
        {
            if (Travel == 0)
                return 0;
            // Beyond the ends it turns back unseen.
            var (from, way) = (Left - Bounds.Width, Right - Left + 2 * Bounds.Width);
            var along = (Pivot.X - from + Travel * Clock.SwayTime) % way;
            return (along < 0 ? along + way : along) + from - Pivot.X;
        }
    }

    /// <summary>What it covers now.</summary>
    public Rect Area => Travel == 0 ? Bounds : new(Bounds.Left + Passed, Bounds.Bottom, Bounds.Right + Passed, Bounds.Top);
}

/// <summary>A layer's depth in the view: distant ones pass slower and grow less when the camera comes near.</summary>
internal readonly record struct Depth(float Speed, Vector2 Home, float HomeSize)
{
    public Matrix3x2 Place(Camera camera)
    {
        Vector2 eye = camera.Transform.Position;
        var scale = 1 + (camera.Size / HomeSize - 1) * (1 - Speed);
        var passed = (eye - Home) * Speed;
        return new(scale, 0, 0, scale, eye.X - (Home.X + passed.X) * scale, eye.Y - (Home.Y + passed.Y) * scale);
    }
}

/// <summary>Draws one layer of a place, what is in view of it.</summary>
internal sealed class Scenery(SceneryItem[] items, Depth depth) : Backdrop
{
    public SceneryItem[] Items => items;
    public Depth Depth => depth;

    protected internal override void Draw(DrawList list, Camera camera)
    {
        var place = depth.Place(camera);
        var view = camera.ViewArea.Inflated(0.3f);
        BeginUncovered(list, camera);
        foreach (var item in items)
            if (Area(item.Area, place).Overlaps(view))
                DrawItem(list, item, place);

        BeginUncovered(list, camera, Blend.Additive);
        foreach (var item in items)
            if (item.Lights.Length > 0 && Area(item.Area, place).Inflated(1).Overlaps(view))
                DrawLights(list, item, place);
    }

    public static Rect Area(Rect bounds, in Matrix3x2 place) =>
        new(
            bounds.Left * place.M11 + place.M31,
            bounds.Bottom * place.M22 + place.M32,
            bounds.Right * place.M11 + place.M31,
            bounds.Top * place.M22 + place.M32
        );

    public static void DrawItem(DrawList list, SceneryItem item, Matrix3x2 place)
    {
        if (item.Moves)
            place = Movement(item) * place;
        var corners = list.Reserve(item.Corners.Length);
        for (var i = 0; i < corners.Length; i++)
        {
            corners[i] = item.Corners[i];
            var (x, y) = (corners[i].X, corners[i].Y);
            corners[i].X = x * place.M11 + y * place.M21 + place.M31;
            corners[i].Y = x * place.M12 + y * place.M22 + place.M32;
        }
    }

    public static void DrawLights(DrawList list, SceneryItem item, Matrix3x2 place)
    {
        if (item.Moves)
            place = Movement(item) * place;
        var time = Clock.SwayTime;
        for (var i = 0; i < item.Lights.Length; i++)
        {
            var light = item.Lights[i];
            var strength = 1 - light.Flicker * Noise.Sample(time * 2.3f, item.Phase * 31 + i * 7.3f);
            var around = Shapes.At(light.Place, light.Radius) * place;
            if (light.Radius < 1)
                Shapes.SmallGlow(list, around, PackedColor.Fade(light.Color, strength));
            else
                Shapes.Glow(list, around, PackedColor.Fade(light.Color, strength));
        }
    }

    private static Matrix3x2 Movement(SceneryItem item)
    {
        var time = Clock.SwayTime;
        var turn = (item.Swing * MathF.Sin(time * 0.7f + item.Phase * 6.3f) + item.Turn * time % 360) * Angles.ToRadians;
        return Matrix3x2.CreateRotation(turn, new(item.Pivot.X, item.Pivot.Y))
            * Matrix3x2.CreateTranslation(item.Passed, item.Hover * MathF.Sin(time * 0.5f + item.Phase * 40));
    }
}
