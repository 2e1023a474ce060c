namespace Vitrail.Battle;

/// <summary>
/// The default arrangement of the controls, shared by the battle and by the preview in the settings. Places are those on a
/// screen of the least size; buttons count from the middle of their group. They all lie on the ground, where they hide no fighter.
/// </summary>
internal static class ControlPlaces
{
    public const int AttackSize = 108;

    public static readonly Vector2 JoystickGroup = new(-490, -290),
        InputGroup = new(500, -300),
        Attack = new(70, 20),
        Jump = new(-22, -10),
        Dash = new(-98, -10);

    public static readonly (Vector2 Place, string Icon, Tone Tone, string Control)[] Skills =
    [
        (new(-212, 62), "flame", Tone.Violet, GameControls.Skill1),
        (new(-136, 62), "lightning", Tone.Green, GameControls.Skill2),
        (new(-60, 62), "shard", Tone.Amber, GameControls.Skill3),
    ];

    public static SceneObject At(this SceneObject piece, Vector2 place) => piece.At(place.X, place.Y);
}
