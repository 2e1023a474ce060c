/*
 * Carries no data of its own; the event is the whole message.
 */
namespace Vitrail.Battle;

public sealed class DieEventArgs : EventArgs;
