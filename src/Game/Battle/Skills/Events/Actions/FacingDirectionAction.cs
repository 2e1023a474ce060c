namespace Vitrail.Battle;

/// <summary>Makes the caster look to a side. Times are seconds.</summary>
public class FacingDirectionAction() : BaseAction(ActionType.FacingDirection)
{
    public string direction = nameof(FacingDirection.Left);
    public float duration;

    /// <summary>How often the caster looks again.</summary>
    public float interval;

    public enum FacingDirection
    {
        Left = 0,
        Right = 1,
        Enemy = 2,
        Opposite = 3,
    }

    public FacingDirection ShowDirection() => direction.Parse<FacingDirection>();
}
