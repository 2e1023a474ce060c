namespace Vitrail.Economy;

/// <summary>A row of dots, one for each page, with the current one lit. A single page has none.</summary>
public sealed class PageDots : View
{
    public static SceneObject Build(string name, int max, int size) =>
        Kit.Row(name, Enumerable.Range(0, max).Select(_ => Kit.Icon("knob", "circle", size).Hidden()))
            .Gap(6)
            .Align(Pivot.Center)
            .With(new PageDots());

    public void Show(int current, int total)
    {
        foreach (var (place, knob) in Owner.Children.Index())
        {
            knob.Active = total > 1 && place < total;
            knob.Get<Sprite>()!.Accent = place == current ? Look.Gold : Look.Of(Tone.Dark);
        }
    }
}
