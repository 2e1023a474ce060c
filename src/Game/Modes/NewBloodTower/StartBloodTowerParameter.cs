namespace Vitrail.Modes;

/// <summary>The room that is about to be played.</summary>
public sealed record StartBloodTowerParameter(int FloorId, int RoomId);
