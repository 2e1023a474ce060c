namespace Vitrail.Foundation;

/// <summary>Aligns a label after it appears, overriding earlier alignment.</summary>
public sealed class TextAnchorCustom : Component
{
    private const float Delay = 0.15f;

    public TextAlignment anchor { get; init; }

    protected override void OnActivated()
    {
        if (Get<Label>() is { } label)
            Tasks.WaitThenInvoke(Delay, () => label.Alignment = anchor, this);
    }
}
