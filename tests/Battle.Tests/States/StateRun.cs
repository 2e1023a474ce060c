using Vitrail.Game.Tests.Battle.Skills;

namespace Vitrail.Game.Tests.Battle.States;

/// <summary>One character from the real template, in a world with the real systems, played by a script.</summary>
public abstract class StateRun : SkillRun, IScript
{
    /// <summary>The yard is flat here.</summary>
    protected const float Start = 47;

    protected StateRun()
    {
        var systems = World.EntityWorld.SystemManager;
        systems.SetSystem(new HeroStateMachineSystem(), GameLoopType.Update, 5);
        systems.SetSystem(new InputSystem(), GameLoopType.LateUpdate, 1);
    }

    protected Entity Entity { get; private set; } = null!;
    protected HeroStateMachineComponent States => Entity.GetComponent<HeroStateMachineComponent>()!;
    protected HeroStateMachine Machine => States.HeroStateMachine!;
    protected DefaultUserInput Input => (DefaultUserInput)States.UserInput;
    protected DefaultSkillCharacter Host => Entity.GetComponent<SkillComponent>()!.Character!;
    protected MovementComponent Body => Entity.GetComponent<MovementComponent>()!;
    protected EquippedSkills Loadout => Entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills;

    /// <summary>The skills that were cast since the character entered, without the group.</summary>
    protected List<string> Casts { get; } = [];

    /// <summary>State names from the bottom of the history to the current one.</summary>
    protected string History => Machine.DumpStack().Replace(",", "").Trim();

    Vitrail.Battle.Skills.Environment IScript.Environment => Environment;

    public void Note(string text) { }

    /// <summary>Replaces the character by a new one in "Spawn", facing right.</summary>
    protected void Create(string id, int style = 1)
    {
        Entity?.GetComponent<EntitySceneObjectComponent>()!.Destroy();
        Entity?.Delete();
        Casts.Clear();
        StateSkills.DefineFor(new(id), Tables);
        var figure = new CharacterId(id).GroupId <= 5 ? id : Footman;
        Pool.AddDefinition(new(id, Templates.Find($"Characters/Group_{figure.Replace('_', '/')}/{figure}")!));
        var recovery = Tables.ListAllSortedSkillStatsOf(new(id)).Where(skill => skill.SkillId.Category == SkillCategory.PassiveRecovery);
        var ready = new ArmedSpawner(this, style, recovery).SpawnEntity(
            new(id),
            1,
            Start,
            0,
            SpawnSource.Dungeon_System,
            Direction.Right,
            [1],
            EntityGroup.GROUP_A
        );
        Entity = Await(ready).Entity;
        Machine.SetDebug(true);
        Host.PostSkillCastEventHandler += (_, cast) => Casts.Add(cast.SkillId.StringValue.Split('_', 2)[1]);
    }

    protected void CreateIdle(string id, int style = 1)
    {
        Create(id, style);
        Play("wait*12");
        Assert.Equal("Idle", History);
    }

    /// <summary>Each word is one step, or N with "*N"; "+" joins what happens in the same step. Any other word is a skill to request.</summary>
    protected void Play(string script)
    {
        foreach (var word in script.Split(' '))
        {
            var parts = word.Split('*');
            for (var steps = parts.Length > 1 ? int.Parse(parts[1]) : 1; steps > 0; steps--)
            {
                Array.ForEach(parts[0].Split('+'), Do);
                Steps(1);
                Input.StopRun();
                Input.StopComboAttack();
                Input.SetBackward(false);
                Input.PostWorldUpdate();
            }
        }
    }

    protected void AssertPlays(string script, string history)
    {
        Play(script);
        Assert.True(Errors.Count == 0, string.Join('\n', Errors));
        Assert.Equal(history, History);
    }

    /// <summary>Plays each script with a fresh character; the rows share one battle, which is slow to start.</summary>
    protected void AssertTable(string id, (string Script, string History)[] rows) =>
        Assert.All(
            rows,
            row =>
            {
                CreateIdle(id);
                AssertPlays(row.Script, row.History);
            }
        );

    private void Do(string word)
    {
        Action action = word switch
        {
            "wait" => () => { },
            "right" => () => Run(Direction.Right),
            "left" => () => Run(Direction.Left),
            "back" => () => Run(Direction.Left, isBackward: true),
            "jump" => Input.StartJump,
            "dash" => Input.StartDash,
            "attack" => Input.StartComboAttack,
            "release" => Input.StopSkill,
            "stun" => () => Host.AddModifier(new ScriptedModifier(this, ModifierType.Stun) { Duration = 10 }),
            "down" => () => Host.AddModifier(new ScriptedModifier(this, ModifierType.Knockdown) { Duration = 10 }),
            "free" => () => Host.RemoveModifierAndChangeState(Host.FindOngoingModifierOfType(ModifierType.Stun)),
            "die" => Entity.GetComponent<HealthComponent>()!.NotifyDeath,
            _ => () => Input.StartSkill(new($"{Host.CharacterId.GroupId}_{word}")),
        };
        action();
    }

    private void Run(Direction direction, bool isBackward = false)
    {
        Input.StartRun();
        Input.SetRunDirection(direction, isBackward);
    }

    /// <summary>Gives its characters all three weapon styles and the skills of some equipment.</summary>
    private sealed class ArmedSpawner(StateRun run, int style, IEnumerable<HeroConfig.SkillStats> equipmentSkills)
        : EntitySpawner(run.World, run.ConfigManager, run.Map, run.Environment, run.Pool, new(), run.DungeonId, [])
    {
        protected override void AppendSpecificArgs(TemplateArgs args)
        {
            base.AppendSpecificArgs(args);
            args.SetEntry<HashSet<int>>(TemplateArgsName.PlayStyle, [style, 1, 2, 3]);
            args.SetEntry(
                TemplateArgsName.SkillsStatsFromEquipments,
                equipmentSkills.Select(skill => (skill, new EquipmentSkillBonusValue())).ToList()
            );
            args.SetEntry(TemplateArgsName.AiTag, false);
        }
    }
}
