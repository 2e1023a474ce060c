namespace Vitrail.Configuration;

/// <summary>Which effect the interface plays for what.</summary>
public sealed class EffectConfig
{
    public List<EffectPathInfo> configs = [];

    /// <summary>What the card shop shows while it opens its cards.</summary>
    public EffectByFrameInfo cardSingle = new(),
        cardPack = new(),
        cardLow = new(),
        cardRare = new();

    /// <summary>The path of the effect's template; null for what has none.</summary>
    public string? GetPath(EffectType effectType) => configs.Find(info => info.EffectType == effectType)?.path;

    public void UpdatePath(EffectType effectType, string path)
    {
        if (ScriptableObjectData.IsResourcePath(path))
            configs.FindOrAdd(info => info.EffectType == effectType, new() { EffectType = effectType }).path = path;
    }
}

public sealed class EffectPathInfo
{
    public EffectType EffectType;
    public string? path;
}

/// <summary>Effects that belong to moments of clips.</summary>
public sealed class EffectByFrameInfo
{
    /// <summary>Starts whenever the owner becomes active.</summary>
    public bool playOnEnable = true;

    /// <summary>The effects take the owner's layer.</summary>
    public bool changeLayer;
    public bool disableAllFxWhenParentDisable = true;
    public EffectInfo[] effects = [];
}

public sealed class EffectInfo
{
    public FrameInfo[] frames = [];
    public string clip;
}

public sealed class FrameInfo
{
    public int frame;

    /// <summary>The path of the effect; nothing is shown without one.</summary>
    public string? fxObj;

    /// <summary>What the effect follows; the owner itself when it is empty.</summary>
    public string parentName = "";

    /// <summary>Removed when the clip stops.</summary>
    public bool removeOnFinishClip;

    /// <summary>The name of the effect's layer; empty to leave it to <see cref="EffectByFrameInfo.changeLayer"/>.</summary>
    public string layer = "";

    /// <summary>Created under what it follows instead of at the scene's root.</summary>
    public bool isChild;
}
