/*
 * Makes a button for each row of the storyboard config; a click dispatches the signal that opens
 * that row's story. Without a ConfigManager the grid stays empty.
 */
namespace Vitrail.Showroom;

/// <summary>Plays every story. It needs the game's context: come here from the title.</summary>
internal sealed class StoriesPage : IGalleryPage
{
    public string Name => "Stories";

    public SceneObject Build()
    {
        PopupsPage.BringHero();
        // Captured by the click handlers, so they use the context that was current at Build, not
        // the latest one.
        var binder = GameContext.Latest.InjectionBinder;
        var table = binder.Find<ConfigManager>()?.GetConfig<StoryboardConfig>();
        var buttons = (table?.GetAll() ?? []).Select(story =>
            Kit.Button($"open_{story.DungeonRequire}_{story.LoadStoryboardType}", Path.GetFileName(story.Path), Tone.Blue)
                .OnClick(() =>
                    binder
                        .GetInstance<ShowStoryboardPopupSignal>()
                        .Dispatch(new(new(new(story.DungeonRequire), StatusLoadStoryBoard.Entry, null, null), story))
                )
        );
        return Kit.Column("stories", Kit.Backdrop(), Kit.Grid("openers", 4, buttons));
    }
}
