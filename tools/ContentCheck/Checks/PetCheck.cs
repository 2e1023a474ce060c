/*
 * Follows the references of PetConfig into the monster, skill and text tables, and those of
 * RewardConfig back to PetConfig. Run stores the context and the table in fields that CheckPet
 * reads, so it has to set them before its first loop. After the companions it goes through the
 * levels with their evolutions, and last through the companions that rewards name.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every companion has a figure, a behaviour tree, skills and all levels.</summary>
public sealed class PetCheck : IContentCheck
{
    private const string File = "PetConfig";
    private const int SkillLevels = 6;
    private const int LevelsBetweenEvolutions = 10;

    private ContentCheck check;
    private PetConfig pets;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        pets = check.Tables.GetConfig<PetConfig>();
        foreach (var pet in pets.GetAllPets())
            CheckPet(pet, CharacterId.ToStringValue(pet.GroupId, pet.SubId));
        for (var level = 1; level <= pets.FindLimitLevel(); level++)
        {
            check.Expect(pets.GetPetUpgradeInfo(level) != null, File, $"petUpgrades {level}", "there is no such level");
            // An evolution belongs to every tenth level except the last: with a limit of 30 it is
            // looked up at 10 and 20, but not at 30, after which no level follows.
            if (level % LevelsBetweenEvolutions != 0 || level == pets.FindLimitLevel())
                continue;
            pets.GetPetEvolveInfo(level, out var found);
            check.Expect(found, File, $"petEvolves {level}", "the evolution of this level is missing");
        }
        foreach (var (key, row) in check.Rows("RewardConfig", "petInfos"))
            check.Expect(
                pets.GetPetStatInfo((int)row["groupId"]!, (int)row["subId"]!) != null,
                "RewardConfig",
                key,
                "there is no such companion"
            );
    }

    /// <summary>
    /// The key is the text form of group and sub id, under which MonsterConfig must list the same
    /// companion.
    /// </summary>
    private void CheckPet(PetStatInfo pet, string key)
    {
        var monsters = check.Tables.GetConfig<MonsterConfig>();
        check.Expect(monsters.constantStat.ContainsKey(key), File, key, "MonsterConfig has no such companion");
        check.Expect(
            monsters.FindSkillStats(new SkillId(pet.GroupId, SkillCategory.Passive, 4, 1), out _),
            $"{pet.GroupId}_SkillConfig",
            "Passive4",
            "all companions of a family have it"
        );
        check.ExpectText(pet.LocalizeName, File, key);
        check.ExpectText(pet.LocalizeDesc, File, key);
        foreach (var skill in pet.GetSkillIds())
        {
            check.Expect(monsters.FindSkillStats(skill.SkillId, out _), File, key, $"there is no skill {skill.SkillId}");
            // Group 7, skill level 2 and a category called Active give PET_7_2_ACTIVE_SKILL, to
            // which _NAME and _DESC are added. PurposeCheck recognises descriptions by this shape,
            // so the two must change together.
            var name = $"PET_{pet.GroupId}_{skill.SkillId.Level}_{skill.PetSkillCategory}_SKILL".ToUpperInvariant();
            check.ExpectText($"{name}_NAME", File, key);
            check.ExpectText($"{name}_DESC", File, key);
            // The level of the returned record is compared with the one asked for, so an answer
            // that belongs to another level counts as missing.
            for (var level = 1; level <= SkillLevels; level++)
                check.Expect(
                    pets.GetPetSkillBonusValue(skill, level).Level == level,
                    File,
                    key,
                    $"{skill.PetSkillCategory} has no level {level}"
                );
        }
    }
}
