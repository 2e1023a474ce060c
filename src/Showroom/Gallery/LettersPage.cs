namespace Vitrail.Showroom;

/// <summary>Mail, gift codes and announcements over the local backend. It needs the game's context: come here from the title.</summary>
internal sealed class LettersPage : IGalleryPage
{
    public string Name => "Letters and gift codes";

    public SceneObject Build()
    {
        var hero = GameContext.Latest.InjectionBinder.GetInstance<MainCharacterData>();
        hero.SetUserDeviceId(Application.DeviceId);
        if (!StaticDataRunTime.HasUserId())
            StaticDataRunTime.SetUserID("gallery");
        var buttons = Kit.Frame(
            "buttons",
            Kit.Button("open_mail", "MAILBOX", Tone.Blue).OnClick(() => PopupsPage.Signal<ShowMailBoxPopupSignal>().Dispatch()),
            Kit.Button("open_announcements", "NEWS", Tone.Blue).OnClick(() => Announce(hero)),
            GiftCodeLogic.Build()
        );
        return Kit.Page(
            "LettersPage",
            Kit.ResourceBar(),
            Kit.Row(buttons, Kit.Frame("tab", GiftCodeTabDetailInfo.Build())).Gap(Look.Margin)
        );
    }

    /// <summary>As the lobby does, but for a hero who has not come so far.</summary>
    private static void Announce(MainCharacterData hero) =>
        ServerRequest.Query.Send<AnnouncementData[]>(
            LobbyAnnouncementsAPI.FetchAllAnnouncements(hero, Application.Version),
            announcements => PopupsPage.Signal<ShowLobbyAnnouncementPopupSignal>().Dispatch(new(announcements))
        );
}
