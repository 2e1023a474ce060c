namespace Vitrail.Engine;

/// <summary>Short words for putting a template together. Each answers the object itself, so that they follow one another.</summary>
public static class PlacementExtensions
{
    /// <summary>Units right and up of the parent's place.</summary>
    public static SceneObject At(this SceneObject piece, float x, float y)
    {
        piece.Transform.LocalPosition = new(x, y);
        return piece;
    }

    /// <summary>Adds children, or components, or both.</summary>
    public static SceneObject With(this SceneObject piece, params ReadOnlySpan<SceneObject> children)
    {
        foreach (var child in children)
            child.Parent = piece;
        return piece;
    }

    public static SceneObject With(this SceneObject piece, Component component)
    {
        piece.Add(component);
        return piece;
    }

    /// <summary>Covers the widget above, or the screen, but for so many units at each side.</summary>
    public static SceneObject Fill(this SceneObject piece, int left = 0, int right = 0, int bottom = 0, int top = 0)
    {
        piece.GetOrAdd<Widget>().Anchors.Fill(null, left, right, bottom, top);
        return piece;
    }

    /// <summary>Covers the whole screen, whatever it lies in.</summary>
    public static SceneObject FillScreen(this SceneObject piece, int beyond = 0)
    {
        piece.GetOrAdd<Widget>().Anchors.FillScreen(beyond);
        return piece;
    }

    /// <summary>
    /// Keeps to a corner, side or the middle of the widget above, or of the screen, so many units inwards. For pieces
    /// of full screens, which are as wide as the window.
    /// </summary>
    public static SceneObject Dock(this SceneObject piece, Pivot side, int x = 0, int y = 0)
    {
        var widget = piece.GetOrAdd<Widget>();
        var anchors = widget.Anchors;
        switch ((int)side % 3)
        {
            case 0:
                anchors.Left.Set(0, x);
                break;
            case 1:
                anchors.Left.Set(0.5f, x - widget.Width / 2);
                break;
            default:
                anchors.Right.Set(1, -x);
                break;
        }
        switch ((int)side / 3)
        {
            case 0:
                anchors.Top.Set(1, -y);
                break;
            case 1:
                anchors.Bottom.Set(0.5f, y - widget.Height / 2);
                break;
            default:
                anchors.Bottom.Set(0, y);
                break;
        }
        return piece;
    }

    /// <summary>Comes up softly whenever it is switched on.</summary>
    public static SceneObject FadeIn(this SceneObject piece) => piece.With(new TweenAlpha { From = 0.2f, PlaysOnActivation = true });

    /// <summary>
    /// Named movements of the parts below, from a file of clips whose offsets count units of the screen. The animator's
    /// <see cref="StateAnimator.SetTrigger"/> plays one.
    /// </summary>
    public static SceneObject WithClips(this SceneObject piece, string clips, string? first = null) =>
        piece.With(
            new StateAnimator
            {
                Clips = new(ClipFile.Load([clips])),
                First = first,
                OffsetScale = 1 / FigureFile.Unit,
            }
        );

    public static SceneObject Hidden(this SceneObject piece)
    {
        piece.Active = false;
        return piece;
    }

    /// <summary>Drawn over what has a lower depth in the same panel; pieces of equal depth lie as they stand in the tree.</summary>
    public static SceneObject Depth(this SceneObject piece, int depth)
    {
        foreach (var widget in piece.GetAllInChildren<Widget>(includeInactive: true))
            widget.Depth += depth;
        return piece;
    }

    /// <summary>Keys and gamepad buttons that press the piece.</summary>
    public static SceneObject Keys(this SceneObject piece, params Key[] keys) => piece.With(new KeyBinding(keys));

    /// <summary>The named control whose keys press the piece.</summary>
    public static SceneObject Control(this SceneObject piece, string control) => piece.With(new KeyBinding(control));

    /// <summary>Hears of clicks; on a living object.</summary>
    public static SceneObject OnClick(this SceneObject piece, Action action)
    {
        piece.GetOrAdd<PressArea>().Clicked += action;
        return piece;
    }
}
