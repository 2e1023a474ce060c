/*
 * Holds, for each slot of a drawn set, the bounds of its share and tolerance. The shared instance
 * comes from the resource at Path, or has the defaults below if that load gives null. Draw picks
 * the four bounds of a slot and draws one number from each pair.
 */
namespace Vitrail.Modes;

/// <summary>How much of a target each slot of a drawn set should supply.</summary>
public sealed class GenerateEquipmentConfig
{
    public const string Path = "Config/Bot/GenerateConfig";

    private static readonly RunState<GenerateEquipmentConfig> Loaded = new(() => Resources.Load<GenerateEquipmentConfig>(Path) ?? new());

    /// <summary>Ratio1 to Ratio2 is the share of the target in percent; Number1 to Number2 the tolerance, as a factor of that share.</summary>
    public float weaponRatio1 = 1,
        weaponRatio2 = 20,
        weaponNumber1 = 0.5f,
        weaponNumber2 = 5;
    public float helmetRatio1,
        helmetRatio2 = 30,
        helmetNumber1 = 0.5f,
        helmetNumber2 = 5;
    /// <summary>
    /// While both ratios are 0 the share is 0 too, and a piece fits only if its stat is 0. Positive
    /// stats need ratios from the loaded config.
    /// </summary>
    public float chestArmorRatio1,
        chestArmorRatio2,
        chestArmorNumber1 = 0.5f,
        chestArmorNumber2 = 0.5f;
    public float pantRatio1,
        pantRatio2,
        pantNumber1 = 0.5f,
        pantNumber2 = 0.5f;
    public float ringRatio1,
        ringRatio2,
        ringNumber1 = 0.5f,
        ringNumber2 = 0.5f;
    public float amuletRatio1,
        amuletRatio2,
        amuletNumber1 = 0.5f,
        amuletNumber2 = 0.5f;

    public static GenerateEquipmentConfig Instance => Loaded.Value;

    /// <summary>
    /// For a target of 10000, a ratio of 10 and a tolerance of 0.5 mean a share of 1000, for which
    /// DrawPiece accepts 500 to 1500. Slots without bounds, such as Wing, throw.
    /// </summary>
    public (float Ratio, float Tolerance) Draw(EquipmentType slot)
    {
        var (ratio1, ratio2, number1, number2) = slot switch
        {
            EquipmentType.Weapon => (weaponRatio1, weaponRatio2, weaponNumber1, weaponNumber2),
            EquipmentType.Helmet => (helmetRatio1, helmetRatio2, helmetNumber1, helmetNumber2),
            EquipmentType.ChestArmor => (chestArmorRatio1, chestArmorRatio2, chestArmorNumber1, chestArmorNumber2),
            EquipmentType.Pant => (pantRatio1, pantRatio2, pantNumber1, pantNumber2),
            EquipmentType.Ring => (ringRatio1, ringRatio2, ringNumber1, ringNumber2),
            EquipmentType.Amulet => (amuletRatio1, amuletRatio2, amuletNumber1, amuletNumber2),
            _ => throw new ArgumentOutOfRangeException(nameof(slot)),
        };
        return (SharedRandom.Range(ratio1, ratio2), SharedRandom.Range(number1, number2));
    }
}
