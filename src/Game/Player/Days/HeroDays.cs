using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>The days that have begun for a hero, counted from 1970; 0 before the first.</summary>
public sealed class HeroDays
{
    /// <summary>A clock that is further behind counts as corrected, as in the backend.</summary>
    private const int MaxDaysBehind = 7;

    public int player;
    public int server;

    /// <summary>The date at the player's place.</summary>
    [JsonIgnore]
    public DateTime Date => TimeUtils.epoch.AddDays(player);

    [JsonIgnore]
    public bool IsAnyOver => Enum.GetValues<DayClock>().Any(IsOver);

    /// <summary>Whether a new day waits to begin. Following a clock that was turned back over midnight would begin the same day twice.</summary>
    public bool IsOver(DayClock clock) => clock.Today() - (clock == DayClock.Player ? player : server) is > 0 or < -MaxDaysBehind;

    public void BeginToday(DayClock clock)
    {
        if (clock == DayClock.Player)
            player = clock.Today();
        else
            server = clock.Today();
    }
}
