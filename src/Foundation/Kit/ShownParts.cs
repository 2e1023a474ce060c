namespace Vitrail.Foundation;

/// <summary>The buttons, texts and bars that a player sees below an overlay, whose own pieces should cover none of them.</summary>
public sealed class ShownParts
{
    /// <summary>A covered button is worse than a covered text.</summary>
    private const int ButtonWeight = 4;

    private readonly List<Rect> texts;

    /// <param name="except">What belongs to this place does not count.</param>
    public ShownParts(SceneObject overlay, Rect? except = null)
    {
        Buttons = Find<Button>((button, space) => button.Get<Widget>()!.RectIn(space));
        texts =
        [
            .. Find<Label>((text, space) => text.TextRectIn(space)),
            .. Find<ProgressBar>((bar, space) => bar.Get<Widget>()!.RectIn(space)),
        ];

        List<Rect> Find<T>(Func<T, Transform, Rect> findRect)
            where T : Component =>
            [
                .. from part in Scenes.FindAll<T>()
                let screen = part.Owner.GetInParents<InterfaceView>()
                where screen != null && !part.Owner.IsWithin(overlay)
                where Interface.IsOnScreen(part.Owner) && !Interface.IsCovered(part.Owner, ignoring: overlay)
                let rect = findRect(part, screen.Transform)
                where except?.Contains(rect.Center) != true
                select rect,
            ];
    }

    public List<Rect> Buttons { get; }

    /// <summary>How much of them something at this place would cover; 0 if nothing.</summary>
    public float CoveredBy(Rect place)
    {
        return ButtonWeight * SharedArea(Buttons) + SharedArea(texts);

        float SharedArea(List<Rect> others) =>
            others.Where(place.Overlaps).Sum(other => place.Intersect(other) is var shared ? shared.Width * shared.Height : 0);
    }
}
