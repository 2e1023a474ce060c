namespace Vitrail.ContentChecks;

/// <summary>Checks keys, potions, slots, levels and the global constants.</summary>
public sealed class GeneralConfigCheck : IContentCheck
{
    public void Run(ContentCheck check)
    {
        var tables = check.Tables;
        var keys = tables.GetConfig<KeyConfig>();
        foreach (
            var read in new Func<object>[]
            {
                keys.GetVantleTicketConfig,
                keys.GetStaminaKeyConfig,
                keys.GetGoldenCardConfig,
                keys.GetWingTokenConfig,
            }
        )
            check.Try("KeyConfig", "keys", () => read());

        var heroes = tables.GetConfig<HeroConfig>();
        var constant = tables.GetConfig<GameConfigConstant>().constant;
        check.Expect(
            heroes.FindBasicStats(new(constant.CharacterInit, 1), out _),
            "GameConfigConstant",
            "characterInit",
            $"there is no hero {constant.CharacterInit}"
        );
        foreach (
            var link in new[]
            {
                constant.FeedbackUrl,
                constant.ReportUrl,
                constant.FbFanpageUrl,
                constant.FbGroupUrl,
                constant.DiscordUrl,
                constant.XUrl,
            }
        )
            check.Expect(
                link == "" || (Uri.TryCreate(link, UriKind.Absolute, out var address) && address.Scheme == Uri.UriSchemeHttps),
                "GameConfigConstant",
                "constant",
                $"\"{link}\" is no secure web address"
            );

        foreach (var type in Enum.GetValues<PotionType>())
            for (var group = 1; group <= 5; group++)
                foreach (var (potion, skill) in tables.GetConfig<PotionConfig>().GetAllSkills(type, group))
                    check.Expect(heroes.FindSkillStats(skill, out _), "PotionConfig", $"{potion}", $"there is no skill {skill}");

        var inventory = tables.GetConfig<InventoryConfig>();
        check.Try("InventoryConfig", "info", () => _ = inventory.EquipmentDefaultSlot + inventory.PetDefaultSlot);
        foreach (var (sheet, type) in new[] { ("equipmentBuySlots", SlotInventoryType.Equipment), ("petBuySlots", SlotInventoryType.Pet) })
            for (var index = 1; index <= check.Rows("InventoryConfig", sheet).Count(); index++)
                check.Expect(inventory.FindBuySlot(type, index, out _), "InventoryConfig", sheet, $"purchase {index} has no price");

        check.Expect(tables.GetConfig<StaminaShopConfig>().GetMaxBuy > 0, "StaminaShopConfig", "staminaShop", "nothing is sold");
        var last = heroes.FindMaxLevel(new(1, 1), out _);
        for (var level = 2; level <= last; level++)
            check.Expect(
                tables.GetConfig<CharacterLevelUpRewardConfig>().GetLevelUpRewardInfo(level) != null,
                "CharacterLevelUpRewardConfig",
                $"{level}",
                "the level pays nothing"
            );
    }
}
