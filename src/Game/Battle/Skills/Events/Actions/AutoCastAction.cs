namespace Vitrail.Battle;

/// <summary>Marks a skill that is cast without being asked for. On the timeline it does nothing.</summary>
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
