namespace Vitrail.Engine;

/// <summary>Modifiers for the pieces of a template. Each returns the piece, so that they chain.</summary>
public static class PlacementExtensions
{
    /// <summary>Takes the room that is left along its row or column; several pieces share it by their weights.</summary>
    public static SceneObject Grow(this SceneObject piece, float weight = 1)
    {
        piece.GetOrAdd<Widget>().Grow = weight;
        return piece;
    }

    /// <summary>Takes the whole width of its column or the whole height of its row, as texts and containers do by default.</summary>
    public static SceneObject Stretch(this SceneObject piece, bool stretches = true)
    {
        piece.GetOrAdd<Widget>().Stretches = stretches;
        return piece;
    }

    /// <summary>Keeps the content of a container or a text to a side or corner.</summary>
    public static SceneObject Align(this SceneObject piece, Pivot side)
    {
        if (piece.Get<Label>() is { } label)
            label.Alignment = Label.AlignmentAt(side.ToFraction().X);
        else
            FlowOf(piece).Align = side;
        return piece;
    }

    public static SceneObject Gap(this SceneObject container, int gap)
    {
        FlowOf(container).Gap = gap;
        return container;
    }

    public static SceneObject Padding(this SceneObject container, int all) => container.Padding(all, all);

    public static SceneObject Padding(this SceneObject container, int horizontal, int vertical)
    {
        FlowOf(container).Padding = new(horizontal, vertical);
        return container;
    }

    /// <summary>Fixes the width; a text wraps there.</summary>
    public static SceneObject Width(this SceneObject piece, int width)
    {
        if (piece.Get<Label>() is { Fit: TextFit.FreeSize } label)
            label.Fit = TextFit.FreeHeight;
        piece.GetOrAdd<Widget>().Width = width;
        return piece;
    }

    /// <summary>Fixes the height of a piece other than a text; for those see <see cref="Size"/>.</summary>
    public static SceneObject Height(this SceneObject piece, int height)
    {
        piece.GetOrAdd<Widget>().Height = height;
        return piece;
    }

    /// <summary>Fixes both sides; a text shrinks to fit. A list stops growing.</summary>
    public static SceneObject Size(this SceneObject piece, int width, int height)
    {
        piece.Get<Label>()?.Fit = TextFit.Shrink;
        piece.GetOrAdd<Widget>().SetSize(width, height);
        return piece.Grow(0);
    }

    /// <summary>For the few texts that no <see cref="TextLook"/> fits.</summary>
    public static SceneObject FontSize(this SceneObject text, int size)
    {
        text.Get<Label>()!.FontSize = size;
        return text;
    }

    /// <summary>For artwork: units right and up of the parent's middle. Rows and columns leave the piece there.</summary>
    public static SceneObject At(this SceneObject piece, float x, float y)
    {
        piece.Transform.LocalPosition = new(x, y);
        piece.Get<Widget>()?.IsFloating = true;
        return piece;
    }

    /// <summary>For artwork: draws the piece and everything in it larger, without taking more room.</summary>
    public static SceneObject Scaled(this SceneObject piece, float scale)
    {
        piece.Transform.LocalScale = Vector3.One * scale;
        return piece;
    }

    /// <summary>Appends children.</summary>
    public static SceneObject With(this SceneObject piece, params IEnumerable<SceneObject> children)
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

    /// <summary>Covers the widget above, or the screen, but for the given number of units at each side.</summary>
    public static SceneObject Fill(this SceneObject piece, int left = 0, int right = 0, int bottom = 0, int top = 0)
    {
        piece.Get<Label>()?.Fit = TextFit.Shrink;
        piece.GetOrAdd<Widget>().Anchors.Fill(null, left, right, bottom, top);
        return piece;
    }

    /// <summary>Covers the whole screen, regardless of its parent.</summary>
    public static SceneObject FillScreen(this SceneObject piece, int beyond = 0)
    {
        piece.GetOrAdd<Widget>().Anchors.FillScreen(beyond);
        return piece;
    }

    /// <summary>
    /// Keeps to a corner, side or the middle of the widget above, or of the screen, so many units inwards. It takes no
    /// room in a row or column.
    /// </summary>
    public static SceneObject Dock(this SceneObject piece, Pivot side, int x = 0, int y = 0)
    {
        var anchors = piece.GetOrAdd<Widget>().Anchors;
        switch ((int)side % 3)
        {
            case 0:
                anchors.Left.Set(0, x);
                break;
            case 1:
                anchors.Left.SetCentered(x);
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
                anchors.Bottom.SetCentered(y);
                break;
            default:
                anchors.Bottom.Set(0, y);
                break;
        }
        return piece;
    }

    /// <summary>Fades in whenever it is activated.</summary>
    public static SceneObject FadeIn(this SceneObject piece) => piece.With(new TweenAlpha { From = 0.2f, PlaysOnActivation = true });

    /// <summary>Plays a tween to and fro for as long as the piece is active.</summary>
    /// <param name="seconds">One way.</param>
    public static SceneObject Swing(this SceneObject piece, float seconds, Tween tween)
    {
        (tween.Duration, tween.Style, tween.PlaysOnActivation) = (seconds, TweenStyle.PingPong, true);
        return piece.With(tween);
    }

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

    /// <summary>Drawn over lower depths in the same panel; equal depths are drawn in tree order.</summary>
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

    /// <summary>Subscribes to clicks. Not for templates: copies start without listeners.</summary>
    public static SceneObject OnClick(this SceneObject piece, Action action)
    {
        piece.GetOrAdd<PressArea>().Clicked += action;
        return piece;
    }

    private static Flow FlowOf(SceneObject container) =>
        container.Get<Flow>() ?? throw new ArgumentException($"\"{container}\" is not a row, column or grid");

    /// <summary>For a control whose action a gamepad has elsewhere, or a developers' tool: the focus passes it by.</summary>
    public static SceneObject ForPointers(this SceneObject control)
    {
        var area = control.Get<PressArea>()!;
        (area.AcceptsFocus, area.IsForPointers) = (false, true);
        return control;
    }
}
