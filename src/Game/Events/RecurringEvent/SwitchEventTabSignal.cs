/*
 * Carries the type of the event tab to switch to.
 */
namespace Vitrail.Events;

public sealed class SwitchEventTabSignal : Signal<RecurringEventTabType>;
