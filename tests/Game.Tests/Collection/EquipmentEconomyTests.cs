/*
 * Checks after each of 400 steps that the hero's Blood, his pieces weighed in common ones and his
 * materials agree with the expected figures. Find, Enhance, Merge and the sales keep the fields
 * blood and pieces up to date; the other actions must leave both as they are. The total of
 * materials is fixed at the start, because evolving moves them into a piece and a sale or merge
 * gives them back. Loading replaces the hero, so the code reads him through the field hero.
 */
using static Vitrail.Collection.EquipmentUtils;

namespace Vitrail.Game.Tests;

/// <summary>Plays equipment actions in a random order beside its own books of pieces, Blood and evolve materials.</summary>
public sealed class EquipmentEconomyTests : EquipmentRun
{
    private const int StartingStock = 200;
    private static readonly int[] Visuals = [Sabre, LongSword, Helmet, Wing];

    /// <summary>
    /// The fixed seed makes a run repeatable, so a failing step can be reached again.
    /// </summary>
    private readonly System.Random random = new(15);

    /// <summary>Every piece ever seen, so that actions also meet pieces that are gone or from before a load.</summary>
    private readonly List<EquipmentCollectData> seen = [];
    private readonly HashSet<string> done = [];
    private MainCharacterData hero;
    private int blood;

    /// <summary>In common pieces: three of them make an uncommon one, nine a magic one.</summary>
    private int pieces;

    public EquipmentEconomyTests() => hero = Hero;

    private List<EquipmentCollectData> Owned => hero.inventoryData.GetAllEquipmentCollectDatas();

    [Fact]
    public void No_order_of_actions_loses_or_doubles_anything()
    {
        Grant(AddReason.Developer, new BloodRewardLogic(blood = 300_000));
        // LongSword is left out because it is a weapon like Sabre, whose fragments are granted
        // already.
        foreach (var id in Visuals.Where(visualId => visualId != LongSword).Select(visualId => Id(visualId)))
            Grant(AddReason.Developer, new EquipmentFragmentRewardLogic(GetEquipmentFragmentId(id), StartingStock));
        foreach (var type in Enum.GetValues<EquipmentEssenceType>())
            Grant(
                AddReason.Developer,
                [.. Enum.GetValues<Rarity>().Select(rarity => new EquipmentEssenceRewardLogic(new(type, rarity), StartingStock))]
            );
        var materials = CountMaterials();
        Action[] actions =
        [
            Find,
            Find,
            Find,
            Find,
            Enhance,
            Enhance,
            Merge,
            Sell,
            SellList<SellAllEquipmentSignal>,
            SellList<DissembleEquipmentSignal>,
            AutoEquip,
            SaveAndLoad,
            () => Send<EvolveEquipmentSignal>(Pick()),
            () => Send<EvolveEquipmentSignal>(Pick()),
            () => Send<EquipEquipmentSignal>(Pick()),
            () => Send<UnequipEquipmentSignal>(Pick()),
            () => Send<ChangeEquipmentLockStatusSignal>(Pick()),
            Binder.GetInstance<SwapWeaponSignal>().Dispatch,
        ];
        // Sending the signal does not tell whether the evolution took place, so the success signal
        // marks it.
        Binder.GetInstance<OnEvolveEquipmentSuccessSignal>().AddListener(_ => done.Add("evolve"));

        // No time passes, so the sounds would pile up.
        SoundManager.instance.MuteSound(true);
        // Pick falls back on seen, which must hold a piece before the first action is drawn.
        Find();
        for (var step = 0; step < 400; step++)
        {
            actions[random.Next(actions.Length)]();
            // The step stands on both sides merely to show up in the message of a failure.
            Assert.Equal((step, blood, pieces, materials), (step, hero.GetBlood(), Owned.Sum(Weight), CountMaterials()));
            AssertNothingDangles();
        }
        Assert.Equal(["enhance", "evolve", "merge", "refuse", "sell"], done.Order());
        Assert.Empty(Problems);
    }

    /// <summary>
    /// Three to the power of the steps above Common: 1, 3, 9. Three pieces weigh as much as the one
    /// they merge into, so a merge leaves the total alone.
    /// </summary>
    private static int Weight(EquipmentCollectData piece) => (int)Math.Pow(3, piece.equipmentConfigId.rarity - Rarity.Common);

    /// <summary>What is in stock plus what has gone into the pieces.</summary>
    private int CountMaterials() =>
        hero.inventoryData.equipmentEssenceCollectDatas.Values.Sum(stack => stack.Quantity)
        + hero.inventoryData.equipmentFragmentCollectDatas.Values.Sum(stack => stack.Quantity)
        + Owned.SelectMany(piece => ReturnMaterialSell(piece, Tables)).Sum(material => material.Quantity);

    private void AssertNothingDangles()
    {
        var ids = Owned.Select(piece => piece.collectId).ToHashSet();
        // The second hand is added separately, and -1 stands for an empty slot. Without the
        // filter, two empty slots would look like one piece worn twice.
        var worn = hero
            .pvePresetData.GetAllEquipEquipment()
            .Append(hero.pvePresetData.GetSubWeaponCollectId())
            .Where(id => id != -1)
            .ToList();
        Assert.Distinct(worn);
        Assert.Subset(ids, worn.ToHashSet());
        // A lock must go with its piece, or a later piece that receives the same id would be
        // locked from the start.
        Assert.Subset(ids, seen.Select(piece => piece.collectId).Where(hero.equipmentLockData.IsLocked).ToHashSet());
        Assert.Equal(hero.inventoryData.equipmentCollectDatas.Keys, hero.inventoryData.subStatsDatas.Keys);
    }

    /// <summary>
    /// With pieces at hand, three draws in four take an owned one. The others come from seen, where
    /// the piece may be sold, merged away or from before a load.
    /// </summary>
    private EquipmentCollectData Pick() =>
        Owned is { Count: > 0 } owned && random.Next(4) > 0 ? owned[random.Next(owned.Count)] : seen[random.Next(seen.Count)];

    private void Find()
    {
        Grant(AddReason.Developer, new EquipmentRewardLogic(Id(Visuals[random.Next(Visuals.Length)])));
        // Levels 8 to 10 lie just below and at the point where an evolution is due, so both growth
        // and refusal come up soon.
        Owned[^1].SetEnhanceLevel(random.Next(8, 11));
        seen.Add(Owned[^1]);
        pieces++;
    }

    private void Enhance()
    {
        var piece = Pick();
        var (level, price) = (piece.enhanceLevel, GetEnhancePrice(piece, HeroId, Tables).Price);
        Told.Clear();
        Send<EnhanceEquipmentSignal>(piece);
        // Either the level rises by one or one message appears: 1 + 0 or 0 + 1. Told is cleared
        // beforehand so that older messages do not count.
        Assert.Equal(1, piece.enhanceLevel - level + Told.Count);
        blood -= (piece.enhanceLevel - level) * price;
        done.Add(piece.enhanceLevel > level ? "enhance" : "refuse");
    }

    private void Merge()
    {
        var preview = new List<AbsRewardLogic>();
        // The preview supplies the refund for the books before the real merge pays it out.
        Binder.GetInstance<MergeEquipmentSignal>().Dispatch(new(preview.AddRange, false));
        blood += preview.OfType<BloodRewardLogic>().Sum(reward => reward.Quantity());
        Binder.GetInstance<MergeEquipmentSignal>().Dispatch(new(_ => { }, true));
        if (preview.Count > 0)
            done.Add("merge");
    }

    private void Sell()
    {
        var piece = Pick();
        BookSale([piece]);
        // The sale is booked once but sent twice; the second click meets a piece that is gone and
        // must pay nothing.
        for (var click = 0; click < 2; click++)
            Binder.GetInstance<SellEquipmentSignal>().Dispatch(new(piece, true, false));
    }

    private void SellList<TSignal>()
        where TSignal : Signal<List<EquipmentCollectData>>
    {
        if (Owned.Count < 6)
            return;
        List<EquipmentCollectData> selection = [Pick(), Pick()];
        BookSale(selection);
        Binder.GetInstance<TSignal>().Dispatch(selection);
    }

    private void BookSale(List<EquipmentCollectData> selection)
    {
        // One piece that is not owned refuses the whole list, so nothing is booked. This has to
        // run before the dispatch, while ownership and prices can still be read.
        if (!selection.TrueForAll(Owned.Contains))
            return;
        blood += selection.Distinct().Sum(piece => GetSellPrice(piece, HeroId, Tables));
        pieces -= selection.Distinct().Sum(Weight);
        done.Add("sell");
    }

    private void AutoEquip() =>
        Binder
            .GetInstance<AutoEquipEquipmentSignal>()
            .Dispatch(
                new AbsAutoEquipEquipmentToCharacterParameter(
                    GetListEquipmentStrongerThanCurrentEquippedEquipment(hero, Tables),
                    hero,
                    Tables
                )
            );

    private void SaveAndLoad()
    {
        var saving = Binder.GetInstance<SaveAndLoadController>();
        saving.ForceSave();
        // The save must have reached the file before LoadUserData reads it back.
        FileWriteQueue.Flush();
        var (before, loaded) = (Json.Write(hero), saving.LoadUserData());
        saving.SetTarget(loaded);
        Binder.BindShared(hero = loaded.GetCurrentCharacter()!);
        Assert.Equal(before, Json.Write(hero));
        // The loaded pieces are new objects. The old ones stay in seen, so later picks also try
        // pieces of the former hero.
        seen.AddRange(Owned);
    }
}
