namespace Vitrail.Modes;

public sealed class OnBloodTowerWinSignal : Signal;

public sealed class OnBloodTowerLoseSignal : Signal;

/// <summary>Spends tickets on the server for the room that is about to be entered.</summary>
public sealed class ConsumeTicketBloodTowerSignal : Signal<BloodTowerId, TicketBloodTowerParameter>;

/// <param name="Callback">Receives whether the server agreed.</param>
public sealed record TicketBloodTowerParameter(int Ticket, Action<bool> Callback);

/// <summary>Offers the buffs for the room in <see cref="StartBloodTowerParameter"/>.</summary>
public sealed class ShowSelectBuffBloodTowerSignal : Signal;

public sealed class ShowBuyBloodTowerKeyPopupSignal : Signal;
