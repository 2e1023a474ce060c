namespace Vitrail.Battle;

/// <summary>Enters a battle of the boss trial, which runs in the ordinary battle scene.</summary>
public sealed class EnterBossModeLogic : EnterDungeonLogic;
