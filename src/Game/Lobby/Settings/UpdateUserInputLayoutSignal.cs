namespace Vitrail.Lobby;

/// <summary>A setting for the battle's buttons has changed.</summary>
public sealed class UpdateUserInputLayoutSignal : Signal;
