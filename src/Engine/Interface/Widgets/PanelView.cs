using System.Numerics;

namespace Vitrail.Engine;

/// <summary>What the panels around an object make of its picture.</summary>
/// <param name="Place">Moves it along with panels that grow in.</param>
/// <param name="Alpha">Of all panels and widgets around it together.</param>
/// <param name="Clip">What is left to be seen, in the world; null when no panel clips.</param>
internal readonly record struct PanelView(Matrix3x2 Place, float Alpha, Rect? Clip)
{
    public bool IsEmpty => Alpha <= 0 || Clip is { IsEmpty: true };

    public static PanelView Of(SceneObject inner, bool withOwnWidget)
    {
        var (place, alpha) = (Matrix3x2.Identity, 1f);
        Panel? nearest = null;
        for (var each = inner; each != null; each = each.Parent)
        {
            if ((withOwnWidget || each != inner) && each.Get<Widget>() is { } widget)
                alpha *= widget.Alpha;
            if (each.Get<Panel>() is not { } panel)
                continue;
            nearest ??= panel;
            alpha *= panel.Alpha;
            panel.AddGrowth(ref place);
        }
        return new(place, alpha, nearest?.VisibleRect(place));
    }
}
