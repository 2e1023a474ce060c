/*
 * Queues the popup for settled rewards on the main screen. OnShow isn't overridden, so showing it
 * records nothing here, and the notice stays due for as long as SettledRewards.AreWaiting says so.
 */
namespace Vitrail.Lobby;

/// <summary>What a turn of day or season has paid meanwhile.</summary>
public sealed class SettledRewardsNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.Main];

    public override bool IsNotify(GameContext context, UIContext screen) =>
        SettledRewards.AreWaiting(context.InjectionBinder.GetInstance<MainCharacterData>());

    public override void Process(GameContext context, Action onContinue, Action onBreak) =>
        context.InjectionBinder.GetInstance<ShowSettledRewardsSignal>().Dispatch(new(onContinue));
}
