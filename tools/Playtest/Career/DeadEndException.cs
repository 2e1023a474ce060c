namespace Vitrail.Playtest;

/// <summary>The player cannot get any further.</summary>
internal sealed class DeadEndException(string message) : Exception(message);
