/*
 * Takes a snapshot of what a hero owns, summed by icon, and compares it with an earlier one. The
 * constructor fills the amounts from currencies, bag, pets, costumes and potions, and they stay as
 * they are afterwards. ChangesSince subtracts two snapshots, using the income totals to tell gains
 * from spending where a currency has both.
 */
using System.Reflection;

namespace Vitrail.RandomPlay;

/// <summary>How much a hero owns of everything, under the icons by which screens show it.</summary>
internal sealed class Holdings
{
    /// <summary>
    /// Income has the same five keys in each snapshot, so ChangesSince can index the earlier one
    /// without a check.
    /// </summary>
    private readonly Dictionary<string, long> amounts = [],
        income;

    public Holdings(MainCharacterData hero, ConfigManager tables)
    {
        // A balance alone hides what was gained and spent in between. If it goes from 100 to 120
        // while the total goes from 500 to 550, ChangesSince yields +50 and -30; without a total
        // it would yield only +20.
        income = new()
        {
            [CountedReward.Soul.Icon] = hero.soulData.TotalValue,
            [CountedReward.Blood.Icon] = hero.bloodData.TotalValue,
            [CountedReward.ArenaCoin.Icon] = hero.arenaCoin.TotalValue,
            [CountedReward.Nectar.Icon] = hero.nectarData.TotalValue,
            [CountedReward.Oculus.Icon] = hero.oculusData.TotalValue,
        };
        foreach (var kind in Currencies)
            Add(kind.Icon, kind.Owned(hero) ?? 0);
        var bag = hero.inventoryData;
        // Potions come from the tables for the hero's group, so those with a quantity of zero are
        // entered too; ChangesSince drops amounts that are zero.
        IEnumerable<AbsRewardLogic> things =
        [
            .. bag.equipmentCollectDatas.Values.Select(piece => new EquipmentRewardLogic(piece.equipmentConfigId)),
            .. bag.equipmentEssenceCollectDatas.Values.Select(stack => new EquipmentEssenceRewardLogic(stack.essenceId, stack.Quantity)),
            .. bag.equipmentCatalystCollectDatas.Values.Select(stack => new EquipmentCatalystRewardLogic(stack.catalystId, stack.Quantity)),
            .. bag.equipmentFragmentCollectDatas.Values.Select(stack => new EquipmentFragmentRewardLogic(stack.fragmentId, stack.Quantity)),
            .. bag.petCollectDatas.Values.Select(pet => new PetRewardLogic(pet.petConfigId)),
            .. bag.costumes.Values.Select(costume => new CostumeRewardLogic(costume.costumeConfigId, tables)),
            .. Enum.GetValues<PotionType>()
                .SelectMany(type => tables.GetConfig<PotionConfig>().GetAllSkills(type, hero.groupId))
                .Select(potion => new PotionRewardLogic(potion.Id, hero.potionData.GetPotion(potion.Id))),
        ];
        // The icon can depend on the hero's character. Things with the same icon are added up and
        // can't be told apart later.
        foreach (var thing in things)
            Add(thing.IconName(hero.CharacterId(), tables), thing.Quantity());
    }

    /// <summary>Whatever is only an amount and known to the game.</summary>
    public static IReadOnlyList<CountedReward> Currencies { get; } =
    [
        .. typeof(CountedReward)
            .GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(field => field.GetValue(null))
            .OfType<CountedReward>()
            .Where(kind => kind != CountedReward.BloodBonusAds),
    ];

    /// <summary>The game only shows what the server says of these.</summary>
    public static IReadOnlyList<string> BookedByServer { get; } =
    [CountedReward.ArenaTag.Icon, CountedReward.BossEntryKey.Icon, CountedReward.BloodTowerKey.Icon];

    public static bool GrowsByItself(string icon) => icon == CountedReward.StaminaKey.Icon || BookedByServer.Contains(icon);

    public static bool IsCurrency(string icon) => Currencies.Any(kind => kind.Icon == icon);

    /// <summary>
    /// An unknown icon counts as zero, so something owned in only one of two snapshots still shows
    /// as a change: from none to 3 is +3, and back is -3.
    /// </summary>
    public long this[string icon] => amounts.GetValueOrDefault(icon);

    /// <summary>What has come and, as negative amounts, gone since. A currency may have done both.</summary>
    public IEnumerable<(string Icon, long Amount)> ChangesSince(Holdings earlier) =>
        from icon in amounts.Keys.Union(earlier.amounts.Keys)
        let change = this[icon] - earlier[icon]
        let gain = income.TryGetValue(icon, out var total) ? total - earlier.income[icon] : Math.Max(0, change)
        from amount in (long[])[gain, change - gain]
        where amount != 0
        select (icon, amount);

    private void Add(string icon, long amount) => amounts[icon] = this[icon] + amount;
}
