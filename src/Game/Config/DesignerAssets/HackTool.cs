namespace Vitrail.Configuration;

/// <summary>The developer profile.</summary>
public sealed class HackTool; // NotBuilt.Yet(): its switches.
