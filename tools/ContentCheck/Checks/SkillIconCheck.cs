/*
 * Walks the equipment of hero groups 1 to 5, has EquipmentUtils name the icon for each slot's
 * skill, and expects a picture of that name.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every skill that a piece can lend to a hero has an icon.</summary>
public sealed class SkillIconCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        for (var group = 1; group <= 5; group++)
            CheckHero(check, new(group, 1));
    }

    private static void CheckHero(ContentCheck check, CharacterId hero)
    {
        var table = EquipmentUtils.GetEquipmentGenerationConfig(hero, check.Tables);
        foreach (var (key, piece) in table.equipments)
        foreach (var slot in piece.SlotInfos)
        {
            // The piece's weapon style and type go into the lookup along with the skill.
            var icon = EquipmentUtils.GetEquipmentSkill(new(slot.SkillId, 1, piece.WeaponStyle, piece.EquipmentType), hero, check.Tables);
            check.ExpectResource($"Pictures/SkillIcon/{icon}", table.GetType().Name, key);
        }
    }
}
