namespace Vitrail.Bot;

/// <summary>How much of the time a bot notices warnings and shots.</summary>
public enum Caution
{
    Careful,

    /// <summary>Half of the time.</summary>
    Casual,

    /// <summary>Never, so it never dodges.</summary>
    Careless,
}
