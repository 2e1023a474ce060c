/*
 * Carries the settings of a camera shake as plain fields, under the modifier type CameraFxShake.
 */
namespace Vitrail.Battle.ModifierConfigs;

public class CameraShakeFxConfig() : BaseModifierConfig(ModifierType.CameraFxShake)
{
    public Vector2 strength;
    public float duration;
    public int vibrato;
    public float smoothness;
    public float randomness;
    public bool useRandomInitialAngel;
    public Vector3 rotation;
}
