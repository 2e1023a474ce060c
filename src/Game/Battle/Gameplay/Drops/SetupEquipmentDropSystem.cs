namespace Vitrail.Battle;

/// <summary>Lets defeated monsters drop equipment and materials.</summary>
public sealed class SetupEquipmentDropSystem : Command
{
    public override void Execute() { } // NotBuilt.Yet()
}
