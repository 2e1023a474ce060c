namespace Vitrail.Backend;

/// <summary>What begins anew for a hero after so many days.</summary>
public enum Cycle
{
    /// <summary>Festival, sale and check-in share their fortnights; the others have seasons.</summary>
    Events,
    Mail,
    BattlePass,
    Arena,
    Tower,
    BossTrial,
}
