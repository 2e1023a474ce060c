/*
 * Checks a smooth path by walking along it in steps of about 0.01, and the shading of a white that
 * rounding has tinted.
 */
namespace Vitrail.Engine.Tests;

public sealed class MathsTests
{
    [Fact]
    public void A_smooth_path_leads_through_its_points()
    {
        // The repeated point makes a stretch of no length, which must not break the curve.
        Vector2[] points = [new(0, 0), new(2, 3), new(2, 3), new(5, 4), new(4, 0)];
        var path = new SmoothPath(points);
        Assert.Equal((points[0], points[^1]), (path.Sample(-1), path.Sample(path.Length + 1)));
        var nearest = Array.ConvertAll(points, _ => float.MaxValue);
        var steps = (int)(path.Length * 100);
        for (var i = 0; i <= steps; i++)
        {
            var here = path.Sample(path.Length * i / steps);
            for (var point = 0; point < points.Length; point++)
                nearest[point] = MathF.Min(nearest[point], Vector2.Distance(here, points[point]));
            // Equal distances are equal ways, and no corner interrupts them.
            if (i == 0 || i == steps)
                continue;
            var (before, after) = (here - path.Sample(path.Length * (i - 1) / steps), path.Sample(path.Length * (i + 1) / steps) - here);
            // steps is cut to a whole number, so a step is a little over 0.01; the straight
            // distance across a bend is a little less, down to 0.0095.
            Assert.InRange(before.Length, 0.0095f, 0.0101f);
            Assert.InRange(MathF.Abs(Vector2.SignedAngle(before, after)), 0, 8);
        }
        Assert.All(nearest, distance => Assert.InRange(distance, 0, 0.01f));
        Assert.Equal(6, new SmoothPath(new(0, 0), new(4, 0), new(6, 0)).Length, 3);
    }

    [Fact]
    public void White_that_was_rounded_is_shaded_as_grey()
    {
        // Red and blue differ by only 1/255 here, about 0.004; shading may not spread them beyond
        // 0.02.
        var grey = Glass.Shade(Color.Parse("fefeff"), -0.2f);
        Assert.Equal(grey.R, grey.B, 0.02f);
    }
}
