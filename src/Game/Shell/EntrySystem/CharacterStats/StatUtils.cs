/*
 * Builds a new CharacterStats on each call. Heroes and monsters get theirs from two config rows,
 * one found by id alone and one that also depends on mode, difficulty and level, while pets get a
 * fixed toughness and a computed attack.
 */
namespace Vitrail.Shell;

/// <summary>Works out how strong characters are.</summary>
public static class StatUtils
{
    /// <summary>What a character has by itself: no equipment, no companions.</summary>
    public static CharacterStats GetStatBaseAndLevel(CharacterId id, int level, DungeonMode mode, Difficulty difficulty, ConfigManager configManager)
    {
        var config = configManager.GetConfig<HeroAndMonsterConfig>();
        var basic = config.FindBasicStats(id);
        var row = config.FindLevelBasedStats(mode, difficulty, id, level);
        var stats = new CharacterStats();
        // These four come from the row found by id alone, so they stay the same at every level.
        stats.AetherCapacity.Add(basic.aether);
        stats.CriticalDamageScale.Add((float)basic.critDmgScale);
        stats.CriticalChanceScale.Add((float)basic.critChanceScale);
        stats.PiercingScale.Add((float)basic.piercing);
        // Attack, defence, health and the number of health bars follow the level row.
        stats.Attack.AddBaseFlat(row.atk);
        stats.Def.AddBaseFlat(row.def);
        stats.Hp.AddBaseFlat(row.hp);
        stats.HealthBarCount.Add(row.healthBarCount);
        return stats;
    }

    /// <summary>Companions can hardly be beaten; only their attack grows.</summary>
    public static CharacterStats GetPetStat(PetCollectData pet, ConfigManager configManager)
    {
        // Serves as both health and defence, whatever the pet.
        const float sturdy = 1_000_000;

        var stats = new CharacterStats();
        stats.Hp.AddBaseFlat(sturdy);
        stats.Def.AddBaseFlat(sturdy);
        stats.Attack.AddBaseFlat(PetUtils.GetMainAttack(pet, configManager));
        return stats;
    }
}
