namespace Vitrail.Battle.Skills;

/// <summary>
/// Hosts the skills and modifiers of one combatant: checks and casts skills, updates those running, and forwards battle events. It accesses
/// the body only through its abstract members.
/// </summary>
public abstract partial class Character(SkillFactory skillFactory) : IHasSceneObject
{
    private const int MaxConsumptionsAtOnce = 20;

    /// <summary>In the order of their casts.</summary>
    private readonly StepList<Skill> ongoingSkills = new();

    /// <summary>In the order of their attachment.</summary>
    private readonly StepList<Modifier> ongoingModifiers = new();
    private readonly OrderedDictionary<Skill, SkillId> ongoingSkillIdsByOnGoingSkills = [];
    private readonly Dictionary<SkillId, SkillCastingRequirement> skillCastingRequirements = [];
    private readonly List<Modifier> jumpPreventionModifiers = [];
    private Skill? channelingSkill;
    private Vector3? spawnPosition;

    public event EventHandler<SkillCastEventArgs>? PostSkillCastEventHandler;

    /// <summary>Where the combatant was at its first step.</summary>
    public Vector3 SpawnPosition => spawnPosition ?? new(-1, -1, -1);

    /// <summary>The last cast skill still occupies the combatant.</summary>
    public bool IsChanneling { get; private set; }

    /// <summary>The cast that occupies the combatant; null if there is none.</summary>
    public Skill? ChannelingSkill => IsChanneling ? channelingSkill : null;

    /// <summary>Between death and rescue; the character cannot be saved a second time.</summary>
    public bool IsInDeathDoor { get; set; }

    /// <summary>Until then a dash grants no immunity; see <see cref="DashSkill"/>.</summary>
    public float SecondsUntilDashProtects { get; set; }

    public bool IsChannelingSkillMoveable => IsChanneling && channelingSkill!.IsMoveable;
    public bool IsChannelingSkillJumpable => IsChanneling && channelingSkill!.IsJumpable;
    public bool IsChannelingSkillInterruptible => IsChanneling && channelingSkill!.IsInterruptibleWhileChanneling;

    public bool IsJumpable
    {
        get
        {
            var isJumpable = IsChanneling ? channelingSkill!.IsJumpable : jumpPreventionModifiers.Count < 1;
            if (Entity.GetComponent<DebugComponent>() is { } debug && debug.IsEnable())
                LogJump(debug, isJumpable);
            return isJumpable;
        }
    }

    public void Update(float dt)
    {
        spawnPosition ??= Position;
        SecondsUntilDashProtects = MathF.Max(0, SecondsUntilDashProtects - dt);
        foreach (var requirement in skillCastingRequirements.Values)
            requirement.Update(dt);
        FinishSkills();
        foreach (var skill in ongoingSkills.Backward())
            skill.Update(dt);
        if (IsChanneling && channelingSkill!.IsChannelingFinish)
            IsChanneling = false;
        UpdateModifiers(dt);
    }

    public void LateUpdate(float dt)
    {
        foreach (var skill in ongoingSkills.Backward())
            skill.LateUpdate(dt);
        foreach (var modifier in ongoingModifiers.Backward())
            modifier.LateUpdate(dt);
    }

    public void AddSkillCastingRequirement(SkillId skillId, SkillCastingRequirement requirement) =>
        skillCastingRequirements[skillId] = requirement;

    public IReadOnlyDictionary<SkillId, SkillCastingRequirement> GetSkillCastingRequirements() => skillCastingRequirements;

    public SkillCastingRequirement? GetSkillCastingRequirements(SkillId skillId) => skillCastingRequirements.GetValueOrDefault(skillId);

    public bool IsSkillCastable(SkillId skillId) => FindRequirement(skillId).IsCastable;

    /// <summary>Starts a cast. Its costs are paid by the skill, when their frames come.</summary>
    public Skill CastSkill(SkillId skillId, SkillCastingSource castingSource)
    {
        var requirement = FindRequirement(skillId);
        if (!requirement.IsCastable)
            throw new SkillCastingRequirementException($"Skill of id '{skillId}' is not castable, reason: {requirement.Reasons}");

        var skill = skillFactory.Create(this, skillId, castingSource);
        ongoingSkills.Add(skill);
        skill.OnCast(this);
        channelingSkill = skill;
        if (!skill.IsChannelingFinish)
            IsChanneling = true;
        // Its own first events may have ended it.
        if (ongoingSkills.Contains(skill))
            ongoingSkillIdsByOnGoingSkills.Add(skill, skillId);
        OnCastSkill(skillId);
        Raise(PostSkillCastEventHandler, listener => listener(this, new(skillId)));
        return skill;
    }

    public void ConsumeSkillCastingResources(SkillId skillId, params ReadOnlySpan<Resource.Name> resources) =>
        FindRequirement(skillId).Consume(resources);

    /// <summary>Spends as often as the skill could be cast.</summary>
    public void ConsumeSkillCastingResourcesUp(SkillId skillId, params ReadOnlySpan<Resource.Name> resources)
    {
        var requirement = FindRequirement(skillId);
        for (var i = 0; i < MaxConsumptionsAtOnce && requirement.IsCastable; i++)
            requirement.Consume(resources);
    }

    /// <summary>A new list.</summary>
    public List<SkillId> OngoingSkills() => [.. ongoingSkillIdsByOnGoingSkills.Values];

    public Skill? FindOngoingSkill(SkillId skillId)
    {
        foreach (var (skill, id) in ongoingSkillIdsByOnGoingSkills)
            if (id.Equals(skillId))
                return skill;
        return null;
    }

    public List<Skill> FindOngoingSkills(SkillId skillId) =>
        [.. from running in ongoingSkillIdsByOnGoingSkills where running.Value.Equals(skillId) select running.Key];

    public bool SkillId(Skill skill, out SkillId? skillId) => ongoingSkillIdsByOnGoingSkills.TryGetValue(skill, out skillId);

    public bool ShowChannelingSkillId(out SkillId? skillId)
    {
        skillId = null;
        return IsChanneling && SkillId(channelingSkill!, out skillId);
    }

    public void AddJumpPreventionModifier(Modifier modifier)
    {
        new NotNullReference().Check(modifier, nameof(modifier));
        jumpPreventionModifiers.Add(modifier);
    }

    public void RemoveJumpPreventionModifier(Modifier? modifier)
    {
        if (modifier != null)
            jumpPreventionModifiers.Remove(modifier);
    }

    /// <summary>The skill counts as channeling to its very end. What it casts last channels on.</summary>
    public void InterruptChannelingSkill()
    {
        if (!IsChanneling)
            return;
        var skill = channelingSkill!;
        Finish(skill, isInterrupted: true);
        if (skill == channelingSkill)
            IsChanneling = false;
    }

    /// <summary>Ends the oldest of the casts under that id.</summary>
    public void InterruptSkill(SkillId skillId) =>
        InterruptSkill(FindOngoingSkill(skillId) ?? throw new InvalidOperationException($"Skill id {skillId} is not ongoing"));

    public void InterruptSkill(Skill skill)
    {
        if (skill == channelingSkill)
            IsChanneling = false;
        Finish(skill, isInterrupted: true);
    }

    public void InterruptOngoingSkills()
    {
        IsChanneling = false;
        foreach (var skill in ongoingSkills.Forward())
            skill.Interrupt();
        FinishSkills();
    }

    private SkillCastingRequirement FindRequirement(SkillId skillId)
    {
        if (skillCastingRequirements.TryGetValue(skillId, out var requirement))
            return requirement;
        var text = $"No skill casting requirement found for skill of id '{skillId}'";
        DLog.LogError(text);
        throw new KeyNotFoundException(text);
    }

    private void FinishSkills()
    {
        foreach (var skill in ongoingSkills.Backward())
            if (skill.IsFinish)
                Finish(skill);
    }

    /// <summary>A skill that is already finishing is not finished again.</summary>
    private void Finish(Skill skill, bool isInterrupted = false)
    {
        if (!ongoingSkills.Remove(skill))
            return;
        try
        {
            if (isInterrupted)
                skill.Interrupt();
            skill.OnPreFinish(this);
            skill.OnFinish(this);
        }
        finally
        {
            ongoingSkillIdsByOnGoingSkills.Remove(skill);
        }
    }

    private void LogJump(DebugComponent debug, bool isJumpable)
    {
        if (!IsChanneling)
        {
            debug.Log($"Character jumpPreventionModifiers.Count < 1: {isJumpable}");
            return;
        }
        SkillId(channelingSkill!, out var skillId);
        debug.Log($"Character is under channeling of skill id: {skillId}");
        debug.Log($"Character is under channeling, is jumpable {isJumpable}");
    }
}
