namespace Vitrail.Online;

/// <summary>Due while today's news are unseen. It shows nothing, and no queue lists it.</summary>
public sealed class NewsPopupNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.Main];

    public override bool IsNotify(GameContext context, UIContext screen) =>
        !PlayerPrefsX.GetBool(PlayerPrefsX.HAS_SHOW_NEWS_POPUP)
        && FeatureUtils.IsUnlockFeature(
            FeatureName.NewsPopup,
            context.InjectionBinder.GetInstance<MainCharacterData>(),
            context.InjectionBinder.GetInstance<ConfigManager>()
        );

    public override void Process(GameContext context, Action onContinue, Action onBreak) => onContinue();
}
