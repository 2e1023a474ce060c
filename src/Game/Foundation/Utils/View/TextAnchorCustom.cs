namespace Vitrail.Foundation;

/// <summary>Has the last word on a label's alignment, whatever sets it while the label comes up.</summary>
public sealed class TextAnchorCustom : Component
{
    private const double ComingUp = 0.15;

    public TextAlignment anchor { get; init; }

    protected override void OnActivated() => Tasks.After(ComingUp, () => Get<Label>()!.Alignment = anchor, owner: this);
}
