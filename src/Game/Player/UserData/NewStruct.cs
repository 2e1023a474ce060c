namespace Vitrail.Player;

/// <summary>A player's data together with an id.</summary>
public sealed record NewStruct(string id, UserData data);
