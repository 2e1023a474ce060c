namespace Vitrail.Battle.AI;

/// <summary>Fails with the first child that fails.</summary>
[AddNodeMenu("Composite/Sequence")]
public sealed class Sequence() : OrderedComposite(goOnAfter: NodeStatus.Success);
