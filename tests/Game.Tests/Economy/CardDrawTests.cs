/*
 * Tests the card picker's guarantees, thresholds and rates with seeded draws. Table builds a small
 * configuration from the numbers under test, Read maps it, and Draw opens packs with a new picker
 * for each seed. The draw counters are shared by the packs of a test, which is how a guarantee can
 * run across packs.
 */
using static Vitrail.Economy.SupplyCardPicker;

namespace Vitrail.Game.Tests;

public sealed class CardDrawTests
{
    private const ShopCardPackType Pack = ShopCardPackType.Weapon;

    /// <summary>
    /// Passed to every picker. xUnit creates the class anew for each test, so counts do not leak
    /// between tests.
    /// </summary>
    private readonly ShopCardData counters = new();

    [Fact]
    public void Guarantees_that_fall_on_one_card_give_the_higher_rarity_and_reset_both()
    {
        // With a Rare rate of 0, rare cards come from guarantees alone. Card 3 is Rare; card 6 is
        // due for both and becomes Legendary; Rare is next due at card 9, which shows that its
        // count restarted at 6.
        var cards = Draw(Table(rareRate: 0, (Rarity.Legendary, 6, 0), (Rarity.Rare, 3, 0)), packs: 1, size: 9);

        Assert.Equal("CCRCCLCCR", string.Concat(cards.Select(rarity => $"{rarity}"[0])));
    }

    [Fact]
    public void A_rarity_never_comes_before_its_threshold_nor_after_its_guarantee()
    {
        var cards = Draw(Table(rareRate: 10, (Rarity.Rare, 20, 5)), packs: 5000, size: 1);

        // The added -1 stands for a place before the first card, so the first gap is counted like
        // the others: a Rare at index 6 gives 7.
        var places = cards.Index().Where(card => card.Item == Rarity.Rare).Select(card => card.Index).Prepend(-1).ToList();
        var gaps = places.Zip(places.Skip(1), (earlier, later) => later - earlier).ToList();
        // Threshold 5 makes the seventh card the earliest possible one here, and guarantee 20 the
        // latest. 5000 packs are enough to meet both extremes.
        Assert.Equal((7, 20), (gaps.Min(), gaps.Max()));
    }

    [Fact]
    public void A_threshold_holds_for_the_whole_pack_and_is_no_guarantee()
    {
        // The rate makes Rare all but certain once it is allowed, so its absence can be put down
        // to the threshold or the free rates.
        var table = Table(rareRate: 100_000, (Rarity.Rare, 0, 5));

        // All ten cards lack a Rare although the count passes 5 midway. The free pack has no free
        // rate for Rare, and passing the threshold does not force one. The third pack, paid again,
        // holds no Common.
        Assert.DoesNotContain(Rarity.Rare, Draw(table, packs: 1, size: 10));
        Assert.DoesNotContain(Rarity.Rare, Draw(table, packs: 1, size: 10, SupplyCardRateType.Free));
        Assert.DoesNotContain(Rarity.Common, Draw(table, packs: 1, size: 10));
    }

    [Theory]
    [InlineData(SupplyCardRateType.Purchase)]
    [InlineData(SupplyCardRateType.Free)]
    public void The_shipped_table_draws_what_the_screen_shows(SupplyCardRateType rateType)
    {
        var table = Read(File.ReadAllText(Path.Combine(GameFolders.FindContent(), "Config/General/ShopCardConfig.json")));
        var rates = table.GetEquipmentRairityRateConfigs();

        var cards = Draw(table, packs: 3000, size: 10, rateType);

        foreach (var rate in rates)
        {
            var shown = (double)rate.Rate / rates.Sum(other => other.Rate);
            // Guarantees and thresholds shift the drawn share, so the band is 5% of the shown rate
            // below it and one percentage point above it.
            Assert.InRange((double)cards.Count(rarity => rarity == rate.Rarity) / cards.Count, shown * 0.95, shown + 0.01);
        }
    }

    [Fact]
    public void Without_guarantees_neighbouring_seeds_draw_the_exact_rate()
    {
        // Rare has 10 of 100, so 2000 of 20,000 are expected, with a deviation of about 42. Seeds
        // 1 to 20,000 each draw one card, so related first values from neighbouring seeds would
        // show.
        var cards = Draw(Table(rareRate: 10), packs: 20_000, size: 1);

        // Three standard deviations.
        Assert.InRange(cards.Count(rarity => rarity == Rarity.Rare), 2000 - 127, 2000 + 127);
    }

    /// <summary>
    /// Three cards are asked for, but the one with weight 0 cannot be drawn, so two come back and
    /// the call ends.
    /// </summary>
    [Fact]
    public void The_picker_stops_when_the_positive_weights_run_out() =>
        Assert.Equal(
            [1, 3],
            CardPicker.PickMultipleCards([new(1, 10), new(2, 0), new(3, 5)], 3, new(seed: 1)).Select(card => card.Id).Order()
        );

    /// <summary>
    /// Rare has no free rate, which the threshold test relies on. Rows are keyed by rarity, so name
    /// each rarity once per table.
    /// </summary>
    private static ShopCardConfig Table(int rareRate, params (Rarity Rarity, int Guarantee, int Threshold)[] counts)
    {
        var rows = counts.Select(row =>
            $$""" "{{row.Rarity}}": { "packageCategory": "Weapon", "rarity": "{{row.Rarity}}", "guarantee": {{row.Guarantee}}, "threshold": {{row.Threshold}} }"""
        );
        return Read(
            $$"""
            {
              "equipmentWeaponRate": { "a": { "rateType": 1, "equipmentType": "Weapon", "itemAvailable": "101", "rateItem": "1" } },
              "rarityRate": { "a": { "rarity": "Common", "rate": 90, "rateFree": 1 }, "b": { "rarity": "Rare", "rate": {{rareRate}} } },
              "drawCount": { {{string.Join(',', rows)}} }
            }
            """
        );
    }

    private static ShopCardConfig Read(string text)
    {
        // Reading fills the fields; OnMapValue must follow with the same text before the picker
        // uses the table.
        var table = Json.Read<ShopCardConfig>(text)!;
        table.OnMapValue(text);
        return table;
    }

    /// <summary>
    /// The seed is the pack's number from 1, which makes each run repeatable. The list is filled at
    /// once, so the counters have moved on when this returns.
    /// </summary>
    private List<Rarity> Draw(ShopCardConfig table, int packs, int size, SupplyCardRateType rateType = SupplyCardRateType.Purchase) =>
        [
            .. from seed in Enumerable.Range(1, packs)
            from card in new SupplyCardPicker(Pack, table, counters, new(seed)).PickMultipleEquipment(size, rateType)
            select card.Rarity(),
        ];
}
