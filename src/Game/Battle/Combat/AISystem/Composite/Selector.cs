namespace Vitrail.Battle.AI;

/// <summary>Succeeds with the first child that succeeds. While a child is running, those before it are not tried again.</summary>
[AddNodeMenu("Composite/Selector")]
public sealed class Selector() : OrderedComposite(goOnAfter: NodeStatus.Failure);
