/*
 * Draws leaning light beams, a reflecting water surface and dark bands along the top and bottom of
 * the picture, as corners written afresh at each draw. Beams and water take their movement from
 * Clock.SwayTime, so no state is advanced between draws. Beams and reflections pass through the
 * place matrix of their layer, while the water body, its glints and the dark bands are set
 * directly in the coordinates of the camera's view. A separate component keeps its object centred
 * on its layer's camera.
 */
using System.Numerics;

namespace Vitrail.Engine;

/// <summary>Beams of light that lean through the air and slowly come and go.</summary>
internal sealed class LightShafts : Renderer
{
    private readonly ShaftSettings settings;
    private readonly Depth depth;
    private readonly float top;
    private readonly uint color;
    /// <summary>
    /// X is the top of a beam's centre line in the layer's own coordinates. Phase is its second
    /// noise coordinate, so that beams don't brighten in step.
    /// </summary>
    private readonly (float X, float Width, float Phase)[] shafts;

    public LightShafts(ShaftSettings settings, Palette palette, Depth depth, float left, float right, float top, RandomSource random)
    {
        this.settings = settings;
        this.depth = depth;
        color = palette.Find(settings.Color).Packed;
        this.top = top;
        var found = new List<(float, float, float)>();
        // Width, phase and then the gap to the next beam come from one random source, so
        // reordering these calls changes the beams. The gap must be above zero for the loop to
        // end; if left is not below right, there are no beams.
        for (var x = left; x < right; x += settings.Every.NextRandom(random))
            found.Add((x, settings.Width.NextRandom(random), random.Range(0f, 50f)));
        shafts = [.. found];
        SortOrder = settings.InFront ? WorldOrder.Foreground : WorldOrder.Ground - 1;
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        list.Begin(SortOrder, new() { Blend = Blend.Additive });
        var place = depth.Place(camera);
        var view = camera.ViewArea;
        var way = Vector2.Down.Rotated(settings.Lean) * settings.Length;
        var clear = PackedColor.Fade(color, 0);
        foreach (var (x, width, phase) in shafts)
        {
            // Covers the beam in layer coordinates, before the place is applied. It counts on
            // way.Y being negative, as it is for leans under a quarter turn.
            var bounds = new Rect(MathF.Min(x, x + way.X) - width, top + way.Y, MathF.Max(x, x + way.X) + width * 2, top);
            if (!Scenery.Area(bounds, place).Overlaps(view))
                continue;
            var strength = 0.35f + 0.65f * Noise.Sample(Clock.SwayTime * 0.16f, phase);
            // Used only at the top of the centre line. The other corners are clear, so the light
            // fades sideways and downwards while the beam grows from width to twice that.
            var bright = PackedColor.Fade(color, strength);
            // Wider towards the ground, soft at the sides.
            for (var side = -1; side <= 1; side += 2)
                list.Quad(
                    Shapes.Corner(new Vector2(x, top), place, bright),
                    Shapes.Corner(new Vector2(x + side * width * 0.5f, top), place, clear),
                    Shapes.Corner(new Vector2(x + way.X + side * width, top + way.Y), place, clear),
                    Shapes.Corner(new Vector2(x + way.X, top + way.Y), place, clear)
                );
        }
    }
}

/// <summary>Water in front of the ground, which mirrors what stands behind it.</summary>
internal sealed class Water(WaterSettings settings, Palette palette, Scenery[] mirrored) : Renderer
{
    private readonly Color deep = palette.Find(settings.Color);
    private readonly uint glint = palette.Find(settings.Glint).Packed;

    protected internal override void Draw(DrawList list, Camera camera)
    {
        var view = camera.ViewArea.Inflated(0.5f);
        // The whole widened view lies above the water.
        if (view.Bottom > settings.Level)
            return;
        var time = Clock.SwayTime;
        var (surface, bottom) = (deep.Packed, Glass.Shade(deep, -0.45f).Packed);
        list.Quad(
            Shapes.Corner(new(view.Left, settings.Level), surface),
            Shapes.Corner(new(view.Right, settings.Level), surface),
            Shapes.Corner(new(view.Right, view.Bottom), bottom),
            Shapes.Corner(new(view.Left, view.Bottom), bottom)
        );

        // Flash mixes in the water's colour by its alpha: a Mirror of 0.3 leaves reflections 70%
        // water.
        var tint = deep.WithAlpha(1 - settings.Mirror).Packed;
        foreach (var layer in mirrored)
        {
            var place = layer.Depth.Place(camera);
            foreach (var item in layer.Items)
            {
                if (item.Travel != 0)
                    continue;
                var area = Scenery.Area(item.Bounds, place);
                // Heights shrink to 0.6 in the reflection, so a thing 4 units up would first show
                // 2.4 below the surface; anything higher is left out.
                if (area.Left > view.Right || area.Right < view.Left || area.Bottom > settings.Level + 4)
                    continue;
                Mirror(list, item, place, tint, time);
            }
        }
        DrawGlints(list, view, time);
    }

    private void Mirror(DrawList list, SceneryItem item, in Matrix3x2 place, uint tint, float time)
    {
        var corners = list.Reserve(item.Corners.Length);
        for (var i = 0; i < corners.Length; i++)
        {
            corners[i] = item.Corners[i];
            // Only scale and shift are read from the place, so a turn or slant in it would not
            // show in the reflection.
            var y = item.Corners[i].Y * place.M22 + place.M32;
            // Seen at a flat angle: the reflection is compressed vertically and distorted by ripples.
            var below = MathF.Max(0, y - settings.Level) * 0.6f;
            // With the level at 0, a corner at 2 lands at -1.2 and sways by up to 0.056; one at or
            // under the surface stays on the line and sways by 0.014. Replacing Flash below also
            // drops the haze stored with the item.
            corners[i].X = item.Corners[i].X * place.M11 + place.M31 + MathF.Sin(below * 9 - time * 2.2f) * 0.035f * (0.4f + below);
            corners[i].Y = settings.Level - below;
            corners[i].Flash = tint;
        }
    }

    private void DrawGlints(DrawList list, Rect view, float time)
    {
        const float row = 0.17f;
        var number = 0;
        // Rows spread with depth: the gap is about 0.17 at the surface and 0.34 two units down.
        for (var y = settings.Level - 0.05f; y > view.Bottom; y -= row * (1 + (settings.Level - y) * 0.5f))
        {
            number++;
            var step = 0.9f + 0.35f * (settings.Level - y);
            // Cells count from world zero, not from the view's edge, so glints stay put when the
            // camera moves.
            for (var cell = (int)MathF.Floor(view.Left / step); cell * step < view.Right; cell++)
            {
                // Only samples above 0.525 give a glint; 0.75 gives strength 0.45 and a fade of
                // 0.72.
                var strength = Noise.Sample(cell * 1.7f + time * 0.5f, number * 5.3f + time * 0.35f) * 2 - 1.05f;
                if (strength <= 0)
                    continue;
                // The hash fixes a spot for this cell and row, and the sine sways it by a tenth of
                // a cell.
                var x = (cell + Noise.Hash(cell * 31 + number) + 0.1f * MathF.Sin(time + number)) * step;
                var (half, high) = (step * 0.3f * (0.4f + strength), 0.014f + 0.014f * (settings.Level - y));
                var color = PackedColor.Fade(glint, MathF.Min(1, strength * 1.6f));
                list.Quad(
                    Shapes.Corner(new(x - half, y), color),
                    Shapes.Corner(new(x, y + high), color),
                    Shapes.Corner(new(x + half, y), color),
                    Shapes.Corner(new(x, y - high), color)
                );
            }
        }
    }
}

/// <summary>Darkens the upper and the lower edge of the picture.</summary>
internal sealed class Vignette : Renderer
{
    private static readonly Color Dark = Color.Parse("0a0616");

    private readonly float above,
        below;

    public Vignette(float above, float below)
    {
        (this.above, this.below) = (above, below);
        SortOrder = WorldOrder.Veil;
    }

    protected internal override void Draw(DrawList list, Camera camera)
    {
        var view = camera.ViewArea.Inflated(camera.Size * 0.1f);
        var (top, bottom, clear) = (Dark.WithAlpha(above).Packed, Dark.WithAlpha(below).Packed, Dark.WithAlpha(0).Packed);
        // Both bands are measured from the widened view, so part of each fade falls outside the
        // picture.
        float high = view.Top - camera.Size * 0.54f,
            low = view.Bottom + camera.Size * 0.5f;
        list.Quad(
            Shapes.Corner(new(view.Left, view.Top), top),
            Shapes.Corner(new(view.Right, view.Top), top),
            Shapes.Corner(new(view.Right, high), clear),
            Shapes.Corner(new(view.Left, high), clear)
        );
        list.Quad(
            Shapes.Corner(new(view.Left, view.Bottom), bottom),
            Shapes.Corner(new(view.Right, view.Bottom), bottom),
            Shapes.Corner(new(view.Right, low), clear),
            Shapes.Corner(new(view.Left, low), clear)
        );
    }
}

/// <summary>Keeps its object at the middle of what the camera of its layer shows.</summary>
internal sealed class WithCamera : Component
{
    protected internal override void OnActivated() => Follow();

    protected internal override void OnLateFrame() => Follow();

    private void Follow()
    {
        // Without a camera for the layer, the object stays where it last was.
        if (Drawing.CameraOf(Owner.Layer) is { } camera)
            Transform.Position = (Vector2)camera.Transform.Position;
    }
}
