namespace Vitrail.Online;

/// <summary>Shows while a gift waits in the mailbox. The lobby asks the server, and the mailbox keeps the answer true.</summary>
public sealed class MailBoxIconNotify : AbsIconNotify
{
    private const int MostMails = 1000;

    [Inject]
    private MainCharacterData Hero { get; set; }

    public static void Fetch(MainCharacterData hero)
    {
        if (LoginUtils.IsLinked())
            ServerRequest.Background.Send<MailBoxData>(
                MailBoxAPI.GetMailBoxData(hero, new(1, MostMails, 0, 0, 0, 0, null)),
                MailBoxCacheStaticData.Of(hero).NoteGifts
            );
    }

    protected override bool IsNotify() => LoginUtils.IsLinked() && MailBoxCacheStaticData.Of(Hero).HasGift;
}
