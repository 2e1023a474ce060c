/*
 * Teaches the controls in five stages laid over a running battle. Each stage has a show routine,
 * which waits for the right moment and puts up the lesson, and a follow routine, which waits for
 * the player and then moves the chain on. Both go through RunInStage, so one replaces the other.
 * The stages depend on their order: the second removes the joystick hint that the first made, and
 * the last waits for the boss that the fourth found. The skill and dash lessons freeze the battle
 * until the press.
 */
using static Vitrail.Battle.UserButtonInputLayout;

namespace Vitrail.Lobby;

/// <summary>
/// The scripted first battle: running, attacking, a skill and the dash. The hero cannot lose it. The battle's win completes it, as does
/// the mask's skip button.
/// </summary>
public sealed class FirstTutorial(TutorialManager manager) : BaseTutorial(TutorialName.FIRST_TUTORIAL, manager)
{
    /// <summary>
    /// The group numbers are what Find compares with a foe's CharacterId.GroupId.
    /// </summary>
    private const int FirstFoeGroup = 1100,
        BossGroup = 9101,
        HeroHealth = 99999999;

    // Seconds.
    private const double WAIT_PAUSE = 0.05,
        PauseBeforeSkill = 4,
        PauseBeforeDash = 0.15,
        DashSeconds = 0.35,
        PauseAfterPress = 2;

    // World units.
    private const float JoystickHintEndX = 9,
        AttackLessonX = 12,
        SkillReach = 5;

    private UserButtonInputLayout userButton;
    private DungeonLogicBehaviour driver;
    /// <summary>
    /// Made by the first stage and used by the second.
    /// </summary>
    private AutoHideView joystickVfx;
    /// <summary>
    /// Found by the fourth stage and awaited by the fifth.
    /// </summary>
    private HealthComponent bossHealth;
    private double startedAt,
        stepStartedAt;

    public override int AllTimeTutorial => TimeSpan.FromSeconds(Clock.RealTime - startedAt).Seconds;
    public override int StepTime => TimeSpan.FromSeconds(Clock.RealTime - stepStartedAt).Seconds;

    /// <summary>
    /// Reads 0 while there is no live hero, so the waits for a position further right simply go on.
    /// </summary>
    private float HeroX => driver.LiveHero is { } hero ? XOf(hero) : 0;
    /// <summary>
    /// Only living foes. A foe drops out on its death, so a routine that waits for a death must
    /// take hold of the health component beforehand.
    /// </summary>
    private IEnumerable<Entity> Foes =>
        driver.World.GetEntitiesByGroup(EntityGroup.GROUP_B, EntityType.Creature).Where(BattleUtils.IsAlive);

    /// <summary>From the hero to the nearest foe; 0 if there is none.</summary>
    private float OffsetToFoe => Foes.Select(foe => XOf(foe) - HeroX).DefaultIfEmpty().MinBy(MathF.Abs);

    protected override void ActionChains()
    {
        if (ShapePoint is not CircleTutorialShapePoint { View: UserButtonInputLayout controls })
            return;
        (userButton, driver, startedAt) = (controls, Get<DungeonLogicBehaviour>(), Clock.RealTime);
        AddStage("_1", ShowJoystick, WaitForSteering);
        AddStage("_2", ShowAttack, WaitForFirstFoe);
        AddStage("_3", ShowSkill, () => WaitForPress(() => Tap(ButtonName.SKILL_1)));
        // The remaining controls appear as soon as the dash is made, before the pause that ends
        // the stage.
        AddStage("_4", ShowDash, () => WaitForPress(Dash, ShowOtherControls));
        AddStage("_5", WaitForBoss, End);
    }

    private static float XOf(Entity entity) => entity.GetComponent<EntitySceneObjectComponent>()!.SceneObject?.Transform.Position.X ?? 0;

    /// <param name="show">Waits for the lesson's moment and shows it.</param>
    /// <param name="follow">Waits until the lesson is learnt.</param>
    private void AddStage(string suffix, Func<IEnumerable<Wait>> show, Func<IEnumerable<Wait>> follow)
    {
        // RunInStage stops the show routine if it is still running, so the two halves of a stage
        // never wait side by side.
        AddTutorialStage(suffix, Start, () => RunInStage(Then(follow(), NextStage)));

        void Start()
        {
            stepStartedAt = Clock.RealTime;
            RunInStage(Then(show(), CurrentStage!.NextStage));
        }

        // Plays the waits and then the action. If the routine is stopped on the way, the action
        // does not run and the chain stays where it is.
        static IEnumerator<Wait> Then(IEnumerable<Wait> waits, Action action)
        {
            foreach (var wait in waits)
                yield return wait;
            // Must come last: moving on stops the stage's current routine, which is this one.
            action();
        }
    }

    private IEnumerable<Wait> ShowJoystick()
    {
        userButton.HideAllButton();
        // Keeps the attack out of reach during the first lesson; WaitForSteering turns it on
        // again.
        userButton.SetCollider(ButtonName.ATTACK, false);
        userButton.ShowButtonForTutorial(ButtonName.JOYSTICK);
        BattleUIView.Instance!.HideForTutorial();
        yield return Wait.Seconds(WAIT_PAUSE);
        // The health component below is read from the live hero, who may not be there yet when the
        // stage starts.
        yield return Wait.Until(() => driver.LiveHero != null);
        DungeonStartContainer.instance?.SetTexts(LocalizationText.GetString("FIRST_TUTORIAL"), LocalizationText.GetString("MAP_TUTORIAL"));
        var health = driver.LiveHero!.GetComponent<HealthComponent>()!;
        health.MaxHealth = HeroHealth;
        health.SetHealthTo(HeroHealth);

        var hint = TemplateUtils.InstantiateTemplate(userButton.ControlOf(ButtonName.JOYSTICK), JoystickHintTemplate.Path)!;
        joystickVfx = hint.Get<AutoHideView>()!;
        // The mask must let input through, because the stage ends only when the real joystick is
        // steered.
        TutorialPopup.Open(blocks: false);
        TutorialPopup.UpdateAlphaBackground(DimAlpha);
        TutorialPopup.PointAt(hint);
        TutorialPopup.SetLabel("TUTORIAL_JOYSTICK", GameControls.Right);
        Analytics.SendCombatTutorialStart(CurrentStage!.StepName);
    }

    private IEnumerable<Wait> WaitForSteering()
    {
        yield return Wait.Until(() => userButton.IsSteered);
        userButton.SetCollider(ButtonName.ATTACK, true);
        EndLesson();
    }

    /// <summary>A foe that has come to a hesitant hero must not find it without a weapon.</summary>
    private IEnumerable<Wait> ShowAttack()
    {
        yield return Wait.Until(() => HeroX >= JoystickHintEndX);
        joystickVfx.Init(0);
        // Whichever comes first. A hero at 10 gets the lesson at once if the first foe is already
        // there, and otherwise on reaching 12.
        yield return Wait.Until(() => HeroX >= AttackLessonX || Find(FirstFoeGroup) != null);
        ShowButton(ButtonName.ATTACK, GameControls.Attack, "TUTORIAL_ATTACK");
    }

    private IEnumerable<Wait> WaitForFirstFoe()
    {
        var attack = userButton.ControlOf(ButtonName.ATTACK).Get<Button>()!;
        // The first press clears the dimming, so that the fight can be seen. The handler is taken
        // off after the foe's death, or later attacks would clear the dimming of the following
        // lessons too.
        attack.Pressed += Brighten;
        yield return Wait.Until(() => Find(FirstFoeGroup) != null);
        // Kept in a local, because Find returns null once the foe is dead.
        var health = Find(FirstFoeGroup)!.GetComponent<HealthComponent>()!;
        yield return Wait.Until(() => health.IsDead);
        attack.Pressed -= Brighten;
        EndLesson();

        void Brighten() => TutorialPopup.UpdateAlphaBackground(0);
    }

    private IEnumerable<Wait> ShowSkill()
    {
        yield return Wait.Seconds(PauseBeforeSkill);
        // The distance counts on both sides: a foe at -4 is within the reach of 5, one at 6 is
        // not.
        yield return Wait.Until(() => CanHeroAct() && MathF.Abs(OffsetToFoe) <= SkillReach);
        FaceFoe();
        ShowButton(ButtonName.SKILL_1, GameControls.Skill1, "TUTORIAL_SKILL");
        // The battle stands still from here until WaitForPress releases it.
        Freeze(true);
    }

    private IEnumerable<Wait> ShowDash()
    {
        yield return Wait.Until(() => Find(BossGroup) != null);
        // Taken while the boss lives, since Find no longer returns it after its death.
        bossHealth = Find(BossGroup)!.GetComponent<HealthComponent>()!;
        yield return Wait.Seconds(PauseBeforeDash);
        // FaceSafeGround also turns the hero, so it stands second and is tried only when the hero
        // can act. The wait goes on while both sides end on marked ground.
        yield return Wait.Until(() => CanHeroAct() && FaceSafeGround());
        ShowButton(ButtonName.DASH, GameControls.Dash, "TUTORIAL_DASH");
        Freeze(true);
    }

    /// <summary>
    /// The steps depend on their order. The battle is released before the act, so that the move
    /// meets running logic. EndLesson hides all highlights, so it comes before the afterwards
    /// action, which puts up a new one.
    /// </summary>
    private IEnumerable<Wait> WaitForPress(Action act, Action? afterwards = null)
    {
        var isPressed = false;
        // The callback only sets a flag; the routine does the work on its next check, and none of
        // it if it has been stopped by then.
        TutorialPopup.ListenOnNextPress(() => isPressed = true);
        yield return Wait.Until(() => isPressed);
        Freeze(false);
        act();
        EndLesson();
        afterwards?.Invoke();
        yield return Wait.Seconds(PauseAfterPress);
    }

    /// <summary>The second skill stays highlighted until it is used, which the player need not do.</summary>
    private void ShowOtherControls()
    {
        userButton.ShowAllButton();
        // This highlight takes the press itself, so the callback has to pass it on to the real
        // button with Tap. The battle is not frozen here, and if the boss dies first, End hides
        // the highlight.
        TutorialPopup.CopySizeAndPosition(ShapePointType.CIRCLE, userButton.ControlOf(ButtonName.SKILL_2), takesPresses: true);
        TutorialPopup.ListenOnNextPress(() =>
        {
            Tap(ButtonName.SKILL_2);
            TutorialPopup.HideAllHighlight();
        });
    }

    private IEnumerable<Wait> WaitForBoss()
    {
        yield return Wait.Until(() => bossHealth.IsDead);
    }

    /// <summary>The mask stays open, because the back key would otherwise pause a battle that is over.</summary>
    private IEnumerable<Wait> End()
    {
        TutorialPopup.SendTutorialMetric(this);
        TutorialPopup.HideAllHighlight();
        TutorialPopup.SetShowButtonSkip(false);
        yield break;
    }

    /// <summary>The attack's highlight lets presses through, so that the real button can be held and mashed.</summary>
    private void ShowButton(ButtonName button, string control, string label)
    {
        Analytics.SendCombatTutorialStart(CurrentStage!.StepName);
        userButton.ShowButtonForTutorial(button);
        // For the skill and the dash the highlight catches the press, which is what WaitForPress
        // listens for.
        TutorialPopup.CopySizeAndPosition(ShapePointType.CIRCLE, userButton.ControlOf(button), takesPresses: button != ButtonName.ATTACK);
        TutorialPopup.UpdateAlphaBackground(DimAlpha);
        TutorialPopup.SetLabel(label, control);
    }

    /// <summary>
    /// Reads the current stage's name, so it must run before NextStage removes the stage. The mask
    /// stays open, only undimmed.
    /// </summary>
    private void EndLesson()
    {
        Analytics.SendCombatTutorialEnd(CurrentStage!.StepName);
        TutorialPopup.SendTutorialMetric(this);
        TutorialPopup.HideAllHighlight();
        TutorialPopup.UpdateAlphaBackground(0);
    }

    /// <summary>Presses made while the battle was frozen must not take the place of the taught one.</summary>
    private void Tap(ButtonName button)
    {
        userButton.ClearFlags();
        userButton.ClickButton(button);
    }

    /// <summary>Goes where the lesson has turned the hero, whichever way the player steers.</summary>
    private void Dash()
    {
        userButton.ClearFlags();
        var input = userButton.GetPlayer1Input()!;
        // Held keys are released first, so that the run direction comes from the hero's facing,
        // which FaceSafeGround has set, and not from the player.
        input.ReleaseAllInput();
        input.SetRunDirection(driver.LiveHero!.GetComponent<MovementComponent>()!.FacingDirection, isBackward: false);
        input.StartDash();
        // Input stays off for 0.35 seconds, so that steering cannot turn the dash.
        input.EnableInput = false;
        Tasks.WaitThenInvoke((float)DashSeconds, () => input.EnableInput = true, driver);
    }

    /// <summary>A hero who is frozen in a stagger could not carry out the press.</summary>
    private bool CanHeroAct() =>
        driver.LiveHero is { } hero && BattleUtils.IsAvailableInputMove(hero, allowInputWhenComboAttack: true, allowInputWhenDash: false);

    /// <summary>
    /// An offset of 0 turns the hero to the right.
    /// </summary>
    private void FaceFoe() =>
        driver.LiveHero!.GetComponent<MovementComponent>()!.ForceFacingDirection(OffsetToFoe < 0 ? Direction.Left : Direction.Right);

    /// <summary>Turns the hero to where a dash leaves the marked ground, preferably through the foe. False while it leads nowhere safe.</summary>
    private bool FaceSafeGround()
    {
        var movement = driver.LiveHero!.GetComponent<MovementComponent>()!;
        var towardsFoe = OffsetToFoe < 0 ? -1 : 1;
        // With a foe at -3 the left side is tried first and the right side second; the first whose
        // end is not marked wins.
        foreach (var side in (ReadOnlySpan<int>)[towardsFoe, -towardsFoe])
        {
            if (MarkedGround.Covers(EndOfDash(movement, side)))
                continue;
            movement.ForceFacingDirection(side < 0 ? Direction.Left : Direction.Right);
            return true;
        }
        return false;
    }

    /// <summary>Walls and gates end a dash early.</summary>
    private float EndOfDash(MovementComponent hero, int side)
    {
        var skill = driver.LiveHero!.GetComponent<EquippedSkillsComponent>()!.EquippedSkills.GetForwardDash();
        // The length comes from the first dash event of the skill's first event collection, so the
        // forward dash must have one.
        var distance = ((DashAction)skill.SkillConfig.eventCollection[0].FindEvents(ActionType.Dash)[0].action).distance;
        var body = hero.GavethCharacterController;
        // The ray starts at the body's centre but its edge touches the wall first, hence the added
        // radius. With a distance of 4, a radius of 0.5 and a wall 3 away, the ray of 4.5 hits and
        // the dash covers 2.5; from x 10 to the left it ends at 7.5.
        if (Collisions.CastRay(body.SpherePosition(body.body), new(side, 0), distance + body.radius, body.Walkable, out var obstacle))
            distance = obstacle.Distance - body.radius;
        return hero.Position.X + side * distance;
    }

    /// <summary>
    /// The last match if several live, null if none does. Each living foe must carry a
    /// SkillComponent.
    /// </summary>
    private Entity? Find(int group) => Foes.LastOrDefault(foe => foe.GetComponent<SkillComponent>()!.CharacterId.GroupId == group);

    private void Freeze(bool isFrozen) => BattleUtils.PauseDungeonLogic(driver.World, driver.dungeonLogic, isFrozen);
}
