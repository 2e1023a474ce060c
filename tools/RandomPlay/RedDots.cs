using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>A red dot in the lobby is lit exactly while its screen has something to claim. Looks at one screen a time, with all its tabs.</summary>
internal sealed class RedDots(RandomPlayer player, Action<int> step)
{
    /// <summary>The server answers, and then the dots look again.</summary>
    private const int FramesUntilLit = 150;

    private const int FramesToSettle = 70,
        FramesOnTab = 20,
        ActionsBetweenVisits = 30;

    /// <summary>The lobby's buttons whose screens hand over what they claim themselves.</summary>
    private static readonly (string Name, Type Screen)[] Buttons =
    [
        ("btnCheckInEvent", typeof(CheckInEventPopup)),
        ("btnFreeDailyAds", typeof(AdsFreeRewardPopup)),
        ("btnDailyLogin", typeof(DailyLoginPopup)),
        ("btnAchievement", typeof(AchievementPopup)),
        ("btnShopCard", typeof(ShopCardPopup)),
        ("btnShopResource", typeof(ShopResourcePopup)),
        ("btnBattlePass", typeof(BattlePassPopup)),
        ("btn_mailBox", typeof(MailBoxTabDetailInfo)),
        ("btnEvents", typeof(EventPopup)),
    ];
    private static readonly string[] Marks = ["icon_notify", "notifyIcon", "notifyLeaderboard", "notify"];
    private static readonly string[] Captions = ["CLAIM", "CLAIM_ALL", "FREE", "SHOP_CARD_FREE_OPEN"];

    private int visits,
        actions;

    /// <summary>To be called after each action; now and then it visits a screen. Returns the fault, if there is one.</summary>
    public string? Visit()
    {
        if (++actions < ActionsBetweenVisits || !IsLobbyInFront())
            return null;
        actions = 0;
        var (name, type) = Buttons[visits++ % Buttons.Length];
        // Calls that fail may darken a dot or keep a screen closed.
        LocalFunctions.Current.Faults.Clear();
        LocalFunctions.Current.IsReachable = true;
        MailBoxIconNotify.Fetch(Get<MainCharacterData>());
        Get<CheckLobbyAnnouncementSignal>().Dispatch();
        Event7DayNews.Fetch(Get<MainCharacterData>(), Get<ConfigManager>());
        step(FramesUntilLit);
        if (
            !IsLobbyInFront()
            || Scenes.FindFirst<MainScenePopup>()!.Owner.FindDeepChild(name) is not { } button
            || !RandomPlayer.IsReachable(button)
        )
            return null;

        var isLit = button.FindDeepChild("icon_notify")!.Active;
        player.Press(button, () => step(1));
        step(FramesToSettle);
        var screen = Scenes.FindAll<AbsPopup>().FirstOrDefault(popup => popup.IsActive && popup.GetType() == type);
        if (screen == null || FindClaim(screen.Owner) is var claim && claim != null == isLit)
            return null;
        return isLit
            ? $"The dot of {name} is lit, but nothing can be claimed there"
            : $"The dot of {name} is dark, but {claim} can be pressed there";
    }

    private static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    private static bool IsLobbyInFront() => Scenes.FindFirst<MainScenePopup>() is { } lobby && PopupNotifyManager.IsInFront(lobby);

    private string? FindClaim(SceneObject screen)
    {
        // The calendar's tab of events leads to screens that other dots speak for.
        for (var tabs = new HashSet<string> { "tab_events" }; ; )
        {
            if (FindShownClaim(screen) is { } claim)
                return claim;
            var tab = screen
                .GetAllInChildren<PressArea>()
                .Select(area => area.Owner)
                // Those within a tab come last, and are gone with it.
                .LastOrDefault(each => IsTab(each) && !tabs.Contains(each.Name) && RandomPlayer.IsReachable(each));
            if (tab == null)
                return FindClaimInEvents(screen);
            tabs.Add(tab.Name);
            player.Press(tab, () => step(1));
            step(FramesOnTab);
        }
    }

    /// <summary>The rows of the list of events lead to screens of their own.</summary>
    private string? FindClaimInEvents(SceneObject list)
    {
        var rows = list.GetAllInChildren<RecurringEventTabView>().Select(row => row.Owner).ToArray();
        foreach (var row in rows)
        {
            player.Press(row, () => step(1));
            step(FramesToSettle);
            if (Scenes.FindFirst<ChangeDisplayNamePopup>() is { IsActive: true } question)
            {
                player.Press(question.Owner.FindDeepChild("btn_confirm"), () => step(1));
                step(FramesToSettle);
            }
            var opened = Scenes
                .FindAll<AbsPopup>()
                .FirstOrDefault(popup => popup is { IsActive: true } and (RecurringEventPopup or Event7DayPopup));
            if (opened == null)
                continue;
            if (FindClaim(opened.Owner) is { } claim)
                return claim;
            opened.BackPopup();
            step(FramesOnTab);
        }
        return null;
    }

    private static bool IsTab(SceneObject button) =>
        button.Name.StartsWith("tab_", StringComparison.Ordinal)
        || button.Name.StartsWith("day_", StringComparison.Ordinal)
        || button.Name is "questTab" or "rewardTab";

    /// <summary>Some gifts come by themselves with the look at their tab.</summary>
    private static string? FindShownClaim(SceneObject screen) =>
        Scenes.FindFirst<RewardPopup>() is { IsActive: true } gift
            ? gift.Owner.Name
            : screen.GetAllInChildren<Button>().FirstOrDefault(button => !button.IsGrey && IsClaim(button.Owner))?.Owner.Name;

    private static bool IsClaim(SceneObject button) =>
        !IsForVideo(button)
        // Every screen's header leads to the mail, and a listed event to a screen of its own.
        && button.Name != "btn_mailBox"
        && button.GetInParents<RecurringEventTabView>() == null
        && (
            !IsTab(button) && Marks.Any(mark => button.FindDeepChild(mark) is { ActiveInScene: true })
            || button.GetAllInChildren<Label>().Any(label => Captions.Any(caption => label.Text == LocalizationText.GetString(caption)))
        );

    /// <summary>An offer for a video is no claim, but the reward of a finished quest is. Some buttons show the picture in place of a currency's.</summary>
    private static bool IsForVideo(SceneObject button) =>
        button.Name != "btnAdClaim"
        && (
            button.FindDeepChild("sp_video") is { ActiveInScene: true }
            || button.GetAllInChildren<Sprite>().Any(sprite => sprite.SpriteName == IconNames.ICON_VIDEO)
        );
}
