namespace Vitrail.Battle;

/// <summary>The sounds of one kind of combat event.</summary>
public abstract class CombatEvent(CombatSfx.EventName name)
{
    public string eventName = name.ToString();
    public List<AudioClipConfig> audioClips = [];

    /// <summary>The minimum time between two sounds, in seconds. It also mutes that much of the battle's start.</summary>
    public float interval = 1;

    /// <summary>Part of the file format; it has no effect.</summary>
    public string method = nameof(CombatSfx.PlayMethod.Simultaneous);

    public CombatSfx.EventName ShowEventName() => eventName.Parse<CombatSfx.EventName>();

    public CombatSfx.PlayMethod ShowPlayMethod() => method.Parse<CombatSfx.PlayMethod>();
}

public sealed class BeHitCombatEvent() : CombatEvent(CombatSfx.EventName.BeHit)
{
    /// <summary>Other sounds for particular targets, each throttled on its own.</summary>
    public List<AudioAndCharacterId> overrides = [];
}

public sealed class ImmuneCombatEvent() : CombatEvent(CombatSfx.EventName.Immune);
