namespace Vitrail.Modes;

public sealed class OnBossModeWinSignal : Signal<DungeonId>;

public sealed class OnBossModeLoseSignal : Signal;

/// <summary>Spends a ticket on the server. The action runs if the server agrees.</summary>
public sealed class ConsumeBossModeTicketSignal : Signal<Action, ConsumeReason>;

public sealed class BuyBossModeEntryKeySignal : Signal<BossKeyParam>;

/// <param name="resourceType">Soul to pay, or Ads to watch a video.</param>
public sealed record BossKeyParam(int quantity, ResourcesType resourceType);

public sealed class ShowBuyBossModeEntryKeyPopupSignal : Signal;
