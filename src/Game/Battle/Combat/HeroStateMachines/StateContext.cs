namespace Vitrail.Battle;

/// <summary>What the states of one machine share. Each stance of a character has its own.</summary>
public sealed class StateContext(
    UserInput userInput,
    Animation animation,
    Movement movement,
    Hero hero,
    Skills.Character character,
    EquippedSkills equippedSkills
)
{
    private readonly HashSet<SkillId> reportedUnknownSkills = [];

    public UserInput UserInput { get; } = userInput;
    public Animation Animation { get; } = animation;
    public Movement Movement { get; } = movement;
    public Hero Hero { get; } = hero;
    public Skills.Character Character { get; } = character;
    public EquippedSkills EquippedSkills { get; } = equippedSkills;

    /// <summary>Skills that are cast without leaving the current state.</summary>
    public IReadOnlyList<SkillId> InstantSkills { get; private init; } = [];

    /// <summary>Set by the builder once the start state has been entered.</summary>
    public StateMachine Machine { get; set; }

    /// <summary>False for a stance that is not current: its states then ignore death and crowd control.</summary>
    public bool IsActive { get; set; } = true;

    /// <summary>The character died and the machine has not stepped since. Outlives state changes that events cause meanwhile.</summary>
    public bool IsDeathPending { get; set; }

    public StateContext ForStance(IReadOnlyList<SkillId> instantSkills) =>
        new(UserInput, Animation, Movement, Hero, Character, EquippedSkills) { InstantSkills = instantSkills };

    public Skill Cast(SkillId skillId) => Character.CastSkill(skillId, SkillCastingSource.FromUserInput());

    /// <summary>Casts a skill that the controller asked for, and takes the request unless the skill watches it itself.</summary>
    public Skill CastRequested(SkillId skillId)
    {
        var skill = Cast(skillId);
        if (skill.ShouldConsumeCastingRequest)
            UserInput.OnSkillCastingRequestConsumed();
        return skill;
    }

    /// <summary>The requested skill, or null. A request for a skill that the character lacks is dropped, and logged once.</summary>
    public SkillId? ReadSkillRequest()
    {
        if (!UserInput.IsInputSkill() || UserInput.SkillId() is not { } skillId)
            return null;
        if (Character.GetSkillCastingRequirements(skillId) != null)
            return skillId;
        if (reportedUnknownSkills.Add(skillId))
            DLog.LogError($"Character {Character.CharacterId} was asked to cast '{skillId}', which it has not equipped");
        UserInput.OnSkillCastingRequestConsumed();
        return null;
    }
}
