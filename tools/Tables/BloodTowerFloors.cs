namespace Vitrail.Tables;

/// <summary>Difficulty of the tower's twenty floors. Monsters are at level 1; each room adds to their strength.</summary>
public static class BloodTowerFloors
{
    public const int Floors = 20;
    public const int RoomsOfFloor = 10;

    private const int FirstBattle = 15;
    private const int FloorsOfDifficulty = Floors / 4;

    public static Difficulty DifficultyOf(int floor) => (Difficulty)((floor - 1) / FloorsOfDifficulty);

    /// <summary>Monsters hit harder than in the adventure, because a run gains a buff and some health with every room.</summary>
    public static double AttackScale(Difficulty difficulty) => 1.3 + 0.15 * (int)difficulty;

    /// <summary>The adventure's battle that a room is as hard as.</summary>
    public static double BattleOf(int floor, int room) =>
        FirstBattle + (ProgressionCurve.LastBattle - FirstBattle) * ((floor - 1) + (room - 1) / (double)RoomsOfFloor) / Floors;

    public static double BattleOf(Difficulty difficulty) => BattleOf((int)difficulty * FloorsOfDifficulty + 1, 1);
}
