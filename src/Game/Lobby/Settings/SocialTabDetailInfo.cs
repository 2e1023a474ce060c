/*
 * Shows a row of buttons that open addresses from GameConfigConstant. Build names the buttons
 * after the fields that receive them. Once the view is registered, BindLinks reads the addresses
 * and Bind gives each button its visibility and its click action.
 */
namespace Vitrail.Lobby;

/// <summary>Links to the game's pages. A button whose address is not set is hidden.</summary>
public sealed class SocialTabDetailInfo : View
{
    [Child]
    private readonly Button btn_facebookPage;

    [Child]
    private readonly Button btn_discord;

    [Child]
    private readonly Button btn_x;

    [Child]
    private readonly Button btn_feedback;

    [Child]
    private readonly Button btn_report;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public static SceneObject Build() =>
        Kit.Row(
                "socialTab",
                DeveloperScreenTemplate.Say(Kit.Button("btn_facebookPage", "", Tone.Blue), "Facebook"),
                DeveloperScreenTemplate.Say(Kit.Button("btn_discord", "", Tone.Blue), "Discord"),
                DeveloperScreenTemplate.Say(Kit.Button("btn_x", "", Tone.Blue), "X"),
                Kit.Button("btn_feedback", "FEEDBACK", Tone.Violet),
                Kit.Button("btn_report", "REPORT_PROBLEM", Tone.Violet)
            )
            .With(new SocialTabDetailInfo());

    protected override void OnCreated()
    {
        base.OnCreated();
        // BindLinks uses the injected ConfigManager, so it has to wait for registration.
        this.WaitUntilFinshRegister(BindLinks);
    }

    /// <summary>
    /// Keeps the address it was given, so a later change of the config does not reach the button.
    /// Each call adds another click handler; binding a button twice would open its page twice per
    /// press.
    /// </summary>
    private static void Bind(Button button, string link)
    {
        button.Owner.Active = !string.IsNullOrEmpty(link);
        button.Clicked += () => Application.OpenLink(link);
    }

    private void BindLinks()
    {
        var links = ConfigManager.GetConfig<GameConfigConstant>().constant;
        Bind(btn_facebookPage, links.FbFanpageUrl);
        Bind(btn_discord, links.DiscordUrl);
        Bind(btn_x, links.XUrl);
        Bind(btn_feedback, links.FeedbackUrl);
        Bind(btn_report, links.ReportUrl);
    }
}
