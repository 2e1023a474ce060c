namespace Vitrail.Battle.AI;

/// <summary>The node that the agent runs.</summary>
public sealed class Root : NodeGroup;
