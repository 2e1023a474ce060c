namespace Vitrail.Foundation;

/// <summary>Gives a label the letters of its role, in units of the screen: a scaled parent doesn't change them unless it is told to.</summary>
public sealed class FontSize : Component
{
    private static readonly Dictionary<TextType, int> Sizes = new()
    {
        [TextType.InventoryItemName] = 14,
        [TextType.Info] = 18,
        [TextType.Default] = 20,
        [TextType.Title] = 28,
        [TextType.BackButton] = 30,
        [TextType.MainStat] = 47,
    };

    public TextType textType { get; set; }
    public bool ignoreParentScale { get; set; } = true;

    public void Resize()
    {
        if (Get<Label>() is not { } label || !Sizes.TryGetValue(textType, out var size)) return;
        var screen = Owner.GetInParents<InterfaceView>()?.Transform.Scale.X ?? 1;
        label.FontSize = Numbers.Round(ignoreParentScale && Transform.Scale.X != 0 ? size * screen / Transform.Scale.X : size);
    }

    protected override void OnStarted() => Resize();
}
