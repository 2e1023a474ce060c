namespace Vitrail.Collection;

/// <summary>Checks that the creature tables know every skill of every pet.</summary>
public static class ValidatePetConfigLogic
{
    public static void Validate(ConfigManager configManager)
    {
        var skills = configManager.GetConfig<PetConfig>().GetAllPets().SelectMany(pet => pet.GetSkillIds());
        if (skills.FirstOrDefault(skill => PetUtils.GetSkillStats(skill, configManager) == null) is { } missing)
            throw new InvalidDataException($"Not found pet skill {missing.SkillId}");
    }
}
