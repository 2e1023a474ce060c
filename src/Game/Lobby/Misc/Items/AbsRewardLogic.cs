namespace Vitrail.Lobby;

/// <summary>Anything that the game hands to the player.</summary>
public abstract class AbsRewardLogic;
