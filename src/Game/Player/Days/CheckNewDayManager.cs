namespace Vitrail.Player;

/// <summary>Checks once per second whether a day is over for the player or the hero in play, and notifies the open scene.</summary>
public sealed class CheckNewDayManager : SimTimeObserver
{
    private const float interval = 1;

    private UserData? userData;

    /// <summary>Seconds since the last look.</summary>
    private float t;

    [Inject]
    private GlobalData GlobalData { get; set; }

    /// <summary>The next step looks at once.</summary>
    public void UpdateUserData(UserData userData) => (this.userData, t) = (userData, interval);

    public void OnSimTime(float dt)
    {
        if (userData == null || (t += dt) < interval)
            return;
        t = 0;
        Check(userData);
    }

    private void Check(UserData userData)
    {
        // The new day stays pending until a scene binds the signal.
        var binder = GlobalData.GetLastestContext().InjectionBinder;
        if (!binder.Has<OnThroughNewDaySignal>())
            return;

        // Another player is bound while no game is open.
        var hero = binder.Find<MainCharacterData>();
        if (hero != null && !userData.mainCharacterDatas.Contains(hero))
            return;

        var (from, now) = (userData.lastTimeCheckNewDay, TimeUtils.CurrentTimeInSecond());
        if (from == 0 || TimeUtils.IsThroughNewDay(from, now) || hero is { days.IsAnyOver: true })
            Begin(binder, from);
        // Following a clock that was turned back over midnight would begin the same day twice.
        if (now > from || TimeUtils.IsThroughNewDay(from, now))
            userData.lastTimeCheckNewDay = now;
    }

    private static void Begin(InjectionBinder binder, int from)
    {
        DLog.Log($"A new day, the last was at {from}");
        try
        {
            binder.GetInstance<OnThroughNewDaySignal>().Dispatch();
        }
        catch (Exception error)
        {
            Log.Error("The new day", error);
        }
    }
}

/// <summary>A day may have passed. Its command settles and resets what is due; then the open screens hear of it.</summary>
public sealed class OnThroughNewDaySignal : Signal;
