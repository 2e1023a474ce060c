namespace Vitrail.Foundation;

/// <summary>What a text is for. Its size follows from that.</summary>
public enum TextType
{
    None = 0,
    Info = 1,
    Default = 2,
    Title = 3,
    BackButton = 4,
    MainStat = 5,
    InventoryItemName = 6,
}

/// <summary>Gives a label the size of its role.</summary>
public sealed class FontSize : Component
{
    /// <summary>Interface units; what is missing keeps its size.</summary>
    private static readonly Dictionary<TextType, int> Sizes = new()
    {
        [TextType.Info] = 18,
        [TextType.Default] = 20,
        [TextType.Title] = 28,
        [TextType.BackButton] = 30,
        [TextType.MainStat] = 47,
        [TextType.InventoryItemName] = 14,
    };

    public TextType textType { get; set; }

    /// <summary>The text is as large in the middle of something that is scaled.</summary>
    public bool ignoreParentScale { get; init; } = true;

    public void Resize()
    {
        if (Get<Label>() is { } label && Sizes.TryGetValue(textType, out var size))
            label.FontSize = size;
        if (ignoreParentScale)
            Transform.LocalScale = Vector3.One / (Transform.Parent?.Scale.X ?? 1);
    }

    protected override void OnStarted() => Resize();
}
