namespace Vitrail.Lobby;

/// <summary>Experience for a hero, who may rise by it.</summary>
public sealed class AddCharacterExpSignal : Signal<int, MainCharacterData>;
