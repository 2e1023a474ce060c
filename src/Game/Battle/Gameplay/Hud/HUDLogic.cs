namespace Vitrail.Battle;

/// <summary>Routes the damage system's events to the floating bars and texts.</summary>
public sealed class HUDLogic; // NotBuilt.Yet()
