/*
 * Checks which analytics events go to which service, and with what parameters. The constructor
 * joins three receivers to one collector and binds the metrics in the game's binder, so both
 * direct calls and game signals end up in the same list. Record empties that list, runs an action
 * and returns what arrived; Line, Services and KeysOf narrow the result to a text, the services or
 * the event names. The test runner builds a new instance for each test, so no event carries over.
 */
using System.Reflection;
using Vitrail.Online.Analytics;

namespace Vitrail.Game.Tests;

public sealed class AnalyticsTests : RewardRun
{
    private const string Backend = nameof(FirebaseReceiver),
        Second = nameof(AppMetricaReceiver),
        Attribution = nameof(Appsflyer);

    /// <summary>
    /// The three receivers share it, so the list also shows the order in which the services were
    /// reached.
    /// </summary>
    private readonly Collector collector = new();
    private readonly FirebaseReceiver backend;
    private readonly Metrics metrics;

    public AnalyticsTests()
    {
        var service = new MetricsPlatformDependentService(Binder, null!, collector);
        // Created for its effect on the service: nothing here keeps the object, yet its events
        // reach the collector.
        _ = new Appsflyer(service, collector);
        metrics = service.Metrics;
        metrics.AddReceiver(backend = new(collector));
        metrics.AddReceiver(new AppMetricaReceiver(collector));
        service.Promise.Resolve();
        Binder.BindShared(metrics);
        (Hero.level, Hero.playTime) = (12.7f, 150);
    }

    /// <summary>
    /// One event as one service received it. As text, a string "3" reads quest_id='3', a number 1
    /// reads price=1, and a null reads as nothing after the equals sign.
    /// </summary>
    private sealed record Sent(string Service, string Key, List<KeyValuePair<string, object?>> Parameters)
    {
        /// <summary>Texts are quoted, so that the type of a value shows.</summary>
        public override string ToString() =>
            string.Join(
                ' ',
                Parameters.Select(pair => pair.Value is string ? $"{pair.Key}='{pair.Value}'" : $"{pair.Key}={pair.Value}").Prepend(Key)
            );
    }

    private sealed class Collector : IEventCollector
    {
        public readonly List<Sent> Events = [];

        /// <summary>
        /// Copies the parameters at once, so a lazy or later changed sequence can't alter what was
        /// recorded.
        /// </summary>
        public void Report(string service, string key, IEnumerable<KeyValuePair<string, object?>> parameters) =>
            Events.Add(new(service, key, [.. parameters]));
    }

    /// <summary>
    /// Returns a copy, because the next call clears the collector's list.
    /// </summary>
    private List<Sent> Record(Action send)
    {
        // An event sent before this call is held back and delivered by it. The list is therefore
        // cleared afterwards, so that only the events of the action count.
        backend.OnFirebaseAvailable();
        collector.Events.Clear();
        send();
        return [.. collector.Events];
    }

    /// <summary>
    /// Single makes the test fail when the service got no event or more than one, so an accidental
    /// double is noticed too.
    /// </summary>
    private string Line(Action send, string service = Backend) => $"{Record(send).Single(sent => sent.Service == service)}";

    /// <summary>
    /// Keeps order and repeats, so comparing the result also checks that each service got the event
    /// once.
    /// </summary>
    private string[] Services(Action send) => [.. Record(send).Select(sent => sent.Service)];

    [Fact]
    public void Events_open_with_their_block_and_keep_the_types_of_their_values()
    {
        // Level 12.7 is reported as 12 throughout, but a play time of 150 is 2 in some events and
        // 150 in others. The unit belongs to the single event and can't be changed for all
        // together.
        var wallet = $"blood={Hero.GetBlood()} soul={Hero.GetSoul()}";
        Assert.Equal(
            "event_purchase_deal heroId='1' heroLevel=12 highest_node_value='0_4_1' playTime=2 quest_id='3'",
            Line(() => metrics.Event.BuyDeal(Hero, Tables, 3))
        );
        // The arguments 3 and 1 come out as '1_3', the last one first.
        Assert.Equal(
            $"Combat_SwapWeapon heroId='1' heroLevel=12 {wallet} playTime=150 type='1_3' highestNode='node_4_1_Normal' highest_node_value='0_4_1'",
            Line(() => metrics.Combat.SendSwapWeapon(Hero, 3, 1))
        );
        // A node value puts the difficulty first: Hard is 1, so node 4-9 gives '1_4_9', while
        // Normal 4-1 gives '0_4_1'. The stats are matched only as digits, since they follow from
        // the hero's configuration.
        Assert.Matches(
            $@"playTime=2 {wallet} attack=\d+ hp=\d+ defense=\d+ quantity=5 node_value='1_4_9'$",
            Line(() => metrics.Resource.SendStaminaOut(Hero, Tables, 5, new(4, 9, Difficulty.Hard)))
        );
        Assert.EndsWith(
            "equipment_type='Weapon' rarity='Rare' upgrade_level='5' upgrade_time='1'",
            Line(() => metrics.Equipment.SendEquipmentUpgrade(Hero, Tables, EquipmentType.Weapon, Rarity.Rare, 5, 1), Attribution)
        );
        // Rarities are counted by kind: Rare, Common, Rare becomes 'Rare_2_Common_1'.
        Assert.EndsWith(
            "rarity_number='Rare_2_Common_1' is_recycle_noti='no'",
            Line(() => metrics.Recycle.SendSell(Hero, Tables, [Rarity.Rare, Rarity.Common, Rarity.Rare]))
        );
        // No argument holds the price of 1 or the token's name; the event works them out itself.
        // The count of 10 becomes the text 'x10'.
        Assert.Contains(
            "card_type='x10' price=1 currency='VantleToken'",
            Line(() => metrics.ShopAndIap.SendOpenShopCard(Hero, "Tab", 10, 0, ResourcesType.Soul, "", 0, false))
        );
    }

    [Fact]
    public void Events_take_their_routes()
    {
        // Called directly, not through Record, which would open the service first and hide the
        // waiting. The level is padded to three digits, so 9 becomes start_level_009.
        metrics.System.SendFirebaseStartLevel(9);
        Assert.Empty(collector.Events);
        backend.OnFirebaseAvailable();
        Assert.Equal([(Backend, "start_level_009")], collector.Events.Select(sent => (sent.Service, sent.Key)));

        Assert.Equal([Backend, Second], Services(() => metrics.Resource.SendSoulIn(Hero, Tables, AddReason.GiftCode, 1)));
        Assert.Equal(
            [Backend, Second, Attribution],
            Services(() => metrics.Resource.SendSoulOut(Hero, Tables, ConsumeReason.BuyShopCard, 1))
        );
        Assert.Equal([Attribution], Services(() => metrics.System.SendAppsflyerCompleteLevel(5)));
        // A level-up only joins a queue. The first flush sends it and empties the queue, so the
        // second one sends nothing.
        Assert.Empty(Services(() => metrics.General.QueueLevelUp(Hero, 2, StatUtils.GetTotalStat(Hero, Tables))));
        Assert.Equal([Backend, Second], Services(metrics.SendQueuedMetrics));
        Assert.Empty(Services(metrics.SendQueuedMetrics));

        // The missing argument makes this event fail. The failure must be noted as a problem and
        // not thrown, so that analytics can't stop the game.
        Assert.Empty(Services(() => metrics.Hero.SendHeroPlay(Hero, null!)));
        Assert.Single(Problems);
    }

    /// <summary>The second service drops an event that names a parameter twice.</summary>
    [Fact]
    public void Every_operation_sends_one_event_without_repeated_names()
    {
        var pet = Hero.inventoryData.AddPet(new(1, Rarity.Common, 1));
        // One argument for each parameter type; the first sample that fits is taken, so order
        // matters if two fit the same type. A type without a sample gets null, which reflection
        // turns into the default for a value type.
        object[] samples =
        [
            Hero,
            Tables,
            pet,
            pet.petConfigId,
            HeroId,
            "text",
            new[] { "a", "b", "c" },
            new[] { Rarity.Rare },
            new DungeonId(4, 1, Difficulty.Normal),
            new EquipmentConfigId(),
            StatUtils.GetTotalStat(Hero, Tables),
        ];
        Hero.inventoryData.RemovePet(pet.collectId);
        // Finds the operations by reflection, so a new void method is covered without a change
        // here, provided its group's type name ends with "Analytics".
        var operations =
            from property in typeof(Metrics).GetProperties()
            where property.PropertyType.Name.EndsWith("Analytics")
            from method in property.PropertyType.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            where method.ReturnType == typeof(void)
            select (Group: property.GetValue(metrics), Method: method);
        // Without this check a renamed group type could leave the query empty and the loop would
        // pass without testing anything.
        Assert.NotEmpty(operations);
        foreach (var (group, method) in operations)
        {
            var arguments = method.GetParameters().Select(parameter => samples.FirstOrDefault(parameter.ParameterType.IsInstanceOfType));
            var sent = Record(() =>
            {
                method.Invoke(group, [.. arguments]);
                // Brings out the events that were only queued, or their operations would seem to
                // send nothing.
                metrics.SendQueuedMetrics();
            });
            // The same event at several services counts once. No event at all fails as well, and
            // the message then lists the noted problems.
            Assert.True(sent.DistinctBy(each => each.Key).Count() == 1, $"{method.Name}: {string.Join('\n', Problems)}");
            Assert.Distinct(sent[0].Parameters.Select(pair => pair.Key));
        }
    }

    [Fact]
    public void Only_the_first_spending_after_a_paid_top_up_is_reported_as_such()
    {
        // A gift is no paid top-up, so the spending after it has no extra event. After a purchase
        // the first spending has one and uses up the mark, and the next has none.
        Grant(AddReason.GiftCode, new SoulRewardLogic(50));
        Assert.Equal(["resource_soul_out"], Spend());
        Grant(AddReason.BuyFirstPurchase, new SoulRewardLogic(50));
        Assert.Equal(["resource_soul_out", "shop_iap_first_action_after_top_up_soul"], Spend());
        Assert.Equal(["resource_soul_out"], Spend());

        IEnumerable<string> Spend() => KeysOf(() => Binder.GetInstance<ConsumeSoulSignal>().Dispatch(1, ConsumeReason.ArenaRefresh));
    }

    [Fact]
    public void A_second_weapon_and_a_sale_are_reported()
    {
        var (first, second, spare) = (Weapon(), Weapon(), Weapon());
        var equip = Binder.GetInstance<EquipEquipmentSignal>();
        // Clears the slot first, so that the first weapon goes into an empty set and only the
        // second counts as an addition.
        Hero.pvePresetData.UnequipEquipment(EquipmentType.Weapon);
        Assert.Empty(KeysOf(() => equip.Dispatch(first)));
        Assert.Equal(["Coreloop_Equip2Weapon"], KeysOf(() => equip.Dispatch(second)));
        Assert.Contains("equipment_sell", KeysOf(() => Binder.GetInstance<SellEquipmentSignal>().Dispatch(new(spare, false, false))));

        EquipmentCollectData Weapon() => Hero.inventoryData.AddEquipment(new(EquipmentType.Weapon, Rarity.Common, 101));
    }

    [Fact]
    public void The_start_of_an_adventure_battle_reports_the_loadout_and_the_marketing_level()
    {
        // Bound before the injection below, which hands it to the command.
        Binder.BindShared(new DungeonId(5, 2, Difficulty.Normal));
        var sent = Record(Binder.Inject(new DungeonStartMetricCommand()).Execute).FindAll(each => each.Service == Backend);
        Assert.Equal(["adventure_start_node", "start_level_022"], sent.Select(each => each.Key));
        // Without an aeon the id is the text 'null' and the level is -1. The pattern asks for six
        // filled slots followed by an empty one.
        Assert.Matches(@"aeon_id='null' aeon_level=-1 node_value='0_5_2' .* slot_rarity='([a-z]+_){6}none' stamina=[1-9]", $"{sent[0]}");

        string[] nodes = ["4_9_Normal", "7_20_Normal", "4_20_Hard", "4_21_Hard", "5_1_Hard", "4_1_Hell", "1000_101_Normal"];
        // Normal chapters 4 to 7 count twenty nodes each, so 7-20 is 3 * 20 + 20 = 80, and 5-2
        // above is 22. Hard 4-1 to 4-20 go on from there, up to 80 + 20 = 100. The other nodes
        // here have no marketing level and give -1.
        Assert.Equal([9, 80, 100, -1, -1, -1, -1], nodes.Select(node => MetricsUtils.ConvertNodeValueToLevel(new(node))));
    }

    /// <summary>
    /// Looks at one service only, since the others may receive the same event and would repeat its
    /// name. The action has already run when this returns; only the filtering is lazy.
    /// </summary>
    private IEnumerable<string> KeysOf(Action action) => Record(action).Where(each => each.Service == Backend).Select(each => each.Key);
}
