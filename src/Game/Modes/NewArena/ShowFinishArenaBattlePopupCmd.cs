namespace Vitrail.Modes;

/// <summary>A duel has been decided.</summary>
public sealed class ShowFinishArenaBattlePopupSignal : Signal<DungeonResult>;
