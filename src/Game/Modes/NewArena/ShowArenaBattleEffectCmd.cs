namespace Vitrail.Modes;

/// <summary>A duel has become visible.</summary>
public sealed class ShowArenaBattleEffectSignal : Signal;
