/*
 * Decides whether one feature is due for an announcement and opens its popup. IsNotify checks the
 * hero's record, the unlock table and the first hero's extra condition; Process dispatches the
 * popup signal, and OnShow records the feature so that later checks turn it down. The hero is
 * fetched from the binder on each call, so the answer follows the hero bound at that time.
 */
namespace Vitrail.Lobby;

/// <summary>Announces a feature once to each hero.</summary>
public sealed class FeatureUnlockNotify(FeatureName featureName) : AbsPopupNotify
{
    private const int FirstHeroGroup = 1,
        GroupWithoutCostumes = 5;

    /// <summary>The first hero is busy with tutorials until this node has been tried.</summary>
    private static readonly DungeonId FirstHeroNode = new(4, 4, Difficulty.Normal);

    public FeatureName FeatureName => featureName;

    public override UIContext[] SceneActive => [UIContext.Main];

    public override bool IsNotify(GameContext context, UIContext screen)
    {
        var hero = context.InjectionBinder.GetInstance<MainCharacterData>();
        // Heroes of this group get no costume notice, even when the table says that the feature is
        // open.
        if (featureName == FeatureName.Costume && hero.groupId == GroupWithoutCostumes)
            return false;
        return !hero.featureUnlockedData.HasUnlocked(featureName)
            && FeatureUtils.ShouldShowNotify(featureName, hero, context.InjectionBinder.GetInstance<ConfigManager>())
            && IsSatisfyDungeonRequired(hero);
    }

    public override void Process(GameContext context, Action onContinue, Action onBreak)
    {
        var binder = context.InjectionBinder;
        // The request for the boss tutorial is appended to onContinue, so it goes out after the
        // caller's own continuation, once the popup is closed. It is left out if the tutorial has
        // been completed.
        if (
            featureName == FeatureName.BossMode
            && !binder.GetInstance<UserData>().tutorialData.HasCompletedTutorial(TutorialName.BOSS_MODE)
        )
            onContinue += () =>
                binder.GetInstance<AddTutorialRequestSignal>().Dispatch(TutorialName.BOSS_MODE, new RhombusTutorialShapePoint(null));
        binder.GetInstance<ShowFeatureUnlockPopupSignal>().Dispatch(new(featureName, onContinue));
    }

    public override void OnShow(GameContext context)
    {
        Log.Info($"OnShowDataToUI - feature name = {featureName}");
        context.InjectionBinder.GetInstance<MainCharacterData>().featureUnlockedData.UnlockFeature(featureName);
    }

    /// <summary>
    /// Heroes of other groups pass at once. The first hero needs a tryCount above 0 at node 4-4 on
    /// Normal: 0 holds the notice back, 1 lets it through.
    /// </summary>
    private static bool IsSatisfyDungeonRequired(MainCharacterData hero) =>
        hero.groupId != FirstHeroGroup || hero.worldMapData.GetNodeProgress(FirstHeroNode).nodeCombatLogInfo.tryCount > 0;
}
