/*
 * Opens the background for a screen, creating it on first use. Both commands share Execute and
 * differ only in the asset path.
 */
namespace Vitrail.Lobby;

/// <summary>Shows the lobby's place and the model that belongs to a screen.</summary>
public sealed class ShowMainBackgroundViewSignal : Signal<UIContext>;

public sealed class ShowCharSelectBackgroundViewSignal : Signal<UIContext>;

public class ShowMainBackgroundViewCmd : Command
{
    [Inject]
    private UIContext UiContext { get; set; }

    protected virtual string AssetPath => AssetPaths.MAIN_BACKGROUND_VIEW;

    public override void Execute()
    {
        // A living view is reused whichever path built it; AssetPath counts only when there is
        // none.
        var view =
            MainBackgroundView.Instance
            ?? TemplateUtils.InstantiateTemplate(GameContext.Latest.view.Owner, AssetPath)?.Get<MainBackgroundView>();
        view?.Show(UiContext);
    }
}

public sealed class ShowCharSelectBackgroundViewCmd : ShowMainBackgroundViewCmd
{
    protected override string AssetPath => AssetPaths.CHAR_SELECT_BACKGROUND_VIEW;
}
