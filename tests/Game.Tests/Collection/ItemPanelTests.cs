/*
 * Drives the equipment panel through signals, buttons and raw input, and checks what it offers,
 * promises and does. A test usually adds or wears pieces, shows one with Open, acts on it and then
 * reads the inventory, the hero or the labels on screen. Buttons and Power are worked out on each
 * read, so a value from before an action has to be kept in a local. The constructor starts
 * listening for power changes before any test body runs, and powerChanges gathers them for the
 * tests about holding a button.
 */
namespace Vitrail.Game.Tests;

public sealed class ItemPanelTests : EquipmentRun
{
    private readonly List<ShowStatChangeToolTipParameter> powerChanges = [];

    public ItemPanelTests() => Binder.GetInstance<ShowStatChangeToolTipPopupSignal>().AddListener(powerChanges.Add);

    /// <summary>
    /// Sorted names of the buttons active in the whole scene, not just in one popup, so a second
    /// open popup would add its own. With none active the result is an empty string.
    /// </summary>
    private static string Buttons =>
        string.Join(
            ' ',
            Scenes.FindAll<AbsButtonView>().Where(button => button.Owner.ActiveInScene).Select(button => button.Owner.Name).Order()
        );

    private int Power => StatUtils.GetPower(Hero, Tables);

    [Fact]
    public void The_panel_offers_only_what_the_piece_allows()
    {
        // Locking takes away only the sell button. A worn piece offers neither sale nor lock, and
        // at level 10 a rare one shows evolve where enhance would be.
        var locked = Add(Ring);
        Send<ChangeEquipmentLockStatusSignal>(locked);
        (EquipmentCollectData Piece, string Buttons)[] cases =
        [
            (Add(Helmet), "btn_enhance btn_equip btn_sell ButtonLockEquipment"),
            (locked, "btn_enhance btn_equip ButtonLockEquipment"),
            (Wear(Sabre, Rarity.Rare, level: 10), "btn_ascend btn_evolve btn_unequip"),
            (
                Wear(Helmet, Rarity.Magic, level: EquipmentUtils.GetMaxEnhanceLevel(Rarity.Magic, Tables)),
                "btn_ascend btn_evolve btn_maxLevel btn_unequip"
            ),
        ];
        foreach (var (piece, buttons) in cases)
        {
            Open(piece);
            // Both sides are sorted the same way, so the order in which a case names its buttons
            // does not matter.
            Assert.Equal(buttons.Split(' ').Order(), Buttons.Split(' '));
        }

        // The compare popup has to go first, since its buttons would otherwise be counted along
        // with those of the info popup.
        Scenes.FindFirst<EquipmentComparePopup>()!.Hide();
        Binder.GetInstance<ShowEquipmentInfoPopupSignal>().Dispatch(new(locked, Hero, EquipmentInfoContext.Info));
        Assert.Equal("", Buttons);
    }

    [Fact]
    public void A_piece_brings_the_power_that_its_panel_promises()
    {
        var better = Add(GreatSword, Rarity.Legendary, level: 50);
        Open(better);
        // Label and power are both read before the equip. The difference in power afterwards must
        // match the text that was promised.
        var (text, before) = (Scenes.Find("lbPower")!.Get<Label>()!.Text, Power);
        Send<EquipEquipmentSignal>(better);
        Assert.Equal($"CP +{(Power - before).ToNumberQuantityFormat()}", text);
    }

    /// <summary>A calm press takes about a third of a second.</summary>
    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.PadSouth)]
    [InlineData(null)]
    public void A_slow_press_does_what_the_button_says(Key? key)
    {
        // Three pieces keep the cases apart. The helmet is locked and worn by the time of the
        // sale, so another piece is sold, and the ring is taken off only after its evolve and
        // ascend cases.
        var (helmet, sold, worn) = (Add(Helmet), Add(Sabre), Wear(Ring, Rarity.Rare, level: 10));
        (string Button, EquipmentCollectData Piece, Func<bool> IsDone)[] cases =
        [
            ("ButtonLockEquipment", helmet, () => EquipmentUtils.IsLocked(helmet, Hero)),
            ("btn_enhance", helmet, () => helmet.enhanceLevel == 1),
            ("btn_equip", helmet, () => EquipmentUtils.IsEquipEquipment(helmet, Hero)),
            ("btn_evolve", worn, () => Told.Count > 0),
            ("btn_ascend", worn, () => Inventory.GetAllSubStat(worn).Exists(slot => slot.enhance > 0)),
            ("btn_unequip", worn, () => !EquipmentUtils.IsEquipEquipment(worn, Hero)),
            ("btn_sell", sold, () => !Inventory.Contains(sold)),
        ];
        // Flux and blood pay for ascending and enhancing. Nothing is added for the evolution, so
        // its case waits for a message instead of a new rarity.
        Inventory
            .GetEquipmentCatalystCollectData(SubStatsUtils.GetResourceUpgradeForSubStat(worn.equipmentConfigId))
            .Add(1000, AddReason.Developer);
        Hero.AddBlood(1_000_000, AddReason.Developer);
        foreach (var (name, piece, isDone) in cases)
        {
            // Each case opens its piece anew and lets half a second pass before the press.
            Open(piece);
            Step(0.5);
            var button = Scenes.Find(name)!;
            Focus.Set(button);
            Feed(button, true);
            // The button stays down for 0.35 s and must still count as a click, not as a hold.
            Step(0.35);
            Feed(button, false);
            Step(0.1);
            Assert.True(isDone(), name);
        }

        void Feed(SceneObject button, bool isDown)
        {
            // A null key stands for the mouse, which has to be aimed: the centre of the button is
            // turned into pixels by the camera of its layer. Keys go to whatever has the focus.
            if (key is { } pressed)
                Input.Feed(pressed, isDown);
            else
                Input.FeedPointer(
                    0,
                    PointerKind.Mouse,
                    Drawing.CameraOf(button.Layer)!.ToPixels(button.Get<Widget>()!.WorldCenter),
                    isDown
                );
        }
    }

    [Fact]
    public void Quick_presses_of_the_confirm_key_end_with_the_last_level()
    {
        // One level below the maximum, so the first successful press finishes the enhancing and
        // the others arrive after the buttons have changed.
        var sword = Add(Sabre, Rarity.Rare, level: EquipmentUtils.GetMaxEnhanceLevel(Rarity.Rare, Tables) - 1);
        var flux = Inventory.GetEquipmentCatalystCollectData(SubStatsUtils.GetResourceUpgradeForSubStat(sword.equipmentConfigId));
        // Enough flux for an ascension, so that a stray press would show up as a smaller amount.
        flux.Add(1000, AddReason.Developer);
        Hero.AddBlood(1_000_000, AddReason.Developer);
        Open(sword);
        Step(0.5);
        Focus.Set(Scenes.Find("btn_enhance")!);
        // Eight presses of 0.14 s each, a little over a second in all.
        for (var presses = 0; presses < 8; presses++)
        {
            foreach (var isDown in new[] { true, false })
            {
                Input.Feed(Key.Enter, isDown);
                Step(0.07);
            }
        }
        Assert.Contains("btn_maxLevel", Buttons);
        // The surplus presses have neither sold the sword nor spent flux on ascending it.
        Assert.Equal((true, 1000), (Inventory.Contains(sword), flux.Quantity));
    }

    [Fact]
    public void A_hold_reports_its_whole_gain_and_a_shortage_once()
    {
        var sword = Wear(Sabre, Rarity.Rare);
        // Exactly the price of the first three levels, so the fourth repeat of the hold is the
        // first that cannot be paid.
        Hero.AddBlood(
            Enumerable.Range(1, 3).Sum(level => EquipmentUtils.GetEnhancePrice(sword.equipmentConfigId, level, HeroId, Tables).Price),
            AddReason.Developer
        );
        var before = Power;
        Open(sword);

        var detector = HoldAndClickDetector.Get(Scenes.Find("btn_enhance")!);
        // Calling the handler directly stands for the ticks of a held button: three succeed and
        // five fall short.
        for (var repeat = 0; repeat < 8; repeat++)
            detector.Held!();
        detector.ReleasedAfterHold.Raise(detector.Owner);

        Assert.Equal((3, 0), (sword.enhanceLevel, Hero.GetBlood()));
        // The three gains arrive as one change from the first power to the last, and the five
        // failed ticks give a single message.
        Assert.Equal([(before, Power)], powerChanges.Select(change => (change.cpBefore, change.cpAfter)));
        Assert.Single(Told, told => told.StartsWith("sources"));
    }

    [Fact]
    public void A_hold_that_reaches_an_evolution_reports_its_gain_without_a_release()
    {
        var sword = Wear(Sabre, Rarity.Rare, level: 9);
        Hero.AddBlood(1_000_000, AddReason.Developer);
        Open(sword);

        var detector = HoldAndClickDetector.Get(Scenes.Find("btn_enhance")!);
        // One tick lifts the sword from 9 to 10, where evolve replaces enhance. The gain must be
        // reported at once, as no release follows here.
        detector.Held!();

        Assert.Contains("btn_evolve", Buttons);
        Assert.Equal(Power, Assert.Single(powerChanges).cpAfter);
    }

    [Fact]
    public void The_panel_shows_all_that_an_evolution_takes_and_the_bonus_of_a_named_weapon()
    {
        // The first sword stands at its evolution and has a bonus of its own. The second is one
        // level short and has none, so both of its rows must stay empty.
        var (named, plain) = (Wear(104, Rarity.Rare, level: 10), Wear(Sabre, Rarity.Rare, level: 9));
        Open(named);
        Assert.Equal(["Evolve", "0/10", "0/3"], Texts("materials"));
        Assert.Equal(["Critical chance", "+4%"], Texts("signature"));

        Open(plain);
        Assert.Empty(Texts("materials"));
        Assert.Empty(Texts("signature"));

        // A row that is missing or hidden gives no texts, so the caller cannot tell the two apart.
        static IEnumerable<string> Texts(string row) =>
            Scenes.Find(row) is { ActiveInScene: true } shown
                ? shown.GetAllInChildren<Label>().Select(label => Markup.Strip(label.Text))
                : [];
    }

    [Fact]
    public void The_panel_closes_when_a_merge_uses_up_its_piece()
    {
        // The merge takes all three helmets, including the middle one that the panel is showing.
        var pieces = Enumerable.Range(0, 3).Select(_ => Add(Helmet)).ToList();
        Open(pieces[1]);

        Binder.GetInstance<MergeEquipmentSignal>().Dispatch(new(_ => { }, ForceInvoke: true));

        Assert.False(Inventory.Contains(pieces[1]));
        Assert.Equal("", Buttons);
    }

    [Fact]
    public void Select_all_remembers_only_confirmed_ticks()
    {
        var (common, magic) = (Add(Sabre), Add(Sabre, Rarity.Magic));
        Wear(LongSword);
        Add(Helmet);

        // With nothing ticked by hand, only the common sabre is chosen. The magic one, the helmet
        // and the worn sword stay out.
        Assert.Equal([common], Choose("btn_Confirm"));
        // Closing never calls back, hence null. The change to the weapon box is dropped too, as
        // the next choice still finds a weapon.
        Assert.Null(Choose("btn_close", "box_Weapon"));
        // Pressing a box flips it: common goes off and magic comes on. The following call presses
        // no box and gets the same result from the saved choice.
        Assert.Equal([magic], Choose("btn_Confirm", "box_Common", "box_Magic"));
        Assert.Equal([magic], Choose("btn_Confirm"));
        Assert.Equal("""{"combinedTypes":[1],"Rarities":[3]}""", PlayerPrefsX.GetString("Sell_All_Preset"));

        List<EquipmentCollectData>? Choose(string button, params string[] boxes)
        {
            List<EquipmentCollectData>? chosen = null;
            Binder.GetInstance<ShowSelectAllEquipmentPopupSignal>().Dispatch(new(pieces => chosen = pieces));
            Run.Step();
            foreach (var box in boxes)
                Interface.Press(Scenes.Find(box)!.FindChild("btn_hitBox")!);
            Interface.Press(Scenes.Find(button)!);
            return chosen;
        }
    }

    [Theory]
    [InlineData(StatType.Atk, 1000, StatType.AtkScale, 0.1f, "1,100")]
    [InlineData(StatType.CriticalChanceScale, 0.1f, StatType.CriticalChanceScale, 0.05f, "15%")]
    [InlineData(StatType.DamageReductionScale, 0.95f, StatType.AtkScale, 0.1f, "90%")]
    public void The_stat_detail_folds_in_passive_bonuses(StatType type, float value, StatType bonusType, float bonus, string shown)
    {
        // A scale bonus multiplies its base stat, 1000 * 1.1 = 1,100, while a bonus to the same
        // share is added, 10% + 5% = 15%. Damage reduction of 95% is shown as 90%, and the attack
        // bonus leaves it alone.
        var stats = StatUtils.AddStat(new(), type, value);

        Assert.Equal(
            shown,
            EquipmentUtils.ShowLbStatValue(CharacterStatDetail.GetShownValue(type, stats, new() { [bonusType] = bonus }), type)
        );
    }

    private void Open(EquipmentCollectData piece)
    {
        Binder.GetInstance<ShowEquipmentComparePopupSignal>().Dispatch(new(null, piece, Hero));
        Run.Step();
    }
}
