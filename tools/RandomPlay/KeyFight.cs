/*
 * Runs seeded battles one after another on a single headless battle and gathers what breaks. Play
 * picks the kind, and PlayBattle enters it, builds fresh rules for its hero, then repeats one
 * order per frame: feed keys, step, update the rules. A battle goes through a time of keys, a
 * forced end if none has come, and a rest in which open costs and windows can settle. Only then
 * are the rules asked for faults, which ReportBattle reduces to those not seen in earlier battles.
 */
namespace Vitrail.RandomPlay;

/// <summary>Presses random keys in short battles of all kinds, and checks what must hold for every sequence of keys.</summary>
public sealed class KeyFight : IDisposable
{
    private const int FramesOfKeys = 600;

    private const int FramesOfRest = 180;

    /// <summary>Longer than any skill, so that all costs are due.</summary>
    private const int MaxFramesOfRest = 300;

    /// <summary>Until the hero stands ready.</summary>
    private const int FramesToAppear = 30;

    /// <summary>Keys go on for so long after a win or a defeat, but not into the window that follows.</summary>
    private const int FramesAfterEnd = 40;

    /// <summary>Only the window leads out of a lost battle. One that is left in the very frame before would open in the next battle.</summary>
    private const int FramesUntilWindow = 150;
    private const int FramesOfPause = 20;
    /// <summary>
    /// PressRule derives from this how long a press may still explain a cast, so both change
    /// together.
    /// </summary>
    internal const int MaxFramesHeld = 24;
    private const int MostFaultsOfBattle = 4;

    /// <summary>Battles differ from a press every second to mashing.</summary>
    private const float MinKeysPerFrame = 0.015f,
        MaxKeysPerFrame = 0.25f;

    /// <summary>
    /// Back is left out, because only the planned pause may press it.
    /// </summary>
    private static readonly string[] Keys =
    [
        GameControls.Left,
        GameControls.Right,
        GameControls.Attack,
        GameControls.Jump,
        GameControls.Dash,
        GameControls.Skill1,
        GameControls.Skill2,
        GameControls.Skill3,
        GameControls.Heal,
        GameControls.Pet,
        GameControls.Switch,
        GameControls.Finish,
    ];

    private readonly HeadlessBattle battle;
    private readonly BattleDraw draw;
    private readonly System.Random random;
    /// <summary>
    /// Holds only keys that PressRandomly has put down and not yet released.
    /// </summary>
    private readonly Dictionary<string, int> framesLeftByKey = [];
    /// <summary>
    /// Kept for all battles and compared by whole text, so the same fault with other numbers in it
    /// counts as new.
    /// </summary>
    private readonly HashSet<string> knownFaults = [];
    private readonly List<string> faultsOfBattle = [];
    private int number;
    private float keysPerFrame;
    /// <summary>
    /// Summed over all battles. ImmuneShare divides them, so it has a meaning only after a battle
    /// has been played.
    /// </summary>
    private int immuneFrames,
        frames;

    /// <param name="group">The hero.</param>
    public KeyFight(int group, int seed)
    {
        random = new(seed);
        battle = new(options => options with { Seed = seed });
        // Shares the random source with the key presses, so one more draw in either place changes
        // all that follows for the same seed.
        draw = new(battle, group, random);
    }

    /// <summary>One line for each battle that has brought a new kind of fault.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>The part of the time in which nothing could hurt the hero.</summary>
    public float ImmuneShare => (float)immuneFrames / frames;
    public int Wins { get; private set; }
    public int Deaths { get; private set; }

    /// <param name="dashesOnly">Dashes whenever he can instead, for comparison.</param>
    public void Play(int battles, bool dashesOnly = false)
    {
        var kinds = Enum.GetValues<BattleKind>();
        for (var i = 0; i < battles; i++)
            PlayBattle(dashesOnly ? BattleKind.Crowd : kinds[number % kinds.Length], dashesOnly);
    }

    public void Dispose() => battle.Dispose();

    private void PlayBattle(BattleKind kind, bool dashesOnly)
    {
        number++;
        // Cleared before entering, so that errors on the way in are charged to this battle.
        battle.Errors.Clear();
        draw.Enter(kind, number);
        battle.Step(FramesToAppear);
        if (Scenes.FindFirst<DungeonLosePopup>() is { IsActive: true })
            faultsOfBattle.Add("The loss window of the battle before is still open");
        if (kind == BattleKind.Crowd)
            draw.AddFoes();
        var (driver, logic) = (battle.Driver, battle.Driver.dungeonLogic);
        var hero = battle.Hero;
        var health = hero.GetComponent<HealthComponent>()!;
        hero.GetComponent<SkillComponent>()!.Character!.PostSkillCastEventHandler += (_, cast) =>
        {
            if (LacksAirCharge(hero, cast.SkillId.Category))
                faultsOfBattle.Add("A jump from the ground lacks a second jump or an air dash");
        };
        var immunity = new ImmunityRule(battle, hero);
        var presses = new PressRule(battle, hero);
        // Built after the hero and foes are in place, since the rules hold on to this battle's
        // objects and the ledger reads its starting levels at once.
        IBattleRule[] rules =
        [
            new Ledger(
                driver,
                hero,
                battle.Get<MainCharacterData>(EntryContextInjectionName.MainCharacterDataEnterDungeon),
                battle.Get<DungeonDataManager>()
            ),
            new DeathRule(battle),
            presses,
            immunity,
            .. kind is BattleKind.HeroTrial or BattleKind.CostumeTrial ? [new TrialRule()] : Array.Empty<IBattleRule>(),
        ];

        // Squaring favours slow battles: a draw of 0.5 gives 0.015 + 0.235 * 0.25, about 0.074
        // keys per frame, where an even spread would give 0.1325.
        keysPerFrame = MinKeysPerFrame + (MaxKeysPerFrame - MinKeysPerFrame) * MathF.Pow(random.NextSingle(), 2);
        // An end drawn late, such as 1100, is not reached, because keys and rest are over by then.
        // Such a battle may stay undecided.
        var (lastKey, end) = (FramesOfKeys, dashesOnly ? FramesOfKeys : random.Next(2 * FramesOfKeys));
        var (heroFalls, pause) = (random.Next(3) == 0, dashesOnly ? -1 : random.Next(FramesOfKeys));
        for (int frame = 0, lastFight = 0; !IsOver(frame, lastFight); frame++)
        {
            if (frame >= end && logic.Result == DungeonResult.Undefined)
                EndBattle(hero, heroFalls);
            if (logic.Result == DungeonResult.Undefined)
                lastFight = frame;
            else
                lastKey = Math.Min(lastKey, frame + FramesAfterEnd);
            // The pause steps the battle by itself, so its frames are neither counted here nor
            // shown to the rules.
            if (frame == pause && kind != BattleKind.Duel && logic.Result == DungeonResult.Undefined)
                PauseAndGoOn(health);
            if (dashesOnly)
                Press(GameControls.Dash, isDown: frame % 2 == 0);
            else
                PressRandomly(isResting: frame >= lastKey, presses);
            battle.Step();

            // The window that follows some battles leads on by itself.
            if (Logic.instance != driver)
                break;
            foreach (var rule in rules)
                rule.Update();
        }
        // Only the first line of an error is kept, so that details below it do not make a known
        // error look new.
        faultsOfBattle.AddRange(rules.SelectMany(rule => rule.FindFaults()).Concat(battle.Errors.Select(error => error.Split('\n')[0])));
        ReportBattle(kind);
        ReleaseKeys();
        immuneFrames += immunity.ImmuneFrames;
        frames += immunity.Frames;
        Deaths += health.IsDead ? 1 : 0;
        Wins += logic.Result == DungeonResult.Completed ? 1 : 0;

        bool IsOver(int frame, int lastFight) =>
            frame >= lastKey + (presses.IsSkillRunning ? MaxFramesOfRest : FramesOfRest)
            && (logic.Result == DungeonResult.Undefined || frame >= lastFight + FramesUntilWindow);
    }

    /// <summary>Keys that are held go up in the pause.</summary>
    private void PauseAndGoOn(HealthComponent health)
    {
        // A finishing move hides the pause button with the whole interface.
        if (BattleUIView.Instance is { Owner.ActiveInScene: false })
            return;
        Tap(GameControls.Back);
        if (Scenes.FindFirst<PausePopup>() is not { Owner.ActiveInScene: true })
        {
            // The frames of the tap may themselves have decided the battle, and then no pause is
            // due.
            if (battle.Driver.dungeonLogic.Result == DungeonResult.Undefined)
                faultsOfBattle.Add("The battle was not paused");
            return;
        }
        var timer = battle.Driver.GetSystem<DungeonTimerSystem>();
        // Read once the pause is open, so that the frames before it do not count.
        var (time, left) = (timer.GetTimeElapsed(), health.Health);
        ReleaseKeys();
        battle.Step(FramesOfPause);
        if (timer.GetTimeElapsed() > time || health.Health != left)
            faultsOfBattle.Add("The battle went on during the pause");
        Tap(GameControls.Back);
        if (Clock.Scale == 0)
            faultsOfBattle.Add("The battle stayed paused");
    }

    private void Tap(string control)
    {
        Press(control, isDown: true);
        battle.Step();
        Press(control, isDown: false);
        battle.Step(FramesOfPause);
    }

    private void EndBattle(Entity hero, bool heroFalls)
    {
        // Without a monster to strike the blow the hero cannot fall, and the other branch runs.
        if (heroFalls && battle.Monsters.FirstOrDefault() is { } killer)
            battle.Kill(hero, killer);
        else
            battle.Monsters.ForEach(Beat);
    }

    /// <summary>Bosses and duellists break down with little health, and wait for the finishing move.</summary>
    private void Beat(Entity foe)
    {
        if (foe.GetComponent<StatsComponent>()!.BasicStatsFromConfig.ShowRole() == EntityRole.Mob)
            battle.Kill(foe);
        else
            foe.GetComponent<HealthComponent>()!.Health = 1;
    }

    /// <summary>
    /// Judged right after the cast, while the hero still stands on the ground. Jumps in the air are
    /// not looked at, and a missing state machine counts as lacking.
    /// </summary>
    private static bool LacksAirCharge(Entity hero, SkillCategory cast) =>
        cast is SkillCategory.Jump or SkillCategory.SuperJump
        && hero.GetComponent<MovementComponent>()!.IsGrounded
        && hero.GetComponent<HeroStateMachineComponent>()!.StateMachineHero is not { JumpOrder: 1, AirDashOrder: 0 };

    private void PressRandomly(bool isResting, PressRule presses)
    {
        // Iterates over a copy, because entries change and go in the loop. A drawn length of 0
        // holds the key for one frame and 23 for 24, which is MaxFramesHeld.
        foreach (var (key, left) in framesLeftByKey.ToArray())
        {
            framesLeftByKey[key] = left - 1;
            if (left > 0 && !isResting)
                continue;
            Press(key, isDown: false);
            framesLeftByKey.Remove(key);
        }
        if (isResting || random.NextSingle() > keysPerFrame)
            return;
        var next = Keys[random.Next(Keys.Length)];
        // A key that is still held is not pressed again, and this frame then brings no press.
        if (!framesLeftByKey.TryAdd(next, random.Next(MaxFramesHeld)))
            return;
        presses.OnPress(next);
        Press(next, isDown: true);
    }

    private void ReleaseKeys()
    {
        // Covers keys that framesLeftByKey does not know, such as the dash of a dashes-only
        // battle, so that none stays down into the next one.
        foreach (var key in Keys)
            Press(key, isDown: false);
        framesLeftByKey.Clear();
    }

    private static void Press(string control, bool isDown) => Input.Feed(Controls.KeysOf(control)[0], isDown);

    private void ReportBattle(BattleKind kind)
    {
        // Add returns false for a known text, which also drops repeats within the battle. The list
        // must be made before the clearing below. Of six new faults four are written out, and the
        // other two count as known from then on.
        var faults = faultsOfBattle.Where(knownFaults.Add).ToList();
        faultsOfBattle.Clear();
        if (faults.Count > 0)
            Faults.Add(
                $"{kind} {number}: {string.Join("; ", faults.Take(MostFaultsOfBattle))}"
                    + (faults.Count > MostFaultsOfBattle ? $"; and {faults.Count - MostFaultsOfBattle} more" : "")
            );
    }
}
