namespace Vitrail.Battle;

/// <summary>Text colours: battle numbers, rarities and other colour-coded values.</summary>
public sealed class HUDConfig
{
    public HUDTextInfo[] sets = [];

    public HUDTextInfo? GetHUDTextInfo(HUDTextType type) => Array.Find(sets, info => info.type == type);

    public bool HasType(HUDTextType type) => GetHUDTextInfo(type) != null;
}

/// <summary>One style of texts.</summary>
public sealed class HUDTextInfo
{
    public HUDTextType type;
    public HUDTextGroupType groupType;
    public Color color = Color.White;
    public Color outlineColor = Color.Black;
    public Color gradientTop = Color.White;
    public Color gradientBot = Color.Black;

    /// <summary>Of the letters.</summary>
    public int size = 14;
    public int outlineSize = 1;
}
