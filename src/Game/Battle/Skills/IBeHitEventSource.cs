namespace Vitrail.Battle;

/// <summary>A skill that tells when it has answered a hit on its caster, for example by blocking it or by blinking away.</summary>
public interface IBeHitEventSource
{
    event EventHandler? OnBeHitEventHandler;
}
