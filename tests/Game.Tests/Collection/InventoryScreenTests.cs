/*
 * Drives the inventory popup and its buttons as a player would, on the empty inventory that
 * EquipmentRun sets up. A typical test adds or wears pieces, calls Open, then clicks a control or
 * dispatches a signal, lets some time pass, and reads the result from the scene: the cells in
 * Listed, a Slot, a label or a second popup. Time has to be stepped before reading wherever the
 * screen catches up later than the data. Tests of single info buttons and of the set box build
 * those parts themselves instead of opening the screen.
 */
namespace Vitrail.Game.Tests;

public sealed class InventoryScreenTests : EquipmentRun
{
    /// <summary>
    /// Looked up anew on each use, and found even while the popup is hidden.
    /// </summary>
    private static InventoryPopup Screen => Scenes.FindFirst<InventoryPopup>(includeInactive: true)!;

    /// <summary>
    /// Reads the cells present in the grid, not the inventory. With many pieces, those scrolled out
    /// of view are missing here.
    /// </summary>
    private static EquipmentCollectData[] Listed =>
        [.. Screen.Owner.GetAllInChildren<EquipmentInventoryItemView>().Select(cell => cell.equipmentCollectData!)];

    [Fact]
    public void The_open_screen_follows_equipping_at_once()
    {
        var (plain, rare, helmet) = (Wear(Sabre), Add(LongSword, Rarity.Rare), Add(Helmet, level: 2));
        Open();
        // The worn sabre stays in the list, and the helmet is absent because the screen opens on
        // weapons.
        Assert.Equal([plain, rare], Listed);

        Click(Slot(EquipmentType.Helmet).Owner);
        Assert.Equal([helmet], Listed);
        Assert.Null(Slot(EquipmentType.Helmet).EquipmentCollectData);

        var powerBefore = Part<Label>(Screen.Owner, "lbCp").Text;
        Send<EquipEquipmentSignal>(helmet);
        // A single step must be enough for the slot, while the power label is given half a second
        // more below.
        Run.Step();
        Assert.Same(helmet, Slot(EquipmentType.Helmet).EquipmentCollectData);
        Assert.Equal("+2", Slot(EquipmentType.Helmet).Get<ItemCell>()!.lb_level.Text);
        Step(0.5);
        Assert.NotEqual(powerBefore, Part<Label>(Screen.Owner, "lbCp").Text);
        Assert.Contains(StatUtils.GetPower(Hero, Tables).ToNumberQuantityFormat(), Part<Label>(Screen.Owner, "lbCp").Text);
        Assert.Empty(Problems);
    }

    [Fact]
    public void A_changed_power_takes_the_place_of_the_one_below_the_figure()
    {
        Open();
        var power = Part<Label>(Screen.Owner, "lbCp");
        // The label below the figure must vanish at once, so that the two powers do not overlap,
        // and be back within 2 seconds.
        Binder.GetInstance<ShowStatChangeToolTipPopupSignal>().Dispatch(new(100, 120));
        Assert.Equal(0, power.Alpha);
        Step(2);
        Assert.Equal(1, power.Alpha);
    }

    [Fact]
    public void The_grid_keeps_its_place_and_counts_only_shown_pieces_as_seen()
    {
        var pieces = Enumerable.Range(0, 80).Select(_ => Add(Sabre)).ToList();
        var unseen = Binder.GetInstance<GlobalData>().ListEquipmentObtained;
        Open();
        // A piece leaves this list once its cell is shown. The grid begins with the oldest piece,
        // so the first of the 80 is gone from it and the last, far below the view, is still there.
        Assert.DoesNotContain(pieces[0], unseen);
        Assert.Contains(pieces[^1], unseen);

        var scroll = Part<ScrollView>(Screen.Owner, "scrollView");
        scroll.Position = new(0, 600);
        // Changing a lock refreshes the grid, which must not jump back to the top: piece 40 stays
        // in view and piece 0 stays out.
        Send<ChangeEquipmentLockStatusSignal>(pieces[40]);
        Run.Step();
        Assert.Equal(600, scroll.Position.Y, 0.5f);
        Assert.Contains(pieces[40], Listed);
        Assert.DoesNotContain(pieces[0], Listed);
    }

    [Fact]
    public void The_grid_does_not_move_when_a_piece_is_sold()
    {
        var pieces = new[] { Add(Sabre), Add(Sabre), Add(Sabre) };
        Open();
        var first = Screen.Owner.GetAllInChildren<EquipmentInventoryItemView>()[0].Transform;
        var place = first.Position;

        // Sells the middle one of three, so the last piece has to move up while the first cell
        // stays where it was.
        Binder.GetInstance<SellEquipmentSignal>().Dispatch(new(pieces[1], UpdateUi: true, ShowReward: false));
        Step(0.1);
        Assert.Equal([pieces[0], pieces[2]], Listed);
        Assert.Equal(place, first.Position);
    }

    [Fact]
    public void The_skills_of_a_piece_sparkle_only_for_a_moment_after_it_is_put_on()
    {
        var ring = Add(Ring, Rarity.Rare);
        Open();
        Send<EquipEquipmentSignal>(ring);
        Step(0.1);
        Assert.NotEmpty(Sparkles());
        // The effects must be gone 1.6 seconds after equipping, counting the 0.1 already stepped.
        Step(1.5);
        Assert.Empty(Sparkles());

        static IEnumerable<EffectPart> Sparkles() => Screen.Owner.GetInChildren<HeroSheetView>()!.Owner.GetAllInChildren<EffectPart>();
    }

    [Fact]
    public void Merging_asks_first_and_says_when_there_is_nothing_to_merge()
    {
        var pieces = new[] { Add(Sabre), Add(Sabre), Add(Sabre) };
        Open();
        Click(Part<Button>(Screen.Owner, "btnMerge").Owner);
        // The left button declines, so all three pieces must survive; the right one, used below,
        // merges.
        Click(Part<Button>(Scenes.FindFirst<MergeConfirmPopup>()!.Owner, "btn_left").Owner);
        Assert.Equal(pieces, Listed);

        Click(Part<Button>(Screen.Owner, "btnMerge").Owner);
        Click(Part<Button>(Scenes.FindFirst<MergeConfirmPopup>()!.Owner, "btn_right").Owner);
        // Three common sabres become one uncommon sabre.
        Assert.Equal(Rarity.Uncommon, Assert.Single(Listed).equipmentConfigId.rarity);

        _ = (Add(Helmet), Add(Helmet), Add(Helmet));
        Click(Part<Button>(Screen.Owner, "btnMerge").Owner);
        Click(Part<Button>(Scenes.FindFirst<MergeConfirmPopup>()!.Owner, "btn_right").Owner);
        Run.Step();
        // The helmets merge too, but the grid still shows weapons, so its only entry is the sabre
        // from before.
        Assert.Equal(EquipmentType.Weapon, Assert.Single(Listed).equipmentConfigId.equipmentType);

        // One uncommon sabre and one uncommon helmet are left, too few for a merge, so a message
        // comes instead of the question. It is the only entry in Told, so the merges before it
        // reported nothing there.
        Click(Part<Button>(Screen.Owner, "btnMerge").Owner);
        Assert.Equal([EquipmentUtils.NothingToMerge], Told);
    }

    [Fact]
    public void The_merge_question_shows_the_worn_and_enhanced_pieces_that_it_uses_up()
    {
        // Weapons can be worn two at a time, so the second sabre does not replace the first.
        var (_, second, enhanced) = (Wear(Sabre), Wear(Sabre), Add(Sabre, level: 4));
        _ = (Add(Helmet), Add(Helmet), Add(Helmet));
        Open();
        Click(Part<Button>(Screen.Owner, "btnMerge").Owner);
        var question = Scenes.FindFirst<MergeConfirmPopup>()!.Owner;
        // The first sabre is not listed as used up. The second is worn and the third enhanced, so
        // both are named, while the plain helmets need no warning.
        Assert.Equal([second, enhanced], question.GetAllInChildren<EquipmentView>().Select(view => view.EquipmentCollectData));

        Click(Part<Button>(question, "btn_right").Owner);
        _ = (Add(GreatSword), Add(GreatSword), Add(GreatSword));
        Click(Part<Button>(Screen.Owner, "btnMerge").Owner);
        // The popup object is reused, so the warning from the first question must be cleared for
        // the plain great swords.
        Assert.True(question.ActiveInScene);
        Assert.False(question.FindDeepChild("warning")!.Active);
    }

    [Fact]
    public void Each_action_button_has_its_own_red_dot()
    {
        Wear(Sabre);
        Open();
        Assert.Equal("", Dotted());
        // The helmet slot is empty, so a spare helmet is worth putting on.
        Add(Helmet);
        Assert.Equal("btnAutoEquip", Dotted());
        // Makes three common helmets with one of them worn: enough to merge, and nothing left to
        // equip.
        _ = (Wear(Helmet), Add(Helmet));
        Assert.Equal("btnMerge", Dotted());
        // Fills the inventory to its limit, which is what adds the recycle dot.
        while (!Inventory.IsFullEquipment())
            Add(Sabre);
        Assert.Equal("btnMerge btnRecycle", Dotted());

        string Dotted()
        {
            // Gives the dots 1.1 seconds to follow the last change before they are read.
            Step(1.1);
            return string.Join(
                ' ',
                from dot in Screen.Owner.GetInChildren<InventoryActionsView>()!.Owner.GetAllInChildren<AbsIconNotify>()
                where dot.Owner.FindDeepChild("icon_notify")!.ActiveInScene
                select dot.Owner.Name
            );
        }
    }

    [Fact]
    public void Selling_all_asks_first()
    {
        List<EquipmentCollectData> pieces = [Add(Sabre), Add(LongSword, Rarity.Rare)];
        Open();
        // Focus starts on the sell button to show that the question moves it to its declining
        // button, so that confirming by reflex sells nothing.
        Focus.Set(Part<Button>(Screen.Owner, "btnSellAll").Owner);
        Screen.Owner.GetInChildren<InventoryActionsView>()!.ConfirmSellAll(pieces);
        var question = Scenes.FindFirst<ConfirmPopup>()!.Owner;
        Assert.Contains("Rare", Part<Label>(question, "lb_content").Text);
        // Both pieces are still there while the question is open.
        Assert.Equal(2, Listed.Length);
        Assert.Equal("btn_left", Focus.Current?.Owner.Name);

        Click(Part<Button>(question, "btn_right").Owner);
        Assert.Empty(Listed);
    }

    /// <summary>
    /// With a single piece the question gives its name, where a larger selection is checked for its
    /// rarity instead.
    /// </summary>
    [Fact]
    public void Selling_all_names_a_piece_that_is_the_only_one()
    {
        var piece = Add(LongSword, Rarity.Rare);
        Open();
        Screen.Owner.GetInChildren<InventoryActionsView>()!.ConfirmSellAll([piece]);
        Assert.Contains(
            EquipmentUtils.GetName(piece.equipmentConfigId, HeroId, Tables),
            Part<Label>(Scenes.FindFirst<ConfirmPopup>()!.Owner, "lb_content").Text
        );
    }

    [Fact]
    public void The_locked_costume_tab_falls_back_to_the_equipment()
    {
        var sabre = Add(Sabre);
        Open(InventoryTab.Costume);
        // The one message tells the player about the locked tab, and the screen still opens with
        // the sabre listed.
        Assert.Single(Told);
        Assert.Equal([sabre], Listed);
    }

    [Fact]
    public void A_slots_dot_needs_the_whole_price_of_an_enhancement()
    {
        var price = Numbers.ToInt(EquipmentUtils.GetEnhancePrice(Wear(Helmet), HeroId, Tables).Price);
        // The hero starts with no Blood, so this leaves exactly one too few for the helmet's
        // enhancement.
        Hero.AddBlood(price - 1, AddReason.Developer);
        Open();
        Assert.False(Slot(EquipmentType.Helmet).Get<ItemCell>()!.IsNew);

        Hero.AddBlood(1, AddReason.Developer);
        Step(1.1);
        Assert.True(Slot(EquipmentType.Helmet).Get<ItemCell>()!.IsNew);
        // An empty slot has nothing to enhance, so Blood alone must not light its dot.
        Assert.False(Slot(EquipmentType.Ring).Get<ItemCell>()!.IsNew);
    }

    [Fact]
    public void Evolving_needs_the_heros_level_and_reports_the_power_only_on_success()
    {
        var piece = Wear(Sabre, level: 10);
        // At level 10 the sabre is due for an evolution, whose hero level and materials are read
        // from the tables rather than written here.
        var step = EquipmentUtils.GetDueEvolveInfo(piece, Tables)!;
        var button = MakeButton(new EvolveButtonLogic(), piece);
        Click(button.Owner);
        Assert.Contains($"{step.LevelHeroRequire}", Assert.Single(Told));

        // Adds the whole required level on top of the current one, so the requirement is met
        // whatever the hero started with.
        Hero.AddLevel(step.LevelHeroRequire);
        Click(button.Owner);
        Assert.False(InventoryEquipmentViewNotify.Check(Hero, Tables, EquipmentType.Weapon));
        // The level now suffices but the materials are missing, so the click must not report a
        // change of power.
        Assert.Null(Scenes.FindFirst<StatChangeTooltipPopup>());

        var (essence, fragment) = (step.GetMaterials()[0], step.GetMaterials()[1]);
        Inventory
            .GetEquipmentEssenceCollectData(EquipmentUtils.ToEquipmentEssenceId(essence, piece.equipmentConfigId, Tables))
            .Add(essence.Quantity, AddReason.Developer);
        // Essence alone is not enough; the dot needs the fragments as well.
        Assert.False(InventoryEquipmentViewNotify.Check(Hero, Tables, EquipmentType.Weapon));
        Inventory
            .GetEquipmentFragmentCollectData(EquipmentUtils.ToEquipmentFragmentId(fragment, piece.equipmentConfigId))
            .Add(fragment.Quantity, AddReason.Developer);
        Assert.True(InventoryEquipmentViewNotify.Check(Hero, Tables, EquipmentType.Weapon));
        Click(button.Owner);
        Assert.Equal(1, piece.evolveCount);
        Assert.NotNull(Scenes.FindFirst<StatChangeTooltipPopup>());
        Step(2);
        Assert.Null(Scenes.FindFirst<StatChangeTooltipPopup>());
    }

    [Fact]
    public void Buttons_show_only_for_the_pieces_that_they_can_act_on()
    {
        var (main, sub, spare) = (Wear(Sabre), Wear(LongSword), Add(GreatSword));
        spare.SetEnhanceLevel(EquipmentUtils.GetMaxEnhanceLevel(spare, Tables));
        // Gives the spare as many evolutions as levels, so that it counts as finished and is the
        // only one of the three to show the max level button.
        spare.evolveCount = spare.enhanceLevel;
        bool[] Shown(AbsInfoButtonLogic logic) => [.. new[] { main, sub, spare }.Select(piece => MakeButton(logic, piece).Owner.Active)];

        // Each row reads main, sub, spare. The two worn pieces can be taken off but not locked,
        // and the spare the other way round.
        Assert.Equal([false, false, true], Shown(new ButtonLockLogic()));
        Assert.Equal([true, true, false], Shown(new UnequipButtonLogic()));
        Assert.Equal([false, false, true], Shown(new MaxLevelEquipmentButtonLogic()));
        Assert.Equal([false, false, false], Shown(new UnSelectButtonLogic()));
    }

    [Fact]
    public void The_set_box_lights_the_bonuses_that_enough_pieces_have_earned()
    {
        var set = SetEquipmentUtils.GetElementSet(SetEquipmentUtils.AllSetId(Character.Davoziv, Tables)[0], Tables);
        var box = Templates.Instantiate(Kit.SetBox("box"), CameraUtils.GetCamera(CameraGroup.UI_1)).Get<SetEquipmentContainer>()!;
        // Puts on the set piece by piece and counts the gold lines after each. Two pieces light
        // the first bonus, three the second, four add nothing and five light the third.
        var litLines = set.ConvertAll(element =>
        {
            box.Show(Wear(element.VisualId));
            return box.Owner.GetAllInChildren<StatSetEquipmentView>().Count(line => line.lbName.Color == Look.Gold);
        });
        Assert.Equal([0, 1, 2, 2, 3], litLines);

        // The sabre has no set to show, so the box hides itself.
        box.Show(Add(Sabre));
        Assert.False(box.Owner.Active);
    }

    /// <summary>
    /// Takes the first match by owner name and throws if there is none, so a renamed control fails
    /// the test here.
    /// </summary>
    private static T Part<T>(SceneObject root, string name)
        where T : Component => root.GetAllInChildren<T>().First(part => part.Owner.Name == name);

    private static EquipmentView Slot(EquipmentType type) => Part<EquipmentView>(Screen.Owner, $"slot_{type}");

    private void Open(InventoryTab tab = InventoryTab.Equipment)
    {
        Binder.GetInstance<ShowInventoryPopupSignal>().Dispatch(new(tab));
        Step(0.1);
    }

    /// <summary>
    /// The control must carry the PressArea itself. The step afterwards lets the click take effect
    /// before the caller looks.
    /// </summary>
    private void Click(SceneObject control)
    {
        control.Get<PressArea>()!.Click();
        Run.Step();
    }

    /// <summary>
    /// Builds one button outside the popup. Whether it is active depends on the piece and the
    /// CharacterEquip context given to Init, and callers read that after the 0.2 seconds.
    /// </summary>
    private AbsButtonView MakeButton(AbsInfoButtonLogic logic, EquipmentCollectData piece)
    {
        var button = logic.InitButtonView(CameraUtils.GetCamera(CameraGroup.UI_1));
        button.Init(piece, Hero, EquipmentInfoContext.CharacterEquip);
        Step(0.2);
        return button;
    }
}
