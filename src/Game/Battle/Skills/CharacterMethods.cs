namespace Vitrail.Battle;

public static class CharacterMethods
{
    /// <summary>Looks and moves to the right when the distance is above 0, otherwise to the left.</summary>
    public static void TurnToward(this Skills.Character character, float distance)
    {
        if (distance > 0)
        {
            character.SetFacingDirectionToRight();
            character.SetMovingDirectionToRight();
        }
        else
        {
            character.SetFacingDirectionToLeft();
            character.SetMovingDirectionToLeft();
        }
    }

    /// <summary>Turns what is meant for a character who looks to the right to its own side.</summary>
    public static Vector2 Mirrored(this Skills.Character character, Vector2 offset) => new(offset.X * character.FacingDirection.ToNormalizedVector2().X, offset.Y);

    public static bool Meets(this Skills.Character character, JumpAction.Requirement requirement) => requirement switch
    {
        JumpAction.Requirement.Ground => character.IsOnGround,
        JumpAction.Requirement.Air => !character.IsOnGround,
        _ => true,
    };
}
