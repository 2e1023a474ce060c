namespace Vitrail.Battle.AI;

/// <summary>A leaf that does something.</summary>
public abstract class Action : AINode;
