namespace Vitrail.Battle;

/// <summary>
/// The default arrangement of the controls, shared by the battle and by the preview in the settings. Places are those on a
/// screen of the least size; buttons count from the foot of their group, which grows upwards with the big buttons. Even then
/// all of them lie below the marked ground; see <see cref="CameraSettings.PlayLine"/>.
/// </summary>
internal static class ControlPlaces
{
    public const int ButtonSize = 64,
        SmallSize = 56,
        AttackSize = 100;

    /// <summary>From one button to the next; the rows interlock.</summary>
    private const int Step = 74;

    private const int LowerRow = 43,
        UpperRow = 102;

    public static readonly Vector2 JoystickGroup = new(-490, -290),
        InputGroup = new(500, -356),
        Attack = new(70, 68),
        Jump = Lower(0),
        Dash = Lower(1),
        Switch = Lower(2),
        Heal = Lower(3),
        Pet = Lower(4),
        Hint = Lower(5) + new Vector2(Step / 2, 0);

    public static readonly (Vector2 Place, string Icon, Tone Tone, string Control)[] Skills =
    [
        (Upper(2), "flame", Tone.Violet, GameControls.Skill1),
        (Upper(1), "lightning", Tone.Green, GameControls.Skill2),
        (Upper(0), "shard", Tone.Amber, GameControls.Skill3),
    ];

    /// <summary>The passive skills continue the row of the active ones.</summary>
    public static Vector2 Passive(int index) => Upper(Skills.Length + index);

    public static SceneObject At(this SceneObject piece, Vector2 place) => piece.At(place.X, place.Y);

    /// <summary>Counted from the attack button.</summary>
    private static Vector2 Lower(int index) => new(-12 - Step * index, LowerRow);

    private static Vector2 Upper(int index) => new(-12 - Step / 2 - Step * index, UpperRow);
}
