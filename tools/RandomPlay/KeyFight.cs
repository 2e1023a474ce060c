namespace Vitrail.RandomPlay;

/// <summary>
/// Presses random keys in short battles among awake foes, and checks what must hold for every sequence of keys: each cast is
/// paid once, the dead stay dead, and a jump from the ground starts with all air charges.
/// </summary>
public sealed class KeyFight : IDisposable
{
    private const int FramesOfKeys = 600;

    /// <summary>Longer than any skill, so that all costs are due.</summary>
    private const int FramesOfRest = 180;

    /// <summary>Until the hero stands ready.</summary>
    private const int FramesToAppear = 30;
    private const int MaxFramesHeld = 24;
    private const int MaxFoes = 4,
        MaxFoeLevel = 8;
    private const float FoeDistance = 7;
    private const float KeysPerFrame = 0.2f;

    private static readonly DungeonId Place = new("4_5_Normal");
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
    ];

    private readonly HeadlessBattle battle;
    private readonly int group;
    private readonly System.Random random;
    private readonly Dictionary<string, int> framesLeftByKey = [];
    private readonly CharacterId[] foes;
    private int number;
    private int immuneFrames,
        frames;

    /// <param name="group">The hero.</param>
    public KeyFight(int group, int seed)
    {
        this.group = group;
        random = new(seed);
        battle = new(options => options with { Seed = seed });
        foes =
        [
            .. from stats in battle.Get<ConfigManager>().GetConfig<MonsterConfig>().constantStat.Values
            where stats.ShowRole() == EntityRole.Mob
            select new CharacterId(stats.groupId, stats.subId),
        ];
    }

    /// <summary>Each kind of fault once, with the battle in which it came first.</summary>
    public Dictionary<string, int> Faults { get; } = [];

    /// <summary>The part of the time in which nothing could hurt the hero.</summary>
    public float ImmuneShare => (float)immuneFrames / frames;
    public int Deaths { get; private set; }

    /// <param name="dashesOnly">Dashes whenever he can instead, for comparison.</param>
    public void Play(int battles, bool dashesOnly = false)
    {
        for (var i = 0; i < battles; i++)
            PlayBattle(dashesOnly);
    }

    public void Dispose() => battle.Dispose();

    private void PlayBattle(bool dashesOnly)
    {
        number++;
        battle.Errors.Clear();
        var hero = Enter();
        var health = hero.GetComponent<HealthComponent>()!;
        var immunity = hero.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.Immune)!;
        hero.GetComponent<SkillComponent>()!.Character!.PostSkillCastEventHandler += (_, cast) => CheckJump(hero, cast.SkillId.Category);
        var ledger = new Ledger(
            hero,
            battle.Get<MainCharacterData>(EntryContextInjectionName.MainCharacterDataEnterDungeon),
            battle.Get<DungeonDataManager>()
        );
        var wasDead = false;

        for (var frame = 0; frame < FramesOfKeys + FramesOfRest; frame++)
        {
            if (dashesOnly)
                Press(GameControls.Dash, isDown: frame % 2 == 0);
            else
                PressRandomly(isResting: frame >= FramesOfKeys || wasDead);
            battle.Step();
            ledger.Update();

            if (wasDead && health.IsAlive)
                Report("A dead hero has health");
            Deaths += !wasDead && health.IsDead ? 1 : 0;
            wasDead |= health.IsDead;
            if (wasDead || frame >= FramesOfKeys)
                continue;
            frames++;
            immuneFrames += immunity.BakedIntValue > 0 ? 1 : 0;
        }
        foreach (var fault in ledger.FindFaults().Concat(battle.Errors.Select(error => error.Split('\n')[0])))
            Report(fault);
        ReleaseKeys();
    }

    private void CheckJump(Entity hero, SkillCategory cast)
    {
        if (
            cast is SkillCategory.Jump or SkillCategory.SuperJump
            && hero.GetComponent<MovementComponent>()!.IsGrounded
            && hero.GetComponent<HeroStateMachineComponent>()!.StateMachineHero is not { JumpOrder: 1, AirDashOrder: 0 }
        )
            Report("A jump from the ground lacks a second jump or an air dash");
    }

    private Entity Enter()
    {
        var data = BattleLauncher.CreateEquippedHero(group);
        var weapons = data
            .inventoryData.GetAllEquipmentCollectDatas()
            .FindAll(piece => piece.equipmentConfigId.equipmentType == EquipmentType.Weapon);
        data.pvePresetData.EquipEquipment(weapons[number % weapons.Count]);
        data.pvePresetData.EquipSubWeapon(weapons[(number + 1) % weapons.Count]);
        battle.Enter(Place, data);
        battle.Step(FramesToAppear);

        var hero = battle.Hero;
        var x = hero.GetComponent<MovementComponent>()!.Position.X;
        for (var count = random.Next(1, MaxFoes + 1); count > 0; count--)
            battle
                .Driver.EntitySpawner.SpawnEntity(
                    foes[random.Next(foes.Length)],
                    random.Next(1, MaxFoeLevel + 1),
                    x + random.NextSingle() * FoeDistance,
                    0,
                    SpawnSource.Skill,
                    Direction.Left,
                    [1],
                    EntityGroup.GROUP_B
                )
                .Done();
        return hero;
    }

    private void PressRandomly(bool isResting)
    {
        foreach (var (key, left) in framesLeftByKey.ToArray())
        {
            framesLeftByKey[key] = left - 1;
            if (left > 0 && !isResting)
                continue;
            Press(key, isDown: false);
            framesLeftByKey.Remove(key);
        }
        if (isResting || random.NextSingle() > KeysPerFrame)
            return;
        var next = Keys[random.Next(Keys.Length)];
        if (framesLeftByKey.TryAdd(next, random.Next(MaxFramesHeld)))
            Press(next, isDown: true);
    }

    private void ReleaseKeys()
    {
        foreach (var key in Keys)
            Press(key, isDown: false);
        framesLeftByKey.Clear();
    }

    private static void Press(string control, bool isDown) => Input.Feed(Controls.KeysOf(control)[0], isDown);

    private void Report(string fault) => Faults.TryAdd(fault, number);
}
