namespace Vitrail.Lobby;

/// <summary>Never due while no feedback page is set: a complaint would go nowhere.</summary>
public sealed class AskForFeedbackPopupNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.Main, UIContext.WorldMap];

    public override bool IsNotify(GameContext context, UIContext screen)
    {
        var binder = context.InjectionBinder;
        var feedbackUrl = binder.GetInstance<ConfigManager>().GetConfig<GameConfigConstant>().constant.FeedbackUrl;
        return !string.IsNullOrEmpty(feedbackUrl)
            && binder.GetInstance<AskForFeedbackTriggerLogic>().IsTrigger(binder.GetInstance<MainCharacterData>());
    }

    public override void Process(GameContext context, Action onContinue, Action onBreak) =>
        context.InjectionBinder.GetInstance<ShowAskForFeedbackPopupSignal>().Dispatch(new(onContinue));

    public override void OnShow(GameContext context) => context.InjectionBinder.GetInstance<AskForFeedbackTriggerLogic>().Reset();
}
