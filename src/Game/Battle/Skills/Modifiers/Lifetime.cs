namespace Vitrail.Battle;

/// <summary>Decides when a modifier ends. An ended one never starts again.</summary>
public interface Lifetime
{
    bool IsEnd { get; }
    LifetimeType ShowType();
    void Update(float dt);
}
