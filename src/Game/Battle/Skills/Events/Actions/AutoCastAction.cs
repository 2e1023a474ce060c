namespace Vitrail.Battle;

/// <summary>Marks a skill that is cast automatically. It does nothing on the timeline.</summary>
public class AutoCastAction() : BaseAction(ActionType.AutoCast)
{
    public string autoCastWith;

    /// <summary>When that happens.</summary>
    public enum AutoCastWith
    {
        StartDungeon = 0,
        Resurrect = 1,
    }

    public AutoCastWith GetAutoCastWith() => autoCastWith.Parse<AutoCastWith>();
}
