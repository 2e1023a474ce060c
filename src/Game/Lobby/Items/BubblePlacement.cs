namespace Vitrail.Lobby;

/// <summary>Puts a <c>Kit.Bubble</c> next to what it explains, whichever camera draws that, and keeps it on the screen.</summary>
public static class BubblePlacement
{
    private const int Distance = 8;

    /// <summary>Shares of the screen, from its lower left corner, up to which a bubble opens to the right and upwards.</summary>
    private const float OpensRightUpTo = 0.6f,
        OpensUpwardsUpTo = 0.7f;

    public static void PlaceBeside(this Flow bubble, SceneObject source)
    {
        var (around, half) = (RectOnScreen(source, bubble.Owner), HalfSize(bubble));
        var opensRight = around.Center.X / Interface.Width + 0.5f <= OpensRightUpTo;
        var opensUpwards = around.Center.Y / Interface.Height + 0.5f <= OpensUpwardsUpTo;
        MoveTo(
            bubble,
            opensRight ? around.Right + Distance + half.X : around.Left - Distance - half.X,
            opensUpwards ? around.Bottom + half.Y : around.Top - half.Y
        );
    }

    /// <summary>Goes below when there is no room above.</summary>
    public static void PlaceAbove(this Flow bubble, SceneObject source)
    {
        var (around, half) = (RectOnScreen(source, bubble.Owner), HalfSize(bubble));
        var fitsAbove = around.Top + Distance + 2 * half.Y <= Interface.ScreenRect.Top;
        MoveTo(bubble, around.Center.X, fitsAbove ? around.Top + Distance + half.Y : around.Bottom - Distance - half.Y);
    }

    private static Vector2 HalfSize(Flow bubble)
    {
        bubble.Reposition();
        var box = bubble.Get<Widget>()!;
        return new(box.Width / 2f, box.Height / 2f);
    }

    private static void MoveTo(Flow bubble, float x, float y)
    {
        var (screen, half) = (Interface.ScreenRect.Inflated(-Distance), HalfSize(bubble));
        bubble.Transform.LocalPosition = new(
            MathF.Max(screen.Left + half.X, MathF.Min(x, screen.Right - half.X)),
            MathF.Min(screen.Top - half.Y, MathF.Max(y, screen.Bottom + half.Y))
        );
    }

    /// <summary>In the units of the bubble's parent, which lies in the middle of the screen.</summary>
    private static Rect RectOnScreen(SceneObject source, SceneObject bubble)
    {
        if (Drawing.CameraOf(source.Layer) is not { } from || Drawing.CameraOf(bubble.Layer) is not { } to)
            return default;
        var local = source.Get<Widget>()?.LocalRect ?? default;
        return Rect.Empty.Including(Convert(local.Left, local.Bottom)).Including(Convert(local.Right, local.Top));

        Vector2 Convert(float x, float y)
        {
            var point = bubble.Parent!.Transform.ToLocal(to.FromPixels(from.ToPixels(source.Transform.ToWorld(new(x, y)))));
            return new(point.X, point.Y);
        }
    }
}
