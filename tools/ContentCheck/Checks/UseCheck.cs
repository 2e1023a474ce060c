using Vitrail.Tables;

namespace Vitrail.ContentChecks;

/// <summary>What players pay for or draw can be used, and is worth having when they get it.</summary>
public sealed class UseCheck : IContentCheck
{
    /// <summary>A plain bonus with all its levels brings at least this part of what the same stat brings in per cent.</summary>
    private const double LeastPart = 0.5;

    /// <summary>Without the companions' plain attack: it is the bonus that helps a young companion, and the hero strikes for most of the damage.</summary>
    private static readonly (StatType Plain, StatType Share, double OfHero)[] PlainStats =
    [
        (StatType.Atk, StatType.AtkScale, ProgressionCurve.Attack(ProgressionCurve.LastBattle)),
        (StatType.Def, StatType.DefScale, ProgressionCurve.Defence(ProgressionCurve.LastBattle)),
        (StatType.Hp, StatType.HpScale, ProgressionCurve.Health(ProgressionCurve.LastBattle)),
    ];

    private ContentCheck check;

    public void Run(ContentCheck contentCheck)
    {
        check = contentCheck;
        CheckCompanions();
        CheckBonuses();
        CheckMaterials();
    }

    /// <summary>The shop leads each companion to all of its skills.</summary>
    private void CheckCompanions()
    {
        var rewards = check.Tables.GetConfig<RewardConfig>();
        var sold = SoldNumbers().Select(rewards.GetPetRewardInfo).OfType<PetRewardInfo>().Select(pet => pet.PetConfigId).ToList();
        foreach (var pet in check.Tables.GetConfig<PetConfig>().GetAllPets())
        {
            var best = sold.Where(id => id.groupId == pet.GroupId && id.subId == pet.SubId).Select(id => id.rarity).DefaultIfEmpty().Max();
            foreach (var skill in pet.GetSkillIds().Where(skill => skill.Rarity > best))
                check.AddFault(
                    "PetConfig",
                    $"{pet.GroupId}_{pet.SubId}",
                    $"{skill.PetSkillCategory} needs {skill.Rarity}, and {best} is the best that is sold"
                );
        }
    }

    /// <summary>A bonus stays on its piece while the piece rises to the last rarity.</summary>
    private void CheckBonuses()
    {
        var bonuses = check.Tables.GetConfig<SubStatsConfig>();
        var drawn = check.Rows("SubStatsConfig", "statEquipments").SelectMany(row => ((string)row.Row["poolStat"]!).Split(';')).ToHashSet();
        foreach (var type in drawn.Select(Enum.Parse<StatType>))
            check.Expect(AtLast(type) > 0, "SubStatsConfig", $"{type}", "pieces draw it, and it has no effect");
        foreach (var (plain, share, ofHero) in PlainStats.Where(stat => drawn.Contains($"{stat.Plain}")))
            check.Expect(
                AtLast(plain) / ofHero >= LeastPart * AtLast(share) / 100,
                "SubStatsConfig",
                $"{plain}",
                $"at the end it brings {100 * AtLast(plain) / ofHero:0.#} %, and {share} {AtLast(share):0.#} %"
            );

        double AtLast(StatType type)
        {
            var info = bonuses.FindUpgradeInfo(type)!;
            return info.BaseValue + info.UpValue * (info.GetMax(Rarity.Ultimate) - 1);
        }
    }

    private void CheckMaterials()
    {
        var rewards = check.Tables.GetConfig<RewardConfig>();
        var used = Enum.GetValues<Rarity>()
            .SelectMany(rarity => check.Tables.GetConfig<EquipmentEvolveConfig>().ReturnEvolveMaterialInfo(rarity, int.MaxValue))
            .SelectMany(step => step.GetMaterials())
            .Where(material => material.Type == MaterialType.EquipmentFragment)
            .Select(material => material.Rarity)
            .ToHashSet();
        foreach (
            var fragment in SoldNumbers()
                .Select(rewards.GetObscureFragmentInfo)
                .OfType<FragmentRewardInfo>()
                .DistinctBy(fragment => fragment.Rarity)
        )
            check.Expect(used.Contains(fragment.Rarity), "RewardConfig", fragment.Id, "no upgrade asks for these shards");
    }

    /// <summary>The numbers of rewards that the shop and the caravan sell.</summary>
    private IEnumerable<int> SoldNumbers() =>
        check
            .Rows("PackConfig", "rewards")
            .SelectMany(row => row.Row["value"]!.AsArray().Select(value => (int)(double)value!))
            .Concat(
                check
                    .Tables.GetConfig<ShopVendorConfig>()
                    .GetAllShopVendorProductInfos()
                    .Values.SelectMany(goods => goods.Select(good => good.Value))
            );
}
