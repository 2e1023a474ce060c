/*
 * Checks enhancing and evolving for each rarity, then the equipment sets for each hero.
 * CheckLevels takes the highest enhance level from one config and measures the enhance steps and
 * evolutions of two others against it. CheckSet follows a set to its name, its looks and the
 * skills it grants. The only shared state is the checker, which Run stores first.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every piece can be enhanced to its highest level, and every set is worth something to every hero.</summary>
public sealed class EquipmentUpgradeCheck : IContentCheck
{
    private ContentCheck check;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        foreach (var rarity in Enum.GetValues<Rarity>())
            CheckLevels(rarity);
        var sets = check.Tables.GetConfig<SetEquipmentConfig>();
        foreach (var hero in Enum.GetValues<Character>())
        {
            var ids = sets.GetAllSetId(hero);
            // The defined sets are compared with the ids that have bonuses for this hero, so a set
            // that one hero lacks is reported for that hero alone.
            foreach (var (key, set) in check.Rows("SetEquipmentConfig", "define"))
                check.Expect(ids.Contains((int)set["id"]!), "SetEquipmentConfig", $"{hero} {key}", "the set has no bonus");
            foreach (var id in ids)
                check.Try("SetEquipmentConfig", $"{hero} {id}", () => CheckSet(sets, hero, id));
        }
    }

    private void CheckLevels(Rarity rarity)
    {
        // Without a highest level there is nothing to measure the steps against, so the rest is
        // left out for this rarity.
        if (check.Tables.GetConfig<EquipmentUniversalConfig>().GetEquipmentMaxEnhanceInfo(rarity) is not { MaxEnhance: var last })
        {
            check.AddFault("EquipmentUniversalConfig", $"{rarity}", "there is no highest enhance level");
            return;
        }
        var enhance = check.Tables.GetConfig<EquipmentEnhanceConfig>();
        var steps = enhance.GetListEquipmentEnhanceInfos(rarity);
        // Order counts as well as content. If the highest level is 3, the steps 1, 2, 3 pass,
        // while 1, 3, 2 and 1, 2 are both reported.
        check.Expect(
            steps.Select(step => step.LevelEnhance).SequenceEqual(Enumerable.Range(1, last)),
            "EquipmentEnhanceConfig",
            $"{rarity}",
            $"the levels are not 1 to {last}"
        );
        foreach (var step in steps)
            check.Expect(
                step.GetMaterials().Count > 0,
                "EquipmentEnhanceConfig",
                $"{rarity} {step.LevelEnhance}",
                "a step without materials can't be taken"
            );
        // Starts at 0, a level that has no step of its own in the list above, and includes the
        // last. Only the first entry of the result is judged, so later skills may still be closed.
        for (var level = 0; level <= last; level++)
            check.Expect(
                enhance.GetUnlockEquipment(EquipmentType.Weapon, rarity, level)[0] > 0,
                "EquipmentEnhanceConfig",
                $"{rarity} {level}",
                "the first skill is closed"
            );

        var evolutions = check.Tables.GetConfig<EquipmentEvolveConfig>().ReturnEvolveMaterialInfo(rarity, int.MaxValue);
        foreach (var (i, step) in evolutions.Index())
        {
            // The step at index 0 has to be evolve level 1, and so on without gaps. It may not ask
            // for more enhancing than the rarity allows: if the highest level is 10, a step that
            // needs 11 is reported.
            check.Expect(
                step.Evolve == i + 1 && step.Enhance <= last,
                "EquipmentEvolveConfig",
                $"{rarity} {step.Evolve}",
                "no piece can reach this level"
            );
            // The list pattern needs at least one material and looks at the first only, so the
            // order of the materials matters and the rest may be anything.
            check.Expect(
                step.GetMaterials() is [{ Type: MaterialType.EquipmentEssence, Rarity: Rarity.Common }, ..],
                "EquipmentEvolveConfig",
                $"{rarity} {step.Evolve}",
                "the evolve button shows the first material, which has to be a Common essence"
            );
        }
    }

    private void CheckSet(SetEquipmentConfig sets, Character hero, int id)
    {
        var key = $"{hero} {id}";
        var looks = check.Tables.GetConfig<EquipmentVisualConfig>();
        check.ExpectText(sets.GetNameOfSet(id), "SetEquipmentConfig", key);
        // Zip pairs slots and looks by position and stops at the shorter list, so the order of the
        // ids has to follow EQUIPMENT_DEFINE.
        foreach (var (slot, look) in SetEquipmentUtils.EQUIPMENT_DEFINE.Zip(sets.GetIdEquipments(id)))
            check.Expect(looks.IsFoundEquipmentVisualInfo(slot, look), "SetEquipmentConfig", key, $"there is no {slot} {look}");

        var pieces = EquipmentUtils.GetEquipmentGenerationConfig(new(hero.ToInt(), 1), check.Tables);
        foreach (var bonus in sets.GetAllStat(hero, id))
        {
            // A bonus without a skill has no skill, text or amount to look up.
            if (bonus.SkillId is not { } skill)
                continue;
            check.Expect(
                check.Tables.GetConfig<HeroConfig>().FindSkillStats(skill, out _),
                "SetEquipmentConfig",
                key,
                $"there is no skill {skill}"
            );
            // The whole key is put in capitals after the skill is inserted, so the text has to be
            // stored under a key in capitals.
            check.ExpectText($"SET_ITEM_{skill}".ToUpperInvariant(), "SetEquipmentConfig", key);
            // The amount is found by text: MinorId 3 at Level 2 needs the key Skill3_2 in the
            // dictionary of the skill's category. The fault names this hero's generation config,
            // where the entry belongs.
            check.Expect(
                pieces.GetDict(skill.Category).ContainsKey($"Skill{skill.MinorId}_{skill.Level}"),
                pieces.GetType().Name,
                $"Skill{skill.MinorId}_{skill.Level}",
                "the set's skill has no amount to show"
            );
        }
    }
}
