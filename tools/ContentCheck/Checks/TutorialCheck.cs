/*
 * Looks up fixed equipment and costume ids in the loaded tables, so that an id which no longer
 * resolves is reported as a fault.
 */
namespace Vitrail.ContentChecks;

/// <summary>The first tutorials refer to some items by id.</summary>
public sealed class TutorialCheck : IContentCheck
{
    public const int LentCostume = 2027;
    private const int LentWeapon = 120,
        MergedBreastplate = 301;

    public void Run(ContentCheck check)
    {
        var (knight, pieces) = (new CharacterId(1, 1), check.Tables.GetConfig<EquipmentGenerationConfig>());
        // Try records a fault only if the lookup throws, so both equipment ids are judged by
        // exceptions, while the costume below is judged by a null result through Expect.
        check.Try("EquipmentGenerationConfig", $"{LentWeapon}", () => pieces.GetEquipmentStatInfo(EquipmentType.Weapon, LentWeapon));
        check.Try(
            "EquipmentGenerationConfig",
            $"{MergedBreastplate}",
            () => pieces.GetEquipmentStatInfo(EquipmentType.ChestArmor, MergedBreastplate)
        );
        check.Expect(
            check.Tables.GetConfig<CostumeConfig>().GetVisual(knight, CostumeType.Body, LentCostume) != null,
            "CostumeConfig",
            $"{LentCostume}",
            "the first hero wears it in the first battle"
        );
    }
}
