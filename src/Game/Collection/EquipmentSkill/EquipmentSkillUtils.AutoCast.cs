/*
 * Casts the skills unlocked by worn equipment that fire by themselves at a given moment. Weapons
 * tells the weapon in hand from the other one, whose running skills are interrupted first.
 * UnlockedSkills then turns the worn pieces into a set of skill ids, and the loadout is walked
 * against that set, with CastsItself checking the moment and TryCast doing the cast. The entity
 * must carry the components for skills and equipped skills and, when a main weapon is worn, the
 * hero state machine.
 */
namespace Vitrail.Collection;

public static partial class EquipmentSkillUtils
{
    /// <summary>Stops the skills of the weapon that is put away, then casts the worn skills that cast themselves at this moment.</summary>
    public static void CastSkillIfSkillIsAutoCast(
        Entity entity,
        AutoCastAction.AutoCastWith moment,
        MainCharacterData hero,
        ConfigManager configManager
    )
    {
        var character = entity.GetComponent<SkillComponent>()!.Character!;
        var (inHand, offHand) = Weapons(entity, hero);
        // ToList finishes the search before the first interruption, so that ending skills cannot
        // disturb the enumeration of ongoing ones.
        foreach (var skill in UnlockedSkills(offHand, SkillCategory.Skill).SelectMany(character.FindOngoingSkills).ToList())
        {
            skill.InterruptModifiers();
            character.InterruptSkill(skill);
        }

        // Each piece contributes one category only, and the weapon out of hand contributes
        // nothing.
        HashSet<SkillId> worn =
        [
            .. UnlockedSkills(inHand, SkillCategory.Skill),
            .. UnlockedSkills(EquipmentUtils.GetEquippedEquipment(hero, EquipmentType.Ring), SkillCategory.Healing),
            .. UnlockedSkills(EquipmentUtils.GetEquippedEquipment(hero, EquipmentType.Amulet), SkillCategory.Resurrect),
            .. UnlockedSkills(EquipmentUtils.GetEquippedEquipment(hero, EquipmentType.Pant), SkillCategory.PassiveRecovery),
        ];
        var loadout = entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills;
        // The loadout sets the order of casting. Remove both tests for the id and takes it out, so
        // a skill listed among the actives and the passives is tried at most once.
        foreach (var skill in loadout.Actives.Concat(loadout.Passives))
            if (worn.Remove(skill.SkillId) && CastsItself(skill, moment))
                TryCast(skill.SkillId);

        // One skill that cannot be cast must stop neither the others nor the start of the battle.
        void TryCast(SkillId id)
        {
            try
            {
                if (character.IsSkillCastable(id))
                    character.CastSkill(id, SkillCastingSource.FromEntityCreation());
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }

        IEnumerable<SkillId> UnlockedSkills(EquipmentCollectData? piece, SkillCategory category)
        {
            // An empty slot lends no skills.
            if (piece?.equipmentConfigId is not { } id)
                return [];
            var info = EquipmentUtils
                .GetEquipmentGenerationConfig(hero.CharacterId(), configManager)
                .GetEquipmentStatInfo(id.equipmentType, id.visualId);
            // A slot's index here is also its index in the unlock levels: levels 2, 0, 1 keep
            // slots 0 and 2. Distinct merges slots that lend the same skill.
            return info
                .SlotInfos.Where((_, index) => GetSkillLevel(configManager, piece, index) > 0)
                .Select(slot => new SkillId(hero.groupId, category, slot.SkillId, info.WeaponStyle))
                .Distinct();
        }
    }

    private static (EquipmentCollectData? InHand, EquipmentCollectData? OffHand) Weapons(Entity entity, MainCharacterData hero)
    {
        if (EquipmentUtils.GetMainWeapon(hero) is not { } main)
            return (null, null);
        // The main weapon counts as in hand when the state machine reports none. With main A and
        // sub B, showing B gives (B, A), while showing A or nothing gives (A, B).
        var inHand = entity.GetComponent<HeroStateMachineComponent>()!.StateMachineHero!.ShowCurrentEquipmentCollectData() ?? main;
        return (inHand, inHand == main ? EquipmentUtils.GetSubWeapon(hero) : main);
    }

    /// <summary>
    /// One enabled event with a matching moment, in any phase, is enough; disabled events do not
    /// count.
    /// </summary>
    private static bool CastsItself(EquippedSkill skill, AutoCastAction.AutoCastWith moment) =>
        skill
            .SkillConfig.eventCollection.SelectMany(phase => phase.events)
            .Any(each => each is { enable: true, action: AutoCastAction action } && action.GetAutoCastWith() == moment);
}
