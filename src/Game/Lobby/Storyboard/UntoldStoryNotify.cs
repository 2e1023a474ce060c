/*
 * Offers a missed win story on the main screen. IsNotify and Process both look it up with Find,
 * and Process sends it through the check signal as an exit story, with a callback that restores
 * the main music before it continues.
 */
namespace Vitrail.Lobby;

/// <summary>The story that follows a win, if the game was closed before the win screen could tell it.</summary>
public sealed class UntoldStoryNotify : AbsPopupNotify
{
    public override UIContext[] SceneActive => [UIContext.Main];

    public override bool IsNotify(GameContext context, UIContext screen) => Find(context) != null;

    /// <summary>
    /// Takes the result of Find as not null, so it must run only while IsNotify holds.
    /// </summary>
    public override void Process(GameContext context, Action onContinue, Action onBreak) =>
        context
            .InjectionBinder.GetInstance<CheckShowStoryboardSignal>()
            .Dispatch(
                new(
                    Find(context)!,
                    StatusLoadStoryBoard.Exit,
                    start: null,
                    () =>
                    {
                        SoundManager.instance.PlayBgm(Bgm.Main);
                        onContinue();
                    }
                )
            );

    private static DungeonId? Find(GameContext context)
    {
        var (hero, stories) = (
            context.InjectionBinder.GetInstance<MainCharacterData>(),
            context.InjectionBinder.GetInstance<ConfigManager>().GetConfig<StoryboardConfig>().GetAll()
        );
        // The first match in config order is taken. EnableStoryboard returns true for a story
        // already seen, so the negation keeps the unseen ones.
        var untold = stories.FirstOrDefault(story =>
            story.LoadStoryboardType == LoadStoryboardType.Win_One
            && FeatureUtils.IsUnlockFeature(story.DungeonRequire, hero)
            && !hero.storyboardData.EnableStoryboard(story.LoadStoryboardType, new(story.DungeonRequire))
        );
        return untold == null ? null : new(untold.DungeonRequire);
    }
}
