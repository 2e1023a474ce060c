/*
 * Stores the mode as the name of a Mode member, which ShowMode parses, so renaming a member leaves
 * existing data unmatched.
 */
namespace Vitrail.Battle.ModifierConfigs;

/// <summary>Changes the size of the carrier.</summary>
public class ScaleModifierConfig() : BaseModifierConfig(ModifierType.Scale)
{
    public float duration;
    public string mode = nameof(Mode.Assignment);
    public Vector3 scaleValue;

    public enum Mode
    {
        Assignment = 0,
        Increment = 1,
    }

    public Mode ShowMode() => mode.Parse<Mode>();
}
