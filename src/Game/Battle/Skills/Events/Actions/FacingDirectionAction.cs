namespace Vitrail.Battle;

public class FacingDirectionAction
{
    public enum FacingDirection { Left = 0, Right = 1, Enemy = 2, Opposite = 3 }
}
