namespace Vitrail.Player;

/// <summary>Checks once per second for a new day and notifies the open scene.</summary>
public sealed class CheckNewDayManager : SimTimeObserver
{
    private const float interval = 1;

    /// <summary>A clock that is further behind counts as corrected, as in the backend.</summary>
    private const long MaxSecondsBehind = 7 * TimeSpan.SecondsPerDay;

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

        var (from, now) = (userData.lastTimeCheckNewDay, TimeUtils.CurrentTimeInSecond());
        if (from == 0 || TimeUtils.IsThroughNewDay(from, now))
            Begin(binder, from);
        // Following a clock that was turned back over midnight would begin the same day twice.
        if (now > from || (long)from - now > MaxSecondsBehind)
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

/// <summary>The calendar has moved on since the player's last check.</summary>
public sealed class OnThroughNewDaySignal : Signal;
