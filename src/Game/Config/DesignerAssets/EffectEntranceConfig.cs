using Character = Vitrail.Lobby.Character;

namespace Vitrail.Configuration;

/// <summary>The effects of the heroes' entrances in menus.</summary>
public sealed class EffectEntranceConfig
{
    public List<EffectEntranceAnimInfo> effectEntranceAnimInfos = [];

    public List<EffectEntranceAnimInfo> GetEffectEntranceAnimInfo(Character character) =>
        effectEntranceAnimInfos.FindAll(info => info.character == character);
}

public sealed class EffectEntranceAnimInfo
{
    public Character character;

    /// <summary>The clip's name.</summary>
    public string? entranceClip;
    public EffectEntranceAnimEventInfo[] effectEntranceAnimEventInfo = [];
}

public sealed class EffectEntranceAnimEventInfo
{
    /// <summary>From the clip's start.</summary>
    public float seconds;

    /// <summary>The path of the effect; nothing is shown without one.</summary>
    public string? fxObj;

    /// <summary>What the effect hangs on; the hero itself when it is empty.</summary>
    public string parentName = "";
}
