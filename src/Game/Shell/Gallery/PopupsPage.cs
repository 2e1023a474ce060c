/*
 * Offers one button for each entry of Shown, and a press dispatches the signal that opens that
 * popup. The signals are looked up in the latest game context at the moment of the press, so Build
 * itself needs no context but the buttons do.
 */
namespace Vitrail.Shell;

/// <summary>The popups that every part of the game opens, as the game opens them. It needs the game's context: come here from the title.</summary>
internal sealed class PopupsPage : IGalleryPage
{
    private const string Question = "Your place in the Leadwood is kept. Do you want to go back to the five windows and choose another hero?";

    /// <summary>
    /// Each name serves as the button's text and, after open_, as its object name.
    /// </summary>
    private static readonly (string Name, Action Open)[] Shown =
    [
        ("toast", () => Signal<ShowTooltipPopupSignal>().Dispatch(new(LocalizationText.NO_INTERNET))),
        ("toast_below", () => Signal<ShowTooltipPopupSignal>().Dispatch(new(Question, isBottom: true))),
        ("question", Ask),
        ("message", () => Signal<ShowSimpleMessagePopupSignal>().Dispatch(new(Question))),
        ("waiting", () => Signal<ShowWaitingResponsePopupSignal>().Dispatch(new() { Instance = true, ShowTimeout = true })),
        ("settings", () => Signal<ShowSettingPopupSignal>().Dispatch(SettingPopupTabType.Languages)),
    ];

    public string Name => "Popups";

    public SceneObject Build()
    {
        var page = Kit.Group("popups").Fill().With(Kit.Backdrop());
        // Three columns, 220 apart, and rows 80 apart, filled from the left. Entry 4, waiting, has
        // column 1 and row 1, so it stands at (0, -40).
        for (var i = 0; i < Shown.Length; i++)
            page.With(Kit.Button($"open_{Shown[i].Name}", Shown[i].Name, Tone.Blue).At((i % 3 - 1) * 220, 40 - i / 3 * 80).OnClick(Shown[i].Open));
        return page;
    }

    private static void Ask()
    {
        // Passes itself as a callback, so that running it brings up the same question again.
        var question = new ShowConfirmPopupParameter(Question, LocalizationText.YES, LocalizationText.NO, Ask, null, 150, true, LocalizationText.CHALLENGE);
        question.SetSource(ResourcesType.Soul);
        Signal<ShowConfirmPopupSignal>().Dispatch(question);
    }

    private static T Signal<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();
}
