/*
 * Shows a story in the popup that the injection binder holds, or in a new one if that is missing
 * or destroyed. When no popup can be built, the finish callback still runs, so the flow that waits
 * for the story goes on.
 */
namespace Vitrail.Lobby;

public sealed class ShowStoryboardPopupSignal : Signal<ShowStoryboardParameter>;

public sealed record ShowStoryboardParameter(StoryboardParameter Parameter, StoryboardInfo StoryboardInfo);

public sealed class ShowStoryboardPopupCmd : Command
{
    [Inject]
    private ShowStoryboardParameter Show { get; set; }

    public override void Execute()
    {
        if ((InjectionBinder.Find<StoryboardPopup>().IfAlive() ?? Create()) is { } popup)
            popup.OnShowPopup(Show);
        else
            Show.Parameter.finish?.Invoke();
    }

    private StoryboardPopup? Create()
    {
        if (TemplateUtils.LoadTemplate(AssetPaths.STORYBOARD_POPUP) is not { } template)
            return null;
        var popup = Templates.Instantiate(template, GameContext.Latest.view.Owner).Get<StoryboardPopup>()!;
        // Bound so that the next request finds this popup instead of building another.
        InjectionBinder.BindValue(popup);
        return popup;
    }
}
