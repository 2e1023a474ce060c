/*
 * Decides whether a tier of the level pass is due for announcement, and announces it. IsNotify and
 * Process both compare or store ReachedLevel, the highest threshold the hero has met, against the
 * saved LevelNotify.
 */
namespace Vitrail.Economy;

/// <summary>Announces each tier of the level pass once. A tier that the hero has outgrown is skipped.</summary>
public sealed class LevelPassPopupNotify : AbsPopupNotify
{
    private const string RequiredDungeon = "4_8_Normal";

    /// <summary>
    /// Has to stay in descending order, since Array.Find returns the first match: a hero of level
    /// 45 gets 30, but in ascending order would get 10.
    /// </summary>
    private static readonly int[] LEVELS = [LevelPassUtils.TARGET_OF_LEVEL_2, LevelPassUtils.TARGET_OF_LEVEL_1, 10];

    public override UIContext[] SceneActive => [UIContext.Main];

    public override bool IsNotify(GameContext context, UIContext screen)
    {
        var hero = context.InjectionBinder.GetInstance<MainCharacterData>();
        return FeatureUtils.IsUnlockFeature(RequiredDungeon, hero) && hero.levelPass.LevelNotify < ReachedLevel(hero);
    }

    public override void Process(GameContext context, Action onContinue, Action onBreak)
    {
        var hero = context.InjectionBinder.GetInstance<MainCharacterData>();
        // Stored and saved before the popup opens, so the same threshold is not announced again.
        hero.levelPass.LevelNotify = ReachedLevel(hero);
        context.InjectionBinder.GetInstance<SaveAndLoadController>().Save();
        context.InjectionBinder.GetInstance<ShowUnlockLevelPassSignal>().Dispatch(new(hero.levelPass.LevelNotify, onContinue));
    }

    /// <summary>
    /// Below level 10 nothing matches and Find returns 0, which never exceeds a LevelNotify of 0.
    /// </summary>
    private static int ReachedLevel(MainCharacterData hero) => Array.Find(LEVELS, level => hero.level >= level);
}
