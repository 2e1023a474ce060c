/*
 * Checks heroes 1 to 5 and the monsters against the tables and resources that a battle needs. Run
 * fills the three fields first, since the helpers read them, then checks heroes, monsters, the
 * assets of both, and at last the starting kits. Skills are looked up by group, and the sheet
 * named in a fault is built from the same group. Bosses tie the two sides together, as their
 * finishing moves need an entry at the boss and one at each hero.
 */
namespace Vitrail.ContentChecks;

/// <summary>Heroes and monsters have all that a battle takes from them.</summary>
public sealed class CharacterCheck : IContentCheck
{
    /// <summary>Without one of these, no hero can be made.</summary>
    private static readonly SkillCategory[] Moves =
    [
        SkillCategory.Move,
        SkillCategory.MoveBackward,
        SkillCategory.Dash,
        SkillCategory.AirDash,
        SkillCategory.SuperJump,
        SkillCategory.Fall,
        SkillCategory.Spawn,
    ];

    private ContentCheck check;
    /// <summary>
    /// Both tables are set by Run before a helper is called.
    /// </summary>
    private HeroConfig heroes;
    private MonsterConfig monsters;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        heroes = check.Tables.GetConfig<HeroConfig>();
        monsters = check.Tables.GetConfig<MonsterConfig>();
        for (var group = 1; group <= 5; group++)
            CheckHero(new(group, 1));
        foreach (var (key, stats) in monsters.constantStat)
            CheckMonster(key, stats);
        foreach (var (key, stats) in heroes.constantStat.Concat(monsters.constantStat))
            CheckAssets(key, stats);
        CheckKits();
    }

    private void CheckHero(CharacterId hero)
    {
        if (!heroes.FindBasicStats(hero, out _))
            check.AddFault("HeroConfig", hero.StringValue, "the hero has no row");
        // The levels have to run from 1 to the highest without a gap; with a highest level of 10,
        // a missing 7 is reported.
        var last = heroes.FindMaxLevel(hero, out _);
        for (var level = 1; level <= last; level++)
            check.Expect(heroes.FindLevelBasedStats(hero, level, out _), "HeroConfig", hero.StringValue, $"there is no level {level}");

        var file = $"{hero.GroupId}_SkillConfig";
        var skills = heroes.ListAllSkillOf(hero);
        // Level 1 is asked for by number, so a move that exists only at level 2 is still a fault.
        foreach (var move in Moves)
            check.Expect(skills.Any(skill => skill.ShowCategory() == move && skill.level == 1), file, $"{move}1", "every hero needs it");
        // Exactly two: a third jump is as much a fault as a missing one.
        check.Expect(
            skills.Count(skill => skill.ShowCategory() == SkillCategory.Jump) == 2,
            file,
            "Jump",
            "a hero needs both kinds of jump"
        );
        // For these three moves the skill level stands for the weapon style, so heroes 2 to 5 need
        // levels 1, 2 and 3 of each. Hero 1 is exempt and needs only the level 1 checked above.
        if (hero.GroupId > 1)
            foreach (var move in new[] { SkillCategory.Move, SkillCategory.Dash, SkillCategory.AirDash })
                for (var style = 1; style <= 3; style++)
                    check.Expect(
                        skills.Any(skill => skill.ShowCategory() == move && skill.level == style),
                        file,
                        $"{move}1",
                        $"there is none for weapon style {style}"
                    );
        // Only skills and healing need a row of costs; moves and jumps are not asked for one.
        foreach (var skill in skills.Where(skill => skill.ShowCategory() is SkillCategory.Skill or SkillCategory.Healing))
            check.Expect(
                heroes.FindSkillResources(skill.SkillId, out _),
                file,
                skill.SkillId.StringValue,
                "it has no costs under \"resources\""
            );
    }

    private void CheckMonster(string key, HeroConfig.BasicStats stats)
    {
        // Skills are found by group, so a monster in group 3 would share them with hero 3.
        check.Expect(stats.groupId > 5, "MonsterConfig", key, "groups 1 to 5 belong to heroes, whose skills would be taken");
        var file = $"{stats.groupId}_SkillConfig";
        var skills = monsters.ListAllSkillOf(new(stats.groupId, stats.subId));
        // Any level will do here, unlike the moves of a hero.
        foreach (var needed in new[] { SkillCategory.Spawn, SkillCategory.Move })
            check.Expect(skills.Any(skill => skill.ShowCategory() == needed), file, needed.ToString(), "every creature needs it");

        // What follows concerns finishing moves, which only bosses and mini-bosses need.
        if (stats.ShowRole() is not (EntityRole.Boss or EntityRole.MiniBoss))
            return;
        // Each pair of boss and hero needs two entries that point at each other. For a boss of
        // group 12 and hero 3, these are GuardBreak3 in 12_SkillConfig and FinishMove12 in
        // 3_SkillConfig.
        for (var group = 1; group <= 5; group++)
        {
            check.Expect(
                skills.Any(skill => skill.ShowCategory() == SkillCategory.GuardBreak && skill.MinorId == group),
                file,
                $"GuardBreak{group}",
                "a boss needs it for its finishing move"
            );
            check.Expect(
                heroes.FindSkillStats(new SkillId(group, SkillCategory.FinishMove, stats.groupId, 1), out _),
                $"{group}_SkillConfig",
                $"FinishMove{stats.groupId}",
                "the hero could never kill this boss"
            );
        }
    }

    private void CheckAssets(string key, HeroConfig.BasicStats stats)
    {
        // The path comes from group and sub-id, while the key of the row serves only to name the
        // fault.
        var id = new CharacterId(stats.groupId, stats.subId);
        check.ExpectResource(CharacterTemplateLoader.ShowPath(id), "characters", key);
    }

    private void CheckKits()
    {
        var rewards = check.Tables.GetConfig<RewardConfig>();
        var kits = check.Tables.GetConfig<CharacterInitConfig>();
        for (var group = 1; group <= 5; group++)
        {
            if (kits.GetCharacterInitInfo(group) is not { } kit)
            {
                // Without a kit there is nothing more to check for this hero, so the loop goes on
                // to the next.
                check.AddFault("CharacterInitConfig", $"{group}", "the hero has no kit");
                continue;
            }
            foreach (var slot in Enum.GetValues<EquipmentType>())
                if (kit.GetRandomEquipmentId(slot) is >= 0 and var id)
                    check.Expect(
                        rewards.GetEquipmentRewardInfo(id)?.RewardType.ToString() == slot.ToString(),
                        "CharacterInitConfig",
                        $"{group}",
                        $"{id} is no {slot} of RewardConfig"
                    );
            // Enhanced pieces carry no slot to compare, so it is enough that the id has a row.
            foreach (var piece in kit.GetRandomEquipmentWithEnhances())
                check.Expect(
                    rewards.GetEquipmentRewardInfo(piece.randomEquipmentId) != null,
                    "CharacterInitConfig",
                    $"{group}",
                    $"{piece.randomEquipmentId} is no piece of RewardConfig"
                );
            // A PetId of 0 or less means no companion. Otherwise the companion is a monster with
            // sub-id 1, so 40 is looked up as "40_1".
            if (kit.PetId > 0)
                check.Expect(
                    monsters.constantStat.ContainsKey($"{kit.PetId}_1"),
                    "CharacterInitConfig",
                    $"{group}",
                    $"there is no companion {kit.PetId}_1"
                );
        }
    }
}
