/*
 * Covers costumes with their shop data, and pets with their skills, upgrades and evolutions. Each
 * test loads one table and then asks for the same entry from several sides, as a costume's slot
 * and path depend on who wears it and a pet's values depend on level and sub id.
 */
namespace Vitrail.Game.Tests;

public class CostumeAndPetConfigTests : ConfigTest
{
    [Fact]
    public void A_costume_goes_into_another_slot_on_another_hero()
    {
        var config = Load<CostumeConfig>(
            """
            {
              "allVisual": {
                "a": { "id": 1, "costumeType": { "character31": "Head", "character21": "Weapon2" }, "templateName": { "character31": "Hood", "character21": "Hood" }, "localizeName": { "character31": "A", "character21": "null" } }
              },
              "costumeInfos": { "a": { "id": 1, "sku": "first" }, "b": { "id": 1, "sku": "second" } },
              "setInfos": { "a": { "id": 9, "sku": "set" } },
              "packInfos": { "a": { "packIds": "12;x;;14", "character2": true, "tab": "Set" }, "b": { "packIds": "", "character2": true, "tab": "Weapon_I" } }
            }
            """
        );
        var (zoriv, durud) = (new CharacterId(3, 1), new CharacterId(2, 1));

        var hood = config.GetVisual(zoriv, CostumeType.Head, 1)!;
        // One visual resolves to two folders: Head lies under Costumes for group 3, while Weapon2
        // becomes Equipment/Weapon for group 2.
        Assert.Equal(
            ("Characters/Group_3/Costumes/Head/Hood", "Characters/Group_2/Equipment/Weapon/Hood"),
            (hood.TemplateName(zoriv), hood.TemplateName(durud))
        );
        Assert.Equal((true, false), (hood.IsAvailable(zoriv), hood.IsAvailable(durud)));
        // The visual exists, but it goes on this hero's head, so asking for the body slot finds
        // nothing.
        Assert.Null(config.GetVisual(zoriv, CostumeType.Body, 1));
        Assert.Equal("game.and.first", config.GetCostume(1)!.Sku);
        // Two costumes share id 1. GetCostume answers with the first, while the list of skus keeps
        // both and adds the sets, each with the prefix.
        Assert.Equal(["game.and.first", "game.and.second", "game.and.set"], config.AllSku());
        // Empty and non-numeric parts of "12;x;;14" are dropped. Sub id 5 is not in the table, as
        // packs are assigned to a whole group.
        Assert.Equal([12, 14], config.GetAllPack(new(2, 5), CostumeTabType.Set).Single().Ids);
        Assert.Empty(config.GetAllPack(new CharacterId(6, 1)));
    }

    [Fact]
    public void Companions_grow_up_to_their_limit_and_share_what_their_skills_gain()
    {
        var config = Load<PetConfig>(
            """
            {
              "pets": { "a": { "groupId": 7, "subId": 2, "family": "Mage", "activeSkillId": 2, "buffSkillId": 1,
                "rarityUnlockActiveSKill": "Common", "raritylUnlockTraitSkill": "Rare", "rarityUnlockBuffSkill": "Magic" } },
              "petUpgrades": { "3": { "source": 30 } }, "petEvolves": { "10": { "source": 1 } }, "commons": { "limitLevel": { "value": 3 } },
              "activeSkills": { "a": { "groupId": 7, "skillId": 1, "level": 4, "powerScale": 0.5 } }
            }
            """
        );

        var skills = config.GetPetStatInfo(new CharacterId(7, 2))!.GetSkillIds();
        // The trait skill has an unlock rarity but no id in this table, so only the active and the
        // buff skill are listed, each with its own rarity.
        Assert.Equal(
            [("7_Skill1_2", Rarity.Common), ("7_Spawn1_1", Rarity.Magic)],
            skills.Select(skill => (skill.SkillId.StringValue, skill.Rarity))
        );
        // The bonus row has skillId 1 while this skill came from activeSkillId 2, and it still
        // applies. Level 5 has no row and adds 0.
        Assert.Equal([0.5, 0], new[] { 4, 5 }.Select(level => config.GetPetSkillBonusValue(skills[0], level).PowerScale));
        // Level 80 is cut down to the limit of 3 before the lookup, which finds the row with 30.
        // Evolutions have no row 3, so null comes back with found set to false.
        Assert.Equal(30, config.GetPetUpgradeInfo(80)!.Source);
        Assert.Null(config.GetPetEvolveInfo(3, out var found));
        Assert.False(found);
        // Sub id 3 is not in the table and falls back to the category All.
        Assert.Equal([PetCategory.Mage, PetCategory.All], new[] { 2, 3 }.Select(sub => config.GetFamilyCategory(7, sub)));
        // Two empty pets have the same default ids, and that duplicate makes the load throw.
        Assert.ThrowsAny<Exception>(() => Load<PetConfig>("""{ "pets": { "a": {}, "b": {} } }"""));
    }
}
