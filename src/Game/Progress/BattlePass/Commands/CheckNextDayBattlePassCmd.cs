/*
 * Brings the pass up to the given server time, ending its day, week or season as needed.
 */
namespace Vitrail.Progress;

/// <summary>Carries the server's time in seconds since 1970.</summary>
public sealed class CheckNextDayBattlePassSignal : Signal<int>;

public sealed class CheckNextDayBattlePassCmd : AbsBattlePassCmd
{
    [Inject]
    private int Time { get; set; }

    public override void Execute()
    {
        // Settle must come first: Reset clears the ended quests and moves LastTimeLogin, by which
        // Settle finds them.
        BattlePassTurn.Settle(Hero, ConfigManager, InjectionBinder, Time);
        BattlePassTurn.Reset(Hero, Table, Time);
    }
}
