namespace Vitrail.Battle;

/// <summary>The rules by which one crowd-control effect changes another.</summary>
public sealed class CollectionOfInteractions;
