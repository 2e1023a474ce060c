namespace Vitrail.Battle.ModifierConfigs;

/// <summary>A change of speed that doesn't replace the first kind.</summary>
public class MoveSpeed2ModifierConfig : MoveSpeedModifierConfig
{
    public MoveSpeed2ModifierConfig()
        : base(ModifierType.MovementSpeed2) { }
}
