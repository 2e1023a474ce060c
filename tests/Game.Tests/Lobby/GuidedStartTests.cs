using static Vitrail.Lobby.TutorialName;

namespace Vitrail.Game.Tests;

/// <summary>A newcomer who does only what the hints say, and closes any notice. Foes are killed as they appear.</summary>
public sealed class GuidedStartTests : WholeGame
{
    private const int MaxFrames = 60 * 400;

    private static readonly TutorialName[] Lessons =
    [
        FIRST_TUTORIAL,
        COMBAT_4_1_WIN,
        COMBAT_4_2_WIN,
        COMBAT_4_3_WIN,
        ARCANA_TUTORIAL,
        CARD_SHOP_BOUGHT_EXIT,
        ARCANA_EXIT,
        EQUIP_ITEM,
        COMBAT_4_4_WIN,
        INVENTORY_MERGE_NEW,
        INVENTORY_UPGRADE_NEW,
        COMBAT_4_5_WIN,
        COMBAT_4_6_EXIT,
        AEON_EQUIP_ITEM,
        AEON_EXIT,
    ];

    /// <summary>What the hints to the next battle point at; they leave the screen usable.</summary>
    private static readonly string[] WaysToBattle = ["btnAdventure", "objectClick", "btn_start", "btn_retry"];

    private Device device;
    private Action? onEveryFrame;
    private long startedAt;

    public enum Device
    {
        Keyboard,
        Gamepad,
        Mouse,
    }

    private static MainCharacterData Hero => Shared<MainCharacterData>();
    private static List<string> Completed => Shared<UserData>().tutorialData.listIdsCompleted;
    private static TutorialPopup? Mask => Scenes.FindFirst<TutorialPopup>();
    private static bool HasArrived => TutorialUtils.IsForceFinishFinalTutorial(Hero);

    [Theory]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    [InlineData(Device.Mouse)]
    public void The_hints_lead_from_a_new_game_to_the_seventh_node(Device used)
    {
        device = used;
        Begin("btn_newGame");
        FollowUntil(() => HasArrived);

        Assert.Equal(Lessons.Select(name => $"{name}"), Completed);
        AssertEverythingWasTaught();
    }

    [Theory]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void After_a_battle_without_hints_the_confirm_key_leads_to_the_next_one(Device used)
    {
        device = used;
        Begin("btn_newGame");
        Shared<TutorialManager>().SetCompleteTutorial(FIRST_TUTORIAL);
        Showroom.Lobbies.Win(Hero, 7);
        Begin("btn_continue");
        FollowUntil(() => Logic.instance is DungeonLogicBehaviour { dungeonId.NodeId: 9 });
    }

    [Fact]
    public void A_newcomer_who_presses_on_to_the_next_battle_at_every_moment_misses_no_lesson()
    {
        device = Device.Mouse;
        SceneObject? aim = null;
        onEveryFrame = PressOn;
        Begin("btn_newGame");
        FollowUntil(() => HasArrived);

        Assert.Equal(Lessons.Select(name => $"{name}"), Completed);
        AssertEverythingWasTaught();

        // A press takes two frames: the control has to be there when the button goes down and when it comes up.
        void PressOn()
        {
            var before = aim;
            aim = Scenes
                .FindAll<PressArea>()
                .Where(area => area.IsActive && (area.Owner.Name == "btn_next" || WaysToBattle.Contains(area.Owner.Name)))
                .Select(area => area.Owner)
                .LastOrDefault(way => !Interface.IsCovered(way, ignoring: way));
            if (aim != null && aim == before)
                Interface.Press(aim);
        }
    }

    [Fact]
    public void A_game_that_is_closed_in_the_middle_of_each_lesson_goes_on()
    {
        Begin("btn_newGame");
        foreach (
            var control in (string[])["btn_attack", "btn_next", "btn_exit", "btn_openFree", "btn_ok", "btn_right", "btn_enhance", "btnPet"]
        )
        {
            FollowUntil(() => Mask?.Target?.Name == control);
            Begin("btn_continue");
        }
        FollowUntil(() => HasArrived);
        AssertEverythingWasTaught();
    }

    [Fact]
    public void Skipping_the_first_battle_asks_first_and_a_loss_offers_a_free_retry()
    {
        Begin("btn_newGame");
        FollowUntil(() => Mask?.Target != null);
        Tap(GameControls.Back);
        Assert.Equal(0, Clock.Scale);
        Press("btn_right");
        Assert.Equal((1, 0), (Clock.Scale, Completed.Count));
        Tap(GameControls.Back);
        Press("btn_left");
        Assert.Equal([nameof(FIRST_TUTORIAL)], Completed);

        StepUntilShown<StoryboardPopup>();
        SkipStory();
        var (hero, lanterns) = (((DungeonLogicBehaviour)Logic.instance!).LiveHero!, Hero.StaminaKeyData.TotalConsume);
        DieSystem.Kill(hero, hero);
        StepUntil(() => Mask?.Target?.Name == "btn_retry");
        Tap(GameControls.Confirm);
        Assert.Equal(2, Hero.worldMapData.GetNodeProgress(new("4_1_Normal")).nodeCombatLogInfo.tryCount);
        Assert.Equal(lanterns, Hero.StaminaKeyData.TotalConsume);
    }

    [Theory]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void A_newcomer_who_falls_can_leave_the_battle_and_use_the_whole_lobby(Device used)
    {
        device = used;
        Begin("btn_newGame");
        Shared<TutorialManager>().SetCompleteTutorial(FIRST_TUTORIAL);
        Begin("btn_continue");
        LoseAt(1);
        Tap(used == Device.Gamepad ? Key.PadLeft : Key.Left);
        Tap(GameControls.Confirm);
        StepUntilShown<WorldmapPopup>();
        Tap(GameControls.Back);
        StepUntil(() => Mask?.Target?.Name == "btnAdventure");
        Click("btn_setting");
        StepUntilShown<SettingPopup>();
        Tap(GameControls.Back);
        Click("btnEquipment");
        StepUntilShown<InventoryPopup>();

        Showroom.Lobbies.Win(Hero, 4);
        Begin("btn_continue");
        LoseAt(5);
        Click("btn_inventory");
        StepUntilShown<InventoryPopup>();
        Tap(GameControls.Back);
        FollowUntil(() => Shown("btnShopResource") != null && !Shared<PopupManager>().IsShowPopup<FeatureUnlockPopup>());
        Click("btnShopResource");
        StepUntilShown<ShopResourcePopup>();
    }

    [Fact]
    public void The_dash_lesson_leads_out_of_the_marked_ground_whichever_way_the_player_steers()
    {
        Begin("btn_newGame");
        FollowUntil(HasBoss);
        var hero = ((DungeonLogicBehaviour)Logic.instance!).LiveHero!.GetComponent<MovementComponent>()!;
        var mark = Templates.Find($"Effect/Effect Common/{MarkedGround.Mark}")!;
        for (var ahead = 2; ahead < 8; ahead++)
            SimplePoolVfx.Instance.InstantiateObject(mark).Transform.Position = new(hero.Position.X + ahead, hero.Position.Y);
        Input.Feed(Key.D, true);
        StepUntil(() => Mask?.Target?.Name == "btn_dash");
        var start = hero.Position.X;

        Tap(GameControls.Dash);
        for (var frame = 0; frame < 15; frame++)
            Game.Step();

        Assert.True(hero.Position.X < start);
        Assert.False(MarkedGround.Covers(hero.Position.X));
    }

    [Fact]
    public void A_tutorial_whose_control_is_missing_gives_up_and_frees_the_lobby()
    {
        Begin("btn_newGame");
        Shared<TutorialManager>().SetCompleteTutorial(FIRST_TUTORIAL);
        Showroom.Lobbies.Win(Hero, 3);
        Begin("btn_continue");
        FollowUntil(() => Mask?.Target?.Name == "btnShopCard");

        Mask!.Target!.Active = false;
        StepUntil(() => Completed.Contains(nameof(ARCANA_TUTORIAL)));
        Assert.Null(Mask);
        Press("btnAdventure");
    }

    private static SceneObject? Shown(string name) => Scenes.FindAll<PressArea>().LastOrDefault(area => area.Owner.Name == name)?.Owner;

    /// <summary>Screens that are hidden have buttons of the same names.</summary>
    private void Click(string button)
    {
        Assert.Equal(button, Interface.Press(Shown(button)!)?.Name);
        Game.Step();
    }

    private static void KillFoes(DungeonLogicBehaviour driver, Entity hero)
    {
        foreach (
            var foe in BattleUtils
                .GetTargetsByGroup(hero, driver.World, Vitrail.Battle.AI.TargetGroup.OPPONENT_TEAM)
                .Where(BattleUtils.IsAlive)
        )
            DieSystem.Kill(foe, hero);
    }

    private void LoseAt(int nodeId)
    {
        FollowUntil(() =>
            Logic.instance is DungeonLogicBehaviour { dungeonId.MapId: 4, LiveHero: not null } driver && driver.dungeonId.NodeId == nodeId
        );
        var hero = ((DungeonLogicBehaviour)Logic.instance!).LiveHero!;
        DieSystem.Kill(hero, hero);
        StepUntil(() => Mask?.Target?.Name == "btn_retry");
    }

    private void AssertEverythingWasTaught()
    {
        var armour = EquipmentUtils.GetEquippedEquipment(Hero, EquipmentType.ChestArmor)!;
        Assert.True(armour.equipmentConfigId.rarity > Rarity.Common && armour.enhanceLevel > 0);
        Assert.Equal(Rarity.Magic, EquipmentUtils.GetMainWeapon(Hero)!.equipmentConfigId.rarity);
        Assert.NotNull(PetUtils.GetPetEquipped(Hero));
        Assert.DoesNotContain(Lines, line => line.StartsWith('!') || line.EndsWith("given up", StringComparison.Ordinal));
    }

    private void Begin(string button)
    {
        StartAtTitle();
        StepUntil(() => Shown(button) != null);
        Press(button);
    }

    private void FollowUntil(Func<bool> isReached)
    {
        for (startedAt = Clock.Frame; !isReached(); Game.Step())
        {
            onEveryFrame?.Invoke();
            if (Clock.Frame - startedAt > MaxFrames)
                Assert.Fail($"Stuck after {string.Join(", ", Completed)}:\n{string.Join('\n', Lines.TakeLast(20))}");
            if (!Shared<SceneLoader>().IsLoading)
                Act();
        }
    }

    private void Act()
    {
        var popups = Shared<PopupManager>();
        var driver = Logic.instance as DungeonLogicBehaviour;
        if (Mask is { Target: not null } mask)
            FollowHint(mask, driver);
        else if ((Shown("buttonSkip") ?? Shown("btn_play") ?? Shown("btn_create") ?? Shown("skipContainer")) is { } button)
            Interface.Press(button);
        else if (HasArrived && popups.HasPopupShow)
            Tap(GameControls.Confirm);
        else if (popups.HasPopupShow && popups.GetLastShowPopup() is LevelUpPopup or DailyLoginPopup or FeatureUnlockPopup)
            Tap(GameControls.Back);
        else if (driver is { LiveHero: { } hero, dungeonLogic.Result: DungeonResult.Undefined })
            Fight(driver, hero);
    }

    private void Fight(DungeonLogicBehaviour driver, Entity hero)
    {
        if (driver.dungeonId.MapId == 0)
        {
            PlayFirstBattle(driver, hero);
            return;
        }
        Use(GameControls.Right, null);
        WinAtOnce(driver);
    }

    private static void WinAtOnce(DungeonLogicBehaviour driver)
    {
        if (Scenes.FindFirst<StoryboardPopup>() != null || Scenes.FindFirst<DungeonWinPopup>() != null)
            return;
        driver.dungeonLogic.Stop();
        GameContext.Latest.InjectionBinder.GetInstance<OnWinSignal>().Dispatch();
    }

    /// <summary>Runs right. The four footmen live until the skill has been taught, and the boss until the dash has.</summary>
    private void PlayFirstBattle(DungeonLogicBehaviour driver, Entity hero)
    {
        if (Shown("btn_skill1") != null && !HasBoss())
            KillFoes(driver, hero);
        Use(GameControls.Right, Shown("btn_moveRight"));
    }

    private static bool HasBoss() =>
        Scenes.FindAll<EntityReference>().Any(body => body.Owner.Name.StartsWith("9101", StringComparison.Ordinal));

    /// <summary>At the back button, a hint takes the place of the screen's title.</summary>
    private static void AssertThatNoTextIsCovered(TutorialPopup mask)
    {
        if (mask.Owner.GetInChildren<TutorialHint>()?.Owner.FindNearest("containLabel") is not { } hint)
            return;
        var place = hint.Get<Widget>()!.RectIn(null);
        var covered =
            from text in Scenes.FindAll<Label>()
            where
                text.Text != ""
                && !(mask.Target!.Name == "btn_back" && text.Owner.Name == "lb_title")
                && Interface.IsOnScreen(text.Owner)
                && !Interface.IsCovered(text.Owner, ignoring: mask.Owner)
            where text.Owner.GetInParents<TutorialPopup>() == null && text.Owner.GetInParents<AbsReminder>() == null
            where text.TextRectIn(null).Overlaps(place)
            select $"The hint at {mask.Target!.Name} covers {text.Owner}";
        Assert.Empty(covered);
    }

    private void AssertThatTheScreenIsHeld(TutorialPopup mask)
    {
        var usable =
            from button in Scenes.FindAll<PressArea>()
            where button.IsActive && !button.Owner.IsWithin(mask.Owner) && !Interface.IsCovered(button.Owner, ignoring: button.Owner)
            select $"{button.Owner} can be pressed during the lesson at {mask.Target!.Name}";
        Assert.Empty(usable);
        Tap(GameControls.Back);
        var toast = Scenes.FindFirst<TooltipPopup>()!;
        Assert.Equal(LocalizationText.BACK_NOT_THIS_TIME, toast.Owner.GetInChildren<Label>()!.Text);
        Assert.True(DepthOf(toast).CompareTo(DepthOf(mask)) > 0, "The mask dims the toast");
        Assert.NotNull(mask.Target);

        static (int Camera, int Panel) DepthOf(AbsPopup popup) => (Drawing.CameraOf(popup.Owner.Layer)!.Order, popup.Get<Panel>()!.Depth);
    }

    private void FollowHint(TutorialPopup mask, DungeonLogicBehaviour? driver)
    {
        AssertThatNoTextIsCovered(mask);
        if (driver is not { dungeonLogic.Result: DungeonResult.Undefined } && !WaysToBattle.Contains(mask.Target!.Name))
            AssertThatTheScreenIsHeld(mask);
        var control = mask.Owner.GetInChildren<TutorialHint>()?.Control ?? GameControls.Skill2;
        Use(control, control == GameControls.Right ? Shown("btn_moveRight") : mask.Target);
        if (control == GameControls.Attack)
            Use(GameControls.Right, Shown("btn_moveRight"));
        if (control is GameControls.Attack or GameControls.Skill2)
            KillFoes(driver!, driver!.LiveHero!);
        if (control == GameControls.Skill2)
            StepUntil(() => Completed.Count > 0);
    }

    private void Use(string control, SceneObject? button)
    {
        if (device != Device.Mouse)
            Tap(control);
        else if (button != null && Drawing.CameraOf(button.Layer)?.ToPixels(button.Get<Widget>()!.WorldCenter) is { } pixels)
            Hold(isDown => Input.FeedPointer(0, PointerKind.Mouse, pixels, isDown));
    }

    private void Tap(string control) =>
        Hold(isDown => Input.Feed(Controls.KeysOf(control).First(key => key.IsOnPad() == (device == Device.Gamepad)), isDown));

    private void Tap(Key key) => Hold(isDown => Input.Feed(key, isDown));

    private void Hold(Action<bool> feed)
    {
        feed(true);
        for (var frame = 0; frame < 6; frame++)
            Game.Step();
        feed(false);
        Game.Step();
        Game.Step();
    }
}
