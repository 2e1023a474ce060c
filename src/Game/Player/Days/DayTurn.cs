namespace Vitrail.Player;

/// <summary>What one feature does when a hero's day turns.</summary>
/// <param name="Reset">Begins anew. It is left out if the settling failed, so that nothing earned is deleted.</param>
/// <param name="Settle">Pays or credits what was earned and not claimed.</param>
internal sealed record DayTurn(DayClock Clock, Action<NewDay>? Reset = null, Action<NewDay>? Settle = null);

/// <summary>What a turn works on.</summary>
/// <param name="Binder">Of the scene in which the day begins.</param>
internal sealed record NewDay(MainCharacterData Hero, ConfigManager Tables, InjectionBinder Binder)
{
    /// <summary>None of the player's heroes has begun the day yet.</summary>
    public bool IsFirstOfPlayer { get; init; }

    /// <summary>The hero is new.</summary>
    public bool IsNewHero { get; init; }
}
