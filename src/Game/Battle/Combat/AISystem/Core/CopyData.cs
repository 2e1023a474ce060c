namespace Vitrail.Battle.AI;

/// <summary>The editor's clipboard: one node with its sub-tree.</summary>
public sealed class CopyData
{
    public AINode? nodeData;
}
