/*
 * Adds no members to Signal, so its type alone tells it apart.
 */
namespace Vitrail.Battle;

public sealed class OnAdventureWinSignal : Signal;
