namespace Vitrail.Modes;

public sealed class OnBossModeWinSignal : Signal<DungeonId>;

public sealed class OnBossModeLoseSignal : Signal;

/// <summary>Spends a ticket on the server. The action runs if the server agrees.</summary>
public sealed class ConsumeBossModeTicketSignal : Signal<Action, ConsumeReason>;

public sealed class ShowBuyBossModeEntryKeyPopupSignal : Signal;
