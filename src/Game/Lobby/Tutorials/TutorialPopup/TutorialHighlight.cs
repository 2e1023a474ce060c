/*
 * Frames a control for the tutorial mask by drawing a copy of it inside an outline. Show builds
 * the copy and picks the outline's form, then Cover sizes and places the whole. Cover reads the
 * shape that Show stored, so Show has to run first; TutorialPopup repeats Cover each late frame to
 * follow the control.
 */
namespace Vitrail.Lobby;

/// <summary>A picture of a control in a glowing outline, above the mask. It lies exactly over the control.</summary>
public sealed class TutorialHighlight : Component
{
    private const int Margin = 9;

    [Child]
    private readonly SceneObject picture;

    [Child]
    private readonly Shape spChildPoint;

    [Child]
    private readonly Shape pointFocusVfx;

    private ShapePointType shape;

    public void Show(ShapePointType shapeType, SceneObject control)
    {
        shape = shapeType;
        spChildPoint.Form = pointFocusVfx.Form = new HighlightForm(shape);
        Owner.Active = true;
        foreach (var earlier in picture.Children.ToArray())
            earlier.DestroyNow();
        var copy = Interface.PictureOf(control);
        var (center, scale) = (control.Get<Widget>()!.LocalRect.Center, control.Transform.Scale);
        copy.Name = "copy";
        copy.SetLayerOfAll(Owner.Layer);
        copy.Parent = picture;
        copy.Transform.LocalScale = scale;
        // Puts the middle of the control's rectangle on the picture's origin, wherever its pivot
        // is: a centre at x = 10 with scale 2 moves the copy by -20.
        copy.Transform.LocalPosition = new(-center.X * scale.X, -center.Y * scale.Y);
        PlayFocusEffect();
    }

    /// <summary>Moves over the control and returns the rectangle of the outline.</summary>
    public Rect Cover(Rect control)
    {
        var outline = control.Inflated(Margin);
        // A nearly square outline becomes a square of its longer side: 120 by 100 turns into 120
        // by 120, while 140 by 100 stays oblong.
        if (shape == ShapePointType.CIRCLE && outline.Width < outline.Height * 1.3f)
            outline = Rect.Around(outline.Center, MathF.Max(outline.Width, outline.Height), MathF.Max(outline.Width, outline.Height));
        Get<Widget>()!.SetSize(Numbers.Round(outline.Width), Numbers.Round(outline.Height));
        Owner.At(outline.Center.X, outline.Center.Y);
        return outline;
    }

    public void PlayFocusEffect()
    {
        pointFocusVfx.Get<TweenAlpha>()!.Restart();
        pointFocusVfx.Get<TweenScale>()!.Restart();
    }
}
