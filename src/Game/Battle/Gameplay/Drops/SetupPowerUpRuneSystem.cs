namespace Vitrail.Battle;

/// <summary>Lets defeated monsters drop runes.</summary>
public sealed class SetupPowerUpRuneSystem : Command
{
    public static readonly CharacterId[] CHARACTER_ID_OF_RUNE = [new(100, 1), new(100, 2), new(100, 3)];

    public override void Execute() { } // NotBuilt.Yet()
}
