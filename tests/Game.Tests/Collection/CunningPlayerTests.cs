/*
 * Sends one hero through 2000 random but seeded steps and requires that none of them raises what
 * he owns, counted in Blood. Worth prices his Blood, materials and pieces after each step, and the
 * result is compared with the figure of the step before. Gifts are granted between two
 * measurements, so they lift the baseline and not the result. Describe tells whether an action
 * took effect, and by the end each kind must have done so at least once.
 */
using static Vitrail.Collection.EquipmentUtils;

namespace Vitrail.Game.Tests;

/// <summary>A player who looks for a way to make Ruby Dust from his equipment.</summary>
public sealed class CunningPlayerTests : EquipmentRun
{
    /// <summary>
    /// Flux cannot be sold. It counts for less than three common pieces lose in price when they become the uncommon one that is worth one Flux.
    /// </summary>
    private const int WorthOfFlux = 250;

    /// <summary>More than worn pieces can add to what a sale brings.</summary>
    private const double HighestSaleBonus = 0.2;

    private static readonly int[] Visuals = [Sabre, Helmet, Ring];

    private readonly HashSet<string> done = [];
    private System.Random random = new(0);

    private List<EquipmentCollectData> Owned => Inventory.GetAllEquipmentCollectDatas();

    /// <param name="furthest">Decides what the Caravan sells.</param>
    [Theory]
    [InlineData(1, "4_20_Normal")]
    [InlineData(2, "6_1_Hard")]
    [InlineData(3, "7_1_Nightmare")]
    public void Nothing_but_a_gift_makes_him_richer(int seed, string furthest)
    {
        random = new(seed);
        Hero.worldMapData.GetNodeProgress(new(furthest)).SetNodeStatus(NodeStatus.OneStar);
        Grant(AddReason.Developer, new BloodRewardLogic(100_000_000));
        Hero.AddLevel(100);
        (string Name, Action Act)[] actions =
        [
            ("buy", Buy),
            ("ascend", () => Send<UpgradeSubStatSignal>(Pick())),
            ("evolve", () => Send<EvolveEquipmentSignal>(Pick())),
            ("evolve", () => Send<EvolveEquipmentSignal>(Pick())),
            ("equip", () => Send<EquipEquipmentSignal>(Pick())),
            ("merge", () => Binder.GetInstance<MergeEquipmentSignal>().Dispatch(new(_ => { }, true))),
            ("sell", () => Binder.GetInstance<SellEquipmentSignal>().Dispatch(new(Pick(), true, false))),
            ("dismantle", () => Binder.GetInstance<DissembleEquipmentSignal>().Dispatch([Pick()])),
            ("sell materials", SellMaterial),
            .. Enumerable.Repeat<(string, Action)>(("enhance", Enhance), 5),
        ];
        SoundManager.instance.MuteSound(true);

        var worth = 0.0;
        for (var step = 0; step < 2000; step++)
        {
            // Worth is taken anew after the gifts, so their value is not charged to the action
            // that follows. The refill also keeps Pick from drawing out of an empty list.
            if (Owned.Count < 12)
            {
                TakeGifts();
                worth = Worth();
            }
            var (name, act) = actions[random.Next(actions.Length)];
            var (before, state) = (worth, Describe());
            act();
            if (Describe() != state)
                done.Add(name);
            worth = Worth();
            // Each step is measured against the one before it and not against the start, so an
            // earlier loss cannot hide a later gain. The spare 1 leaves room for rounding.
            Assert.True(worth <= before + 1, $"Step {step}, {name}: {before} became {worth}");
        }

        // An action that was refused every time would prove nothing. Distinct is needed because
        // evolve and enhance are listed several times to be drawn more often.
        Assert.Equal(actions.Select(action => action.Name).Distinct().Order(), done.Order());
        Assert.Empty(Problems);
    }

    /// <summary>
    /// A difference in any of the four values counts as an effect. Piece levels and the stocks of
    /// essence and fragments are left out, so an action that changed nothing else would pass for
    /// one without effect.
    /// </summary>
    private (int, int, int, string) Describe() =>
        (
            Hero.GetBlood(),
            Inventory.equipmentCatalystCollectDatas.Values.Sum(stack => stack.Quantity),
            Owned.Sum(piece => piece.evolveCount),
            Json.Write(Hero.pvePresetData)
        );

    /// <summary>What he would have after selling everything while he wears the best bonuses.</summary>
    private double Worth()
    {
        IEnumerable<MaterialCollectData> stacks =
        [
            .. Inventory.equipmentEssenceCollectDatas.Values,
            .. Inventory.equipmentFragmentCollectDatas.Values,
        ];
        var goods =
            stacks.Sum(stack => GetEquipmentMaterialSellPrice(stack, stack.Quantity, HeroId, Tables))
            + Inventory.equipmentCatalystCollectDatas.Values.Sum(stack => stack.Quantity) * WorthOfFlux
            + Owned.SelectMany(piece => GetSellRewards(piece, Hero, Tables)).Sum(WorthOf);
        // Goods stand at the highest bonus from the start, so a sale under a smaller one cannot
        // look like a gain: goods of 1000 count as 1200, and a bonus of 4% brings 1040.
        return Hero.GetBlood() + goods * (1 + HighestSaleBonus);
    }

    /// <summary>
    /// An unknown kind of reward throws, since counting it as nothing would understate what a piece
    /// is worth.
    /// </summary>
    private int WorthOf(AbsRewardLogic reward) =>
        reward switch
        {
            BloodRewardLogic => reward.Quantity(),
            EquipmentCatalystRewardLogic => reward.Quantity() * WorthOfFlux,
            EquipmentEssenceRewardLogic essence => GetEquipmentMaterialSellPrice(
                new EquipmentEssenceCollectData(essence.equipmentEssenceId),
                reward.Quantity(),
                HeroId,
                Tables
            ),
            EquipmentFragmentRewardLogic fragment => GetEquipmentMaterialSellPrice(
                new EquipmentFragmentCollectData(fragment.fragmentId),
                reward.Quantity(),
                HeroId,
                Tables
            ),
            _ => throw new ArgumentException($"{reward.GetRewardType()} has no worth"),
        };

    /// <summary>Spoils of a battle: pieces, some of them rare, and materials.</summary>
    private void TakeGifts()
    {
        // Next(-4, 6) gives -4 to 5 and Max lifts the low ones to 1, so six draws in ten have
        // rarity 1, and 2 to 5 come up once in ten each.
        for (var count = 0; count < 9; count++)
            Add(Visuals[random.Next(Visuals.Length)], (Rarity)Math.Max(1, random.Next(-4, 6)), level: random.Next(3) == 0 ? 10 : 0);
        foreach (var visual in Visuals)
            Grant(AddReason.Developer, new EquipmentFragmentRewardLogic(new(Id(visual).equipmentType, (Rarity)random.Next(1, 7)), 5));
        foreach (var type in Enum.GetValues<EquipmentEssenceType>())
            Grant(
                AddReason.Developer,
                new EquipmentEssenceRewardLogic(new(type, Rarity.Common), 20),
                new EquipmentCatalystRewardLogic(new((EquipmentCatalystType)type, Rarity.Common), 10)
            );
    }

    private EquipmentCollectData Pick() => Owned[random.Next(Owned.Count)];

    private void Enhance()
    {
        var piece = Pick();
        // The count falls with each try, whether or not the piece grew, so a refusal for want of
        // Blood cannot make the loop endless.
        for (var level = random.Next(1, 11); level > 0 && IsCanEnhance(piece, Tables) && !IsMaxEnhanceLevel(piece, Tables); level--)
            Send<EnhanceEquipmentSignal>(piece);
    }

    private void Buy()
    {
        Hero.shopVendorData.lastTimeAppearInSeconds = 0;
        Binder.GetInstance<RenewShopVendorStockSignal>().Dispatch();
        if (Hero.shopVendorData.itemDatas.Find(item => item.productInfo.ResourcesType == ResourcesType.Blood) is { } offer)
            Binder.GetInstance<BuyShopVendorItemSignal>().Dispatch(offer);
    }

    private void SellMaterial()
    {
        AbsItemLogic[] stacks =
        [
            .. Inventory.equipmentEssenceCollectDatas.Values.Select(stack => new EquipmentEssenceItemLogic(stack, HeroId)),
            .. Inventory.equipmentFragmentCollectDatas.Values.Select(stack => new EquipmentFragmentItemLogic(stack, HeroId)),
        ];
        // Next(0) returns 0, which would index an empty array. The 1 to 3 units asked for may be
        // more than the stack holds.
        if (stacks.Length > 0)
            Binder.GetInstance<SellStorageItemSignal>().Dispatch(new(stacks[random.Next(stacks.Length)], random.Next(1, 4)));
    }
}
