/*
 * Fills a fixed row of banners and scrolls through them by itself. CheckUnlockOfferPack rebuilds
 * the entries from announcements and active offers, resets the position and shows the frame if
 * there is something in it. OnFrame refills the row as soon as a shown banner has ended, follows
 * which banner is centred, and moves on after DURATION seconds without use. OfferPackPopup pages
 * through the same ProductInfos.
 */
namespace Vitrail.Economy;

/// <summary>The lobby's carousel: the announcements that ask for a banner, then the offers.</summary>
public sealed class OfferPackContainer : View
{
    private const int MAXIMUM_ITEM = 10,
        Gap = 8;

    /// <summary>Seconds for which a banner stays.</summary>
    private const float DURATION = 5;

    [Child]
    private readonly SceneObject frame;

    [Child]
    private readonly ScrollView scrollView;

    [Child]
    private readonly List<OfferPackIconView> tableBanner;

    [Child]
    private readonly PageDots nodes;

    [Child("tableBanner")]
    private readonly CenterOnChild centerOnChild;

    private int count,
        currentIndex;
    private float elapsed;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>The offers, without the announcements.</summary>
    public List<BundleProductInfo> ProductInfos { get; private set; } = [];
    public bool HasCheckUnlockOfferPack { get; private set; }

    /// <summary>
    /// Dragging, or focus on a banner, holds the row still, because OnFrame keeps elapsed at 0
    /// meanwhile.
    /// </summary>
    private bool IsInUse => scrollView.IsDragging || Focus.Current?.Owner.Parent == centerOnChild.Owner;

    /// <summary>
    /// Creates all MAXIMUM_ITEM banners at once; filling the row later just switches them on and
    /// off. The frame stays hidden until a check finds an entry.
    /// </summary>
    public static SceneObject Build(string name)
    {
        var banners = Kit.Row("tableBanner", Enumerable.Range(0, MAXIMUM_ITEM).Select(index => OfferPackIconView.Build($"banner_{index}")));
        var list = Kit.List("scrollView", banners.Gap(Gap).With(new CenterOnChild()), ScrollAxis.Horizontal);
        list.Size(OfferPackIconView.Width, OfferPackIconView.Height).Get<ScrollView>()!.Padding = 0;
        list.FindDeepChild("mark")!.Hidden();
        return Kit.Row(name, Kit.Column("frame", list, PageDots.Build("nodes", MAXIMUM_ITEM, 14)).Gap(4).Hidden())
            .With(new OfferPackContainer());
    }

    public void CheckUnlockOfferPack(MainCharacterData hero, ConfigManager configManager)
    {
        ProductInfos = PackUtils.GetAllBundleSatisfyActive(PackCategory.Offer, hero, configManager);
        // Announcements come first and so keep their places when space runs out. With 3
        // announcements and 9 offers, the last 2 offers get no banner but stay in ProductInfos,
        // where the popup can still reach them.
        var entries = Announcements().Concat(ProductInfos).Take(MAXIMUM_ITEM).ToList();
        (count, currentIndex, elapsed, HasCheckUnlockOfferPack) = (entries.Count, 0, 0, true);
        frame.Active = count > 0;
        foreach (var (index, banner) in tableBanner.Index())
        {
            // Banners from count on keep their old data, which OnFrame passes over because it asks
            // active ones alone whether they have ended.
            banner.Owner.Active = index < count;
            if (index < count)
                banner.UpdateData(entries[index], this, hero, configManager);
        }
        scrollView.ResetPosition();
        nodes.Show(currentIndex, count);
    }

    protected override void OnFrame()
    {
        // With no entry, the remainder by count would divide by zero and the clamp would get an
        // upper bound below its lower one.
        if (count == 0)
            return;
        if (tableBanner.Exists(static banner => banner.Owner.Active && banner.HasEnded))
        {
            // Also resets index and time, so the rest of this frame has nothing left to do.
            CheckUnlockOfferPack(Hero, ConfigManager);
            return;
        }

        UpdateCurrentBannerIndex();
        elapsed = IsInUse ? 0 : elapsed + Clock.Delta;
        if (elapsed < DURATION)
            return;
        elapsed = 0;
        // The remainder leads from the last banner back to the first: with 4 entries, index 3 goes
        // to (3 + 1) % 4 = 0. currentIndex is not set here, as it follows the scroll position.
        centerOnChild.CenterOn(tableBanner[(currentIndex + 1) % count].Owner);
    }

    /// <summary>An announcement whose link names no target has no banner.</summary>
    private static IEnumerable<BundleProductInfo> Announcements()
    {
        foreach (var each in LobbyAnnouncementsStaticData.listAnnouncementData)
        {
            // A missing path or link fails to parse too, so path is not null past this check.
            if (each.bannerConfig is not { isShow: true } || !Enum.TryParse<QuickPathName>(each.path?.link, out var target))
                continue;
            var banner = new AnnouncementBundleProductInfo(target, each.path!.key ?? "") { Title = each.title };
            banner.SetBGSprite(each.bannerConfig.backgroundImage ?? "");
            yield return banner;
        }
    }

    private void UpdateCurrentBannerIndex()
    {
        // One banner takes 272 + 8 = 280 units, so a position of -600 gives 2.14 and index 2. The
        // clamp keeps a row pulled past either end within the entries.
        var centred = Math.Clamp((int)MathF.Round(-scrollView.Position.X / (OfferPackIconView.Width + Gap)), 0, count - 1);
        if (centred == currentIndex)
            return;
        currentIndex = centred;
        nodes.Show(currentIndex, count);
    }
}
