namespace Vitrail.Foundation;

/// <summary>Which effect the interface plays for what.</summary>
public sealed class EffectConfig
{
    public List<EffectPathInfo> configs = [];

    /// <summary>The path of the effect's template; nothing for what has none.</summary>
    public string? GetPath(EffectType effectType) => configs.Find(info => info.EffectType == effectType)?.path;
}

public sealed class EffectPathInfo
{
    public EffectType EffectType;
    public string? path;
}
