namespace Vitrail.Battle;

/// <summary>The behaviour trees that a battle has ready.</summary>
public sealed class BehaviourTreePool;
