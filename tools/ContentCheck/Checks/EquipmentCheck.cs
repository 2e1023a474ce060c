/*
 * Checks equipment by slot, by hero and by use. CheckSlot covers what all heroes share, such as
 * prices, main stats and bonus pools. CheckHero then takes the hero's own generation config and
 * sends each look through CheckLook and CheckPiece, and CheckUses confirms the looks that rewards
 * and battles name. Run has to fill the fields before these steps, as they read looks and
 * universal from there.
 */
namespace Vitrail.ContentChecks;

/// <summary>Every piece that can be found has a name, a figure, numbers and skills for every hero.</summary>
public sealed class EquipmentCheck : IContentCheck
{
    /// <summary>
    /// CheckPiece asks for a value at each level from 1 up to and including this one, so raising it
    /// demands new data for every skill a piece carries.
    /// </summary>
    private const int SkillLevels = 6;

    private static readonly EquipmentType[] Slots = Enum.GetValues<EquipmentType>();
    private static readonly Rarity[] Rarities = Enum.GetValues<Rarity>();

    private ContentCheck check;
    private EquipmentVisualConfig looks;
    private EquipmentUniversalConfig universal;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        looks = check.Tables.GetConfig<EquipmentVisualConfig>();
        universal = check.Tables.GetConfig<EquipmentUniversalConfig>();
        foreach (var slot in Slots)
            CheckSlot(slot);
        check.Try("EquipmentUniversalConfig", "constant", () => universal.GetConstantInfo());
        check.Try("EquipmentUniversalConfig", "dissembleInfos", () => universal.GetDissembleInfo());
        foreach (var type in Enum.GetValues<EquipmentEssenceType>())
            check.Expect(universal.GetEssenceSellInfo(type) != null, "EquipmentUniversalConfig", $"{type}", "its essence has no price");
        for (var group = 1; group <= 5; group++)
            CheckHero(new(group, 1));
        CheckUses();
    }

    private void CheckSlot(EquipmentType slot)
    {
        const string File = "EquipmentUniversalConfig";
        check.Try(File, $"{slot}", () => universal.GetEquipmentSellInfo(slot));
        // The lookup stands inside the action together with its test, so a failure to find the
        // main stat happens within check.Try and not in Run.
        check.Try(
            File,
            $"{slot}",
            () =>
                check.Expect(
                    universal.GetMainStatType(slot) is StatType.Atk or StatType.Def or StatType.Hp,
                    File,
                    $"{slot}",
                    "a main stat is Atk, Def or Hp"
                )
        );
        check.Expect(universal.GetEquipmentSkillCategoryInfo(slot) != null, File, $"{slot}", "its pieces have no kind of skill");
        check.Expect(universal.GetFragmentSellInfo(slot) != null, File, $"{slot}", "its shards have no price");
        check.Expect(looks.GetAllVisualIdForType(slot).Count > 0, "EquipmentVisualConfig", $"{slot}", "no look can be found");

        var bonuses = check.Tables.GetConfig<SubStatsConfig>();
        foreach (var look in looks.GetAllVisualIdForType2(slot))
        {
            // The loop counts through the enum, so it depends on the order of Rarity: a member
            // placed between Uncommon and Ultimate is checked too. Rarities outside that span need
            // no bonus pool, though they do need the skill price below.
            for (var rarity = Rarity.Uncommon; rarity <= Rarity.Ultimate; rarity++)
            {
                if (bonuses.FindStatPool(look, rarity) is not { } pool)
                    check.AddFault("SubStatsConfig", $"{look} {rarity}", "the look has no bonuses to draw from");
                else
                    foreach (var stat in pool.StatTypes)
                        check.Expect(bonuses.FindUpgradeInfo(stat) != null, "SubStatsConfig", $"{look} {rarity}", $"{stat} has no values");
            }
            // The rarity goes in twice, inside the id and as its number, so renumbering the enum
            // changes which price is asked for.
            foreach (var rarity in Rarities)
                check.Expect(
                    check.Tables.GetConfig<EquipmentSkillConfig>().GetUpgradeConfig(new(slot, rarity, look), (int)rarity) != null,
                    "EquipmentSkillConfig",
                    $"{look} {rarity}",
                    "the skill has no price"
                );
        }
        // FindCost answers through its ref arguments. Starting at -1 makes a cost that is left
        // untouched fail the test below, just as a cost of 0 does. The base cost is needed for the
        // call only.
        var (baseCost, cost) = (-1, -1);
        bonuses.FindCost(slot, Rarity.Uncommon, ref baseCost, ref cost);
        check.Expect(cost > 0, "SubStatsConfig", $"{slot}", "raising a bonus has no price");
    }

    private void CheckHero(CharacterId hero)
    {
        var pieces = EquipmentUtils.GetEquipmentGenerationConfig(hero, check.Tables);
        // Faults carry the type name of the config chosen for this hero, which shows whose table
        // to open.
        var file = pieces.GetType().Name;
        foreach (var slot in Slots)
        {
            // A slot may have no default figure: a null path, or one with the word null in it, is
            // passed over.
            if (looks.GetEquipmentDefaultVisualInfo(slot).GetVisualPath(hero) is { } path && !path.Contains("null"))
                check.ExpectResource(path, "EquipmentVisualConfig", $"{slot}");
            foreach (var look in looks.GetAllVisualIdForType2(slot))
            {
                CheckLook(hero, looks.GetEquipmentVisualInfo(slot, look), $"{slot} {look}");
                check.Try(file, $"{slot} {look}", () => CheckPiece(hero, file, pieces, pieces.GetEquipmentStatInfo(slot, look)));
            }
        }
        // The loop above starts from looks and asks for pieces; this one starts from pieces and
        // asks for looks, so an entry present on one side alone is found either way.
        foreach (var (key, piece) in pieces.equipments)
            check.Expect(
                looks.IsFoundEquipmentVisualInfo(piece.EquipmentType, piece.VisualId),
                file,
                key,
                "EquipmentVisualConfig has no such look"
            );
        foreach (var style in Enum.GetValues<PlayStyle>())
        {
            // Each style has a weapon the hero begins with. Its WeaponStyle is one higher than the
            // enum's number, so the style numbered 0 needs a weapon with WeaponStyle 1.
            var weapon = EquipmentGenerationConfig.FindBasicWeaponVisualIdOfStyle(hero.GroupId.ToCharacter(), style);
            check.Try(
                file,
                $"{style}",
                () =>
                    check.Expect(
                        pieces.GetEquipmentStatInfo(EquipmentType.Weapon, weapon).WeaponStyle == (int)style + 1,
                        file,
                        $"Weapon {weapon}",
                        $"the hero begins with it as {style}"
                    )
            );
        }
    }

    private void CheckLook(CharacterId hero, EquipmentVisualAvailableInfo look, string key)
    {
        check.ExpectText(look.GetLocalizeName(hero), "EquipmentVisualConfig", key);
        // The icon is asked for in Common alone, while the figure below is asked for in each
        // rarity.
        check.ExpectResource($"Pictures/EquipmentIcon/{look.GetIcon(hero)}_{Rarity.Common}", "EquipmentVisualConfig", key);
        // The var pattern matches whatever comes back and only names it; the word null inside the
        // path decides whether the figure is skipped.
        foreach (var rarity in Rarities)
            if (look.GetVisualPath(hero, rarity) is var path && !path.Contains("null"))
                check.ExpectResource(path, "EquipmentVisualConfig", key);
    }

    private void CheckPiece(CharacterId hero, string file, EquipmentGenerationConfig pieces, EquipmentStatInfo piece)
    {
        var key = $"{piece.EquipmentType} {piece.VisualId}";
        foreach (var rarity in Rarities)
            check.Expect(piece.GetMainStat(rarity) > 0, file, key, $"a {rarity} piece adds nothing");
        // Pieces without a signature style pass at once; the others need at least one signature
        // stat in this hero's config.
        check.Expect(
            piece.SignatureStyle == SignatureStyle.None || pieces.GetEquipmentSignatureStatInfo(piece.SignatureStyle).Count > 0,
            file,
            key,
            $"{piece.SignatureStyle} adds nothing"
        );
        check.Expect(
            piece.EquipmentType == EquipmentType.Weapon || piece.SlotInfos.Count <= 2,
            file,
            key,
            "only weapons carry more than two skills"
        );

        // A missing category isn't reported again, as CheckSlot has already asked for it for each
        // slot. The skills can't be looked up without it.
        if (universal.GetEquipmentSkillCategoryInfo(piece.EquipmentType) is not { SkillCategory: var category })
            return;
        var heroes = check.Tables.GetConfig<HeroConfig>();
        foreach (var slot in piece.SlotInfos)
        {
            // The weapon style narrows the search only in the category Skill; for other categories
            // -1 is passed in its place.
            check.Expect(
                heroes.FindSkillStats(hero, category, slot.SkillId, category == SkillCategory.Skill ? piece.WeaponStyle : -1, out _),
                file,
                key,
                $"the hero has no skill {category}{slot.SkillId}"
            );
            for (var level = 1; level <= SkillLevels; level++)
            {
                // Every level needs a value, but a description is optional: null, an empty key and
                // the word null all mean that there is no text to look for.
                if (pieces.GetEquipmentSkillValue(category, slot.SkillId, level, piece.WeaponStyle) is not { } bonus)
                    check.AddFault(file, key, $"{category}{slot.SkillId} has no level {level}");
                else if (bonus.DescLocalizeKey is not (null or "" or "null"))
                    check.ExpectText(bonus.DescLocalizeKey, file, key);
            }
        }
    }

    /// <summary>What rewards and battles name.</summary>
    private void CheckUses()
    {
        // Only ids from 0 up are looked up, so a row with visualId -1 is passed over.
        foreach (
            var (key, row) in check.Rows("RewardConfig", "equipmentInfos").Concat(check.Rows("RewardConfig", "equipmentFragmentInfos"))
        )
            if ((int)row["visualId"]! is >= 0 and var look)
                ExpectLook((string)row["type"]!, look, "RewardConfig", key);
        // Position i in bonusEquipment belongs to position i in bonusEquipmentType, so the lists
        // have to be equally long, which DungeonCheck tests.
        foreach (var (key, node) in check.Tables.GetConfig<DungeonConfig>().dungeons)
        foreach (var (i, look) in node.bonusEquipment.Index())
            ExpectLook(node.bonusEquipmentType[i], look, "DungeonConfig", key);
    }

    /// <summary>
    /// The slot comes as text from the tables, so its conversion runs inside the action along with
    /// the search for the look.
    /// </summary>
    private void ExpectLook(string slot, int look, string file, string key) =>
        check.Try(
            file,
            key,
            () => check.Expect(looks.IsFoundEquipmentVisualInfo(slot.ToEquipmentType(), look), file, key, $"there is no {slot} {look}")
        );
}
