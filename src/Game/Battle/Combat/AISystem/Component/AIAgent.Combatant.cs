namespace Vitrail.Battle.AI;

/// <summary>What nodes need of their combatant. They ask each time, so a pooled tree never acts on its last user.</summary>
public sealed partial class AIAgent
{
    public Entity Self { get; }
    public PromiseWorld World { get; }

    /// <summary>Null until a finder condition has published one.</summary>
    public Entity? Target => AiBlackboard.GetValue<Entity>(BlackboardKey.GLOBAL_TARGET);

    /// <summary>Also null when the target has left the world.</summary>
    public MovementComponent? TargetMovement => Target?.GetComponent<MovementComponent>();

    /// <summary>The top of the target's head, or null.</summary>
    public Vector2? TargetHead => Target?.GetComponent<CachingComponent>()?.Head?.Transform.Position;

    public MovementComponent Movement => Self.GetComponent<MovementComponent>()!;
    public DefaultUserInput Input => (DefaultUserInput)StateMachine.UserInput;
    public Skills.Character SkillHost => Self.GetComponent<SkillComponent>()!.Character!;
    public CharacterId CharacterId => Self.GetComponent<SkillComponent>()!.CharacterId;
    public EquippedSkills? Loadout => Self.GetComponent<EquippedSkillsComponent>()?.EquippedSkills;
    public HeroStateMachineComponent StateMachine => Self.GetComponent<HeroStateMachineComponent>()!;
    public string StateName => StateMachine.HeroStateMachine?.GetCurrentStateName() ?? "";
    public int ComboStyle => StateMachine.StateMachineHero!.ShowCurrentComboStyle();
    public Vector2 SpawnPosition => AiBlackboard.GetValue<Vector2>(BlackboardKey.SPAWN_POSITION);
    public Direction DirectionToTarget => BattleUtils.GetDirectionToTarget(Self, Target);

    /// <summary>The own side, itself and what doesn't fight included.</summary>
    public Bag<Entity> Team => World.EntityWorld.GroupManager.GetEntities(Self.Group ?? "");

    /// <summary>A target at the same x counts as behind.</summary>
    public bool IsTargetBehind =>
        TargetMovement is { Position.X: var x }
        && (Movement.FacingDirection == Direction.Right ? x <= Movement.Position.X : x >= Movement.Position.X);

    public ConfigManager ConfigManager => TemplateArgs.GetEntry<ConfigManager>(TemplateArgsName.ConfigManager);

    /// <summary>The saved hero that the combatant was built from; null for monsters.</summary>
    public MainCharacterData? HeroData =>
        TemplateArgs.Contains(TemplateArgsName.MainCharacterData)
            ? TemplateArgs.GetEntry<MainCharacterData>(TemplateArgsName.MainCharacterData)
            : null;

    private TemplateArgs TemplateArgs => Self.GetComponent<CacheTemplateArgsComponent>()!.TemplateArgs;

    public int StyleOf(EquipmentCollectData weapon) => EquipmentUtils.GetWeaponStyle(weapon.equipmentConfigId, CharacterId, ConfigManager);

    /// <summary>Whether that member of the team is another living fighter.</summary>
    public bool IsAlly(Entity member) =>
        member != Self
        && PromiseWorld.IsCompleted(member, EntityType.Creature)
        && BattleUtils.IsAlive(member)
        && BattleUtils.IsFighter(member);

    /// <summary>The time at which a timed state or a shared cooldown ends; 0 when it was never set.</summary>
    public float EndTimeOf(string key) => AiBlackboard.GetValue<float>(key);

    /// <summary>Begins a timed state; an empty name is ignored.</summary>
    public void SetState(string? stateName, float seconds)
    {
        if (!string.IsNullOrEmpty(stateName))
            AiBlackboard.SetValue(LifeTime + seconds, stateName);
    }

    /// <summary>True for an empty name, and at the very moment at which the state ends.</summary>
    public bool HasStateEnded(string? stateName) => string.IsNullOrEmpty(stateName) || LifeTime >= EndTimeOf(stateName);

    /// <summary>Where the cooldown services and constraints of a node keep a key.</summary>
    public IBlackboard CooldownStore(AINode node, string key) => key == BlackboardKey.SELF ? node.Blackboard : AiBlackboard;
}
