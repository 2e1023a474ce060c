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

    /// <summary>Mirrors a value authored for a right-facing character to this character's facing.</summary>
    public static Vector2 Mirrored(this Skills.Character character, Vector2 offset) =>
        new(offset.X * character.FacingDirection.ToNormalizedVector2().X, offset.Y);

    /// <summary>The centre of the character's body sphere; its position if it has none.</summary>
    public static Vector2 BodyCenter(this Skills.Character character) =>
        (Vector2)character.Position + (character.SceneObject.Get<ColliderConfigData>()?.body?.offset ?? Vector2.Zero);

    /// <summary>The visual id of the character's weapon; 0 if it has none of its own.</summary>
    public static int WeaponVisualId(this Skills.Character character) =>
        character.Entity.GetComponent<CustomizeVisualComponent>()?.ShownWeapon?.equipmentConfigId.visualId ?? 0;

    public static bool Meets(this Skills.Character character, JumpAction.Requirement requirement) =>
        requirement switch
        {
            JumpAction.Requirement.Ground => character.IsOnGround,
            JumpAction.Requirement.Air => !character.IsOnGround,
            _ => true,
        };
}
