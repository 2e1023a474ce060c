namespace Vitrail.Battle.Dungeons;

/// <summary>What a challenge waits for before it spawns.</summary>
public interface Trigger : CookieReader
{
    bool IsFinished { get; }

    /// <summary>For diagnostics.</summary>
    string UnfinishedReason { get; }

    void Update(float dt, int waveOrder);

    void SetEnv(Environment environment) { }
}
