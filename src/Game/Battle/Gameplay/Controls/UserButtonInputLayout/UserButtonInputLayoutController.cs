/*
 * Works out places and sizes of the battle controls from the preset template and three settings.
 * Each getter looks its piece up in the loaded template by name and then applies the swap, the
 * offset or the scale, so no result is kept between calls.
 */
namespace Vitrail.Battle;

/// <summary>Positions of the battle buttons for each layout preset.</summary>
public sealed class UserButtonInputLayoutController(bool isSwapDashJump, bool isBigButton, bool isTightLayout)
{
    public const float BIG_BUTTON_SCALE = 1.1f;

    /// <summary>Brings both hands nearer to the middle.</summary>
    public static readonly Vector3 TIGHT_LAYOUT_OFFSET = new(40, 0, 0);

    private readonly SceneObject original = TemplateUtils.LoadTemplate(AssetPaths.USER_INPUT_PRESET_VIEW)!;

    private float Scale => isBigButton ? BIG_BUTTON_SCALE : 1;

    /// <summary>
    /// With the swap on, this reads the jump button's place while the jump getter reads the dash
    /// button's, so the two never land on one spot.
    /// </summary>
    public Vector3 GetButtonDashLocalPosition() => PlaceOf(isSwapDashJump ? "btn_jump" : "btn_dash");

    public Vector3 GetButtonJumpLocalPosition() => PlaceOf(isSwapDashJump ? "btn_dash" : "btn_jump");

    public Vector3 GetWgJoystickLocalPosition() => PlaceOf("wg_joyStick") + (isTightLayout ? TIGHT_LAYOUT_OFFSET : Vector3.Zero);

    /// <summary>
    /// Subtracts what the joystick adds: at an offset of 40, a joystick at x 100 goes to 140 and
    /// this group at x 500 to 460.
    /// </summary>
    public Vector3 GetWgInputLocalPosition() => PlaceOf("wg_input") - (isTightLayout ? TIGHT_LAYOUT_OFFSET : Vector3.Zero);

    public Vector3 GetWgInputLocalScale() => Find("wg_input").LocalScale * Scale;

    public int GetSize(int originalSize) => Numbers.ToInt(originalSize * Scale);

    public Vector3 GetIconScale(Vector3 scale) => scale * Scale;

    private Vector3 PlaceOf(string piece) => Find(piece).LocalPosition;

    private Transform Find(string piece) => original.FindNearest(piece)!.Transform;
}
