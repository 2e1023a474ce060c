namespace Vitrail.Showroom;

/// <summary>One combatant who follows a script and one who stands in front of it, for strips of frames and for tests.</summary>
public sealed class Sparring : IDisposable
{
    /// <summary>The script and the times of hits count frames of 1/30 s, as skills do.</summary>
    public const int StepsPerFrame = 2;

    private const string SceneName = nameof(Sparring);
    private const int SpawnSteps = 50;

    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("vitrail");
    private readonly GameRun game;
    private readonly Queue<SkillId> pendingCasts = [];
    private int step;

    public Sparring()
    {
        game = GameRun.Start(
            new()
            {
                ContentFolder = GameFolders.FindContent(),
                DataFolder = data.FullName,
                Seed = 1,
                LogToConsole = false,
                FirstScene = null,
            }
        );
        Scenes.Register(SceneName, () => []);
        Log.Written += Record;
        Tables.Init(ResourceContext.Dungeon, ResourceLoadMode.Instantly).Done();
    }

    public ConfigManager Tables { get; } = new();
    public Sandbox Sandbox { get; private set; }
    public Camera2D Camera { get; private set; }
    public DefaultSkillCharacter Caster { get; private set; }
    public DefaultSkillCharacter Victim { get; private set; }

    /// <summary>Frames since the script began.</summary>
    public float Frame => (float)step / StepsPerFrame;

    /// <summary>The hits on the victim since the script began.</summary>
    public List<(float Frame, float Damage)> Hits { get; } = [];
    public List<string> Errors { get; } = [];

    /// <summary>Kept, because a caster that has died leaves the world.</summary>
    private DefaultUserInput Input { get; set; }

    /// <summary>Starts anew with both combatants standing ready.</summary>
    public void SetUp(SparringSetup setup)
    {
        Scenes.Load(SceneName);
        game.Step();
        Templates.Instantiate(Templates.Find(setup.Place)!);
        var map = Templates.Instantiate(Templates.Find(setup.Place.Replace("/Terrain/", "/TerrainCollider/"))!);
        Camera = Templates.Instantiate(Templates.Find(setup.Place.Replace("/Terrain/", "/Camera/"))!).Get<Camera2D>()!;
        Sandbox = new(Tables, map.Get<MapColliderBoundariesConfig>()!, Camera, setup.PlayMode);

        var caster = Sandbox.Spawn(
            setup.Caster,
            setup.X,
            Direction.Right,
            EntityGroup.GROUP_A,
            setup.Style,
            setup.Granted,
            MasterOf(setup.Caster, setup.PetRarity),
            setup.Equip
        );
        var victim = Sandbox.Spawn(setup.Victim, setup.X + setup.Distance, Direction.Left, EntityGroup.GROUP_B);
        for (var i = 0; i < SpawnSteps; i++)
            game.Step();
        (Caster, Victim) = (CharacterOf(caster), CharacterOf(victim));
        while (IsEntering(Caster) || IsEntering(Victim))
            game.Step();

        var ground = map.Get<MapColliderBoundariesConfig>()!;
        UndoEntranceLeap(Caster, ground, setup.X, Direction.Right);
        UndoEntranceLeap(Victim, ground, setup.X + setup.Distance, Direction.Left);
        Input = (DefaultUserInput)Caster.Entity.GetComponent<HeroStateMachineComponent>()!.UserInput;
        Arm(setup.Caster, setup.Style);
        Victim.Entity.GetComponent<HealthComponent>()!.SetHealthTo(setup.VictimHealth);

        step = 0;
        Hits.Clear();
        Sandbox.AfterStep.listeners += CastPending;
        Sandbox.Damage.EntityBeHitSingleEventHandler += (_, hit) =>
        {
            if (hit.Target == Victim.Entity)
                Hits.Add((Frame, hit.HealthDrop));
        };
    }

    /// <summary>
    /// Each word lasts one frame, or N with "*N"; "+" joins what happens together. Words are wait, left, right, jump, dash,
    /// attack (held), mash (tapped five times a second), or a skill's id, which is cast with full aether.
    /// </summary>
    /// <param name="afterFrame">Called at the end of every frame.</param>
    public void Play(string script, Action? afterFrame = null)
    {
        foreach (var parts in script.Split(' ').Select(word => word.Split('*')))
        {
            for (var frame = 0; frame < (parts.Length > 1 ? int.Parse(parts[1]) : 1); frame++)
            {
                Input.StopRun();
                Input.StopComboAttack();
                foreach (var word in parts[0].Split('+'))
                    Do(word, frame);
                for (var i = 0; i < StepsPerFrame; i++)
                {
                    step++;
                    game.Step();
                }
                afterFrame?.Invoke();
            }
        }
    }

    public void Dispose()
    {
        Log.Written -= Record;
        game.Dispose();
        data.Delete(recursive: true);
    }

    private static void UndoEntranceLeap(DefaultSkillCharacter character, MapColliderBoundariesConfig ground, float x, Direction facing)
    {
        if (MathF.Abs(character.Position.X - x) < 0.01f)
            return;
        character.SetPosition(ground.ClampPositionToGround(new(x, 0)));
        character.Entity.GetComponent<MovementComponent>()!.FacingDirection = facing;
    }

    /// <summary>A boss's entrance takes longer than others'.</summary>
    private static bool IsEntering(DefaultSkillCharacter character) =>
        character
            .OngoingSkills()
            .Any(id => id.Category == SkillCategory.Spawn && character.FindOngoingSkill(id) is { IsChannelingFinish: false });

    private static DefaultSkillCharacter CharacterOf(Promise<Entity> creation) =>
        creation.IsResolved
            ? creation.Value.GetComponent<SkillComponent>()!.Character!
            : throw new InvalidOperationException("The combatant was not created", creation.Reason);

    private void Do(string word, int frame)
    {
        const int MashPeriod = 6;
        switch (word)
        {
            case "wait":
                break;
            case "left" or "right":
                Input.SetRunDirection(word == "left" ? Direction.Left : Direction.Right, isBackward: false);
                Input.StartRun();
                break;
            case "jump":
                Input.StartJump();
                break;
            case "dash":
                Input.StartDash();
                break;
            case "attack" or "mash":
                if (word == "attack" || frame % MashPeriod < MashPeriod / 2)
                    Input.StartComboAttack();
                break;
            default:
                Cast(new(word));
                break;
        }
    }

    private void Cast(SkillId id)
    {
        Caster.Entity.GetComponent<AetherComponent>()?.Add(int.MaxValue / 2);
        if (
            id.Category
            is SkillCategory.Skill
                or SkillCategory.Healing
                or SkillCategory.Swap
                or SkillCategory.FinishMove
                or SkillCategory.PassiveRecovery
        )
            Input.StartSkill(id);
        else
            pendingCasts.Enqueue(id);
    }

    /// <summary>After the skills have been stepped, as a state would, so that clip and events keep their real offset.</summary>
    private void CastPending(float dt)
    {
        while (pendingCasts.TryDequeue(out var id))
            Caster.CastSkill(id, SkillCastingSource.FromUserInput());
    }

    /// <summary>A companion needs a hero who owns it; null for other creatures.</summary>
    private MainCharacterData? MasterOf(CharacterId id, Rarity rarity)
    {
        if (Tables.GetConfig<PetConfig>().GetPetStatInfo(id) == null)
            return null;
        var hero = UserDataUtils.CreateCharacter(1, 1, Tables);
        hero.pvePresetData.EquipPet(hero.inventoryData.AddPet(new(id.GroupId, rarity, id.SubId)));
        return hero;
    }

    /// <summary>Shows the starting weapon of the style, if the caster is a hero.</summary>
    private void Arm(CharacterId id, int style)
    {
        if (!Tables.GetConfig<HeroConfig>().FindBasicStats(id, out _))
            return;
        var hero = UserDataUtils.CreateCharacter(id.GroupId, id.SubId, Tables);
        var weapon = hero.inventoryData.equipmentCollectDatas.Values.First(piece =>
            piece.equipmentConfigId.equipmentType == EquipmentType.Weapon
            && EquipmentUtils.GetWeaponStyle(piece.equipmentConfigId, id, Tables) == style
        );
        var visuals = new CustomizeVisualComponent(
            hero,
            Tables,
            (SceneObjectComponent)Caster.Entity.GetComponent<EntitySceneObjectComponent>()!
        );
        Caster.Entity.AddComponent(visuals);
        visuals.ReplaceWeapon(style, weapon);
    }

    private void Record(LogEntry entry)
    {
        if (entry.Level >= LogLevel.Error)
            Errors.Add(entry.Text);
    }
}
