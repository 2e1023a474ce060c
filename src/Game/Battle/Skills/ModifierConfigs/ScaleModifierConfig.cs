namespace Vitrail.Battle.ModifierConfigs;

public class ScaleModifierConfig
{
    public enum Mode { Assignment = 0, Increment = 1 }
}
