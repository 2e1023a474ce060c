/*
 * Shows the announcements as pages, of which one is active at a time. The pages are built on the
 * first showing that yields any and kept in lobbyAnnouncementSubPopups, so later showings reuse
 * them and return to the last index. The arrows and knobs follow from the page count and
 * currentSubPopupIndex, which ShowSubPopupByIndex alone sets.
 */
namespace Vitrail.Online;

/// <summary>The announcements as a carousel of pages.</summary>
public sealed class LobbyAnnouncementPopup : AbsPopup<ShowLobbyAnnouncementPopupParameter>
{
    private readonly List<LobbyAnnouncementSubPopup> lobbyAnnouncementSubPopups = [];

    [Child]
    private readonly SceneObject pages;

    [Child]
    private readonly List<Sprite> knobList;

    [Child]
    private readonly Toggle notShowAgain;

    [Child]
    private readonly Button btn_previous;

    [Child]
    private readonly Button btn_next;

    [Child]
    private readonly Button btn_close;

    private int currentSubPopupIndex;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    protected override bool EnableBack => true;

    private int maxSubPopup => lobbyAnnouncementSubPopups.Count;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        // Adding the page count before the modulo keeps the index from turning negative: with 3
        // pages, 0 leads to (0 + 3 - 1) % 3 = 2, and the next button leads from 2 back to 0. With
        // no pages the modulo would throw, but OnShowPopup hides the popup in that case.
        btn_previous.Clicked += () => ShowSubPopupByIndex((currentSubPopupIndex + maxSubPopup - 1) % maxSubPopup);
        btn_next.Clicked += () => ShowSubPopupByIndex((currentSubPopupIndex + 1) % maxSubPopup);
        notShowAgain.Changed += isOn =>
        {
            Hero.SetNotShowAnnouncementAgain(isOn);
            SaveAndLoadController.Save();
        };
    }

    protected override void OnShowPopup(ShowLobbyAnnouncementPopupParameter parameter)
    {
        if (maxSubPopup == 0)
            foreach (var announcement in parameter.announcementDatas.Where(each => each.popupConfig is { isShow: true }))
                AddPage(announcement);
        // Still zero if no announcement asks for a page, or if AddPage has skipped them all.
        if (maxSubPopup == 0)
        {
            Hide();
            return;
        }
        notShowAgain.Value = Hero.IsCheckNotShowAnnounceAgain();
        btn_previous.Owner.Active = btn_next.Owner.Active = maxSubPopup > 1;
        ShowSubPopupByIndex(currentSubPopupIndex);
        Focus.Enter(btn_close.Owner);
    }

    private void AddPage(AnnouncementData announcement)
    {
        var name = announcement.popupConfig!.prefabId;
        // The name comes with the announcement and becomes part of a template path, so it is
        // looked up only if it passes as a plain name. A refused name ends like an unknown one:
        // the page is skipped with a warning and the others still appear.
        var template = Utils.IsPlainName(name) ? Templates.Find(LobbyAnnouncementSubPopup.Folder + name) : null;
        if (
            template?.Get<LobbyAnnouncementSubPopup>() == null
            || announcement.path == null
            || !announcement.path.TryGetTarget(out var target)
        )
        {
            Log.Warning($"Announcement {announcement.id} is skipped: unknown page \"{name}\" or link \"{announcement.path?.link}\"");
            return;
        }
        var page = TemplateUtils.InstantiateTemplate(pages, template).Get<LobbyAnnouncementSubPopup>()!;
        page.InjectData(announcement, target, Hide);
        lobbyAnnouncementSubPopups.Add(page);
    }

    private void ShowSubPopupByIndex(int shown)
    {
        currentSubPopupIndex = shown;
        foreach (var (index, page) in lobbyAnnouncementSubPopups.Index())
            page.Owner.Active = index == shown;
        // The template makes a fixed row of knobs, so the surplus is switched off: with 3 pages,
        // knobs 0 to 2 stay.
        foreach (var (index, knob) in knobList.Index())
        {
            knob.Owner.Active = index < maxSubPopup;
            knob.Accent = index == shown ? Look.Gold : Look.Plate;
        }
    }
}
