namespace Vitrail.Player;

/// <summary>Stamina that was spent on a battle which has not started yet.</summary>
public sealed record StaminaPayment(MainCharacterData Hero, DungeonId DungeonId, int Cost);
