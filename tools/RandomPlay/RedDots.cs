using Vitrail.Backend;

namespace Vitrail.RandomPlay;

/// <summary>
/// A red dot in the lobby leads to what it speaks for, and is dark only while that is not there. Looks at one screen a time, with all its
/// tabs.
/// </summary>
internal sealed class RedDots(RandomPlayer player, WayHome wayHome, Action<int> step)
{
    /// <summary>The server answers, and then the dots look again.</summary>
    private const int FramesUntilLit = 150;

    private const int FramesToSettle = 70,
        FramesOnTab = 20,
        ActionsBetweenVisits = 30,
        MaxActionsBetweenVisits = 100,
        MostClaims = 20;

    private static readonly Call[] Calls =
    [
        new("btnCheckInEvent", typeof(CheckInEventPopup)),
        // The other steps are free only for a hero who has bought time without breaks.
        new("btnFreeDailyAds", typeof(AdsFreeRewardPopup)) { SpeaksFor = button => IsWithin(button, "step_1") && IsFreeRewardDue() },
        new("btnDailyLogin", typeof(DailyLoginPopup)),
        // A period's chest lights none.
        new("btnAchievement", typeof(AchievementPopup)) { SpeaksFor = button => button.GetInParents<AchievementRowView>() != null },
        new("btnShopCard", typeof(ShopCardPopup)) { SpeaksFor = button => button.Name is "btn_openFree" or "btn_openX10" },
        // The level pass lights it until the first look, which brings a gift.
        new("btnShopResource", typeof(ShopResourcePopup))
        {
            SpeaksFor = button => button.GetInParents<PassShopLayoutController>() == null,
        },
        new("btnBattlePass", typeof(BattlePassPopup)) { IsRunning = IsSeasonRunning },
        new("btnEquipment", typeof(InventoryPopup)) { SpeaksFor = button => button.Name != "btnRecycle" },
    ];
    private static readonly string[] Marks = ["icon_notify", "sp_notify", "notifyIcon", "notify"];
    private static readonly string[] Captions = ["CLAIM", "CLAIM_ALL", "FREE", "SHOP_CARD_FREE_OPEN"];

    private int visits,
        actions;

    /// <summary>To be called after each action; now and then it visits a screen. Returns the fault, if there is one.</summary>
    public string? Visit()
    {
        if (++actions < ActionsBetweenVisits || !WayHome.IsLobbyInFront && (actions < MaxActionsBetweenVisits || !wayHome.ReturnToLobby()))
            return null;
        actions = 0;
        // Calls that fail may darken a dot or keep a screen closed.
        LocalFunctions.Current.Faults.Clear();
        LocalFunctions.Current.IsReachable = true;
        Get<CheckLobbyAnnouncementSignal>().Dispatch();
        // Some dots look only when the lobby is shown.
        Get<ShowMainScenePopupSignal>().Dispatch();
        step(FramesUntilLit);
        var turn = visits++ / 2 % Calls.Length;
        var call = Calls[turn];
        // Every second visit follows a dot.
        if (visits % 2 == 0)
            call = Calls[turn..].Concat(Calls).FirstOrDefault(each => FindButton(each) is { } lit && IsLit(lit)) ?? call;
        if (!WayHome.IsLobbyInFront || FindButton(call) is not { } button || !call.IsRunning())
            return null;

        var days = (DayClock.Player.Today(), DayClock.Server.Today());
        var isLit = IsLit(button);
        player.Press(button);
        step(FramesToSettle);
        var screen = Scenes.FindAll<AbsPopup>().FirstOrDefault(popup => popup.IsActive && popup.GetType() == call.Screen);
        if (screen == null)
            return null;
        var claim = FindClaim(screen.Owner, call);
        var fault = (isLit, claim) switch
        {
            (false, null) => null,
            (true, null) => $"The dot of {call.Button} is lit, but nothing can be claimed there",
            (false, _) => $"The dot of {call.Button} is dark, but {claim.Name} can be pressed there",
            (true, _) => StaysLit(call, screen, claim) ? $"The dot of {call.Button} stays lit after all claims" : null,
        };
        // The dot has looked before midnight, and the screen after it.
        return days == (DayClock.Player.Today(), DayClock.Server.Today()) ? fault : null;
    }

    /// <summary>Players follow the dots to claim. Back in the lobby, the dot must know by itself.</summary>
    private bool StaysLit(Call call, AbsPopup screen, SceneObject? claim)
    {
        for (var claims = 0; claim != null; claims++)
        {
            player.Press(claim);
            step(FramesToSettle);
            if (claims == MostClaims || !wayHome.ReturnTo(screen))
                return false;
            claim = FindClaim(screen.Owner, call);
        }
        if (!wayHome.ReturnToLobby())
            return false;
        step(FramesUntilLit);
        return WayHome.IsLobbyInFront && FindButton(call) is { } button && IsLit(button);
    }

    private static SceneObject? FindButton(Call call) =>
        Scenes.FindFirst<MainScenePopup>()?.Owner.FindDeepChild(call.Button) is { } button && RandomPlayer.IsReachable(button)
            ? button
            : null;

    private static bool IsLit(SceneObject button) => button.FindDeepChild("icon_notify")!.Active;

    private static T Get<T>() => GameContext.Latest.InjectionBinder.GetInstance<T>();

    /// <summary>After the clock has gone back, the next reward can be had before it is due if it was drawn already.</summary>
    private static bool IsFreeRewardDue() =>
        IaaUtils.SecondsUntilDue(Get<ConfigManager>().GetConfig<IAAConfig>().GetConfigAtStep(1)!, Get<MainCharacterData>()) < 0;

    private static bool IsSeasonRunning()
    {
        var pass = Get<MainCharacterData>().battlePass;
        return pass.IsRunning && TimeUtils.CurrentServerTimeInSeconds() < pass.EndTimeEvent;
    }

    private static bool IsWithin(SceneObject button, string name)
    {
        for (var each = button; each != null; each = each.Parent)
            if (each.Name == name)
                return true;
        return false;
    }

    private SceneObject? FindClaim(SceneObject screen, Call call)
    {
        // The calendar's tab of events leads to screens of their own.
        for (var tabs = new HashSet<string> { "tab_events" }; ; )
        {
            if (FindShownClaim(screen, call) is { } claim)
                return claim;
            var tab = screen
                .GetAllInChildren<PressArea>()
                .Select(area => area.Owner)
                // Those within a tab come last, and are gone with it.
                .LastOrDefault(each => IsTab(each) && !tabs.Contains(each.Name) && RandomPlayer.IsReachable(each));
            if (tab == null)
                return null;
            tabs.Add(tab.Name);
            player.Press(tab);
            step(FramesOnTab);
        }
    }

    private static bool IsTab(SceneObject button) =>
        button.Name.StartsWith("tab_", StringComparison.Ordinal) || button.Name is "questTab" or "rewardTab";

    /// <summary>Some gifts come by themselves with the look at their tab.</summary>
    private static SceneObject? FindShownClaim(SceneObject screen, Call call) =>
        Scenes.FindFirst<RewardPopup>() is { IsActive: true } gift
            ? gift.Owner
            : screen
                .GetAllInChildren<PressArea>()
                .Select(area => area.Owner)
                .Where(area => area.Get<Button>() is { IsGrey: false } || area.Get<ItemCell>() != null)
                .FirstOrDefault(button => button.ActiveInScene && IsClaim(button) && call.SpeaksFor(button));

    public static bool IsClaim(SceneObject button) =>
        !IsForVideo(button)
        && !IsTab(button)
        && (
            Marks.Any(mark => button.FindDeepChild(mark) is { ActiveInScene: true })
            || button.GetAllInChildren<Label>().Any(label => Captions.Any(caption => label.Text == LocalizationText.GetString(caption)))
        );

    /// <summary>An offer for a video is no claim. Some buttons show the picture in place of a currency's.</summary>
    private static bool IsForVideo(SceneObject button) =>
        button.FindDeepChild("sp_video") is { ActiveInScene: true }
        || button.GetAllInChildren<Sprite>().Any(sprite => sprite.SpriteName == IconNames.ICON_VIDEO);

    /// <summary>A button of the lobby, and the screen to which its dot calls.</summary>
    private sealed record Call(string Button, Type Screen)
    {
        /// <summary>Which of the claims on the screen must light the dot.</summary>
        public Func<SceneObject, bool> SpeaksFor { get; init; } = _ => true;

        /// <summary>Otherwise the look itself opens claims, which no dot can know.</summary>
        public Func<bool> IsRunning { get; init; } = () => true;
    }
}
