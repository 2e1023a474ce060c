namespace Vitrail.Battle;

public class AutoCastAction
{
    /// <summary>When a skill is cast without being asked for.</summary>
    public enum AutoCastWith { StartDungeon = 0, Resurrect = 1 }
}
