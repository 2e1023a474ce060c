/*
 * Makes a button that opens the feedback address held in GameConfigConstant.
 */
namespace Vitrail.Lobby;

/// <summary>Opens the feedback page. It is hidden while no address is set.</summary>
public sealed class SettingFeedbackButton : View
{
    [Inject]
    private ConfigManager ConfigManager { get; set; }

    private string Link => ConfigManager.GetConfig<GameConfigConstant>().constant.FeedbackUrl;

    internal static SceneObject Build() => Kit.Button("btn_feedback", "FEEDBACK", Tone.Blue).With(new SettingFeedbackButton());

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += () => Application.OpenLink(Link);
        // Link needs the injected ConfigManager, so visibility is decided only after registration.
        // The click handler reads Link anew at each press.
        this.WaitUntilFinshRegister(() => Owner.Active = !string.IsNullOrEmpty(Link));
    }
}
