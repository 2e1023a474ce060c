namespace Vitrail.Battle.AI;

/// <summary>Casts the active skill of a slot.</summary>
[AddNodeMenu("Action/CastSkill")]
public sealed class CastSkill : SteppedAction
{
    private const int HeldTicks = 3;

    public bool changeFaceToTarget;

    /// <summary>From 1.</summary>
    public int skillSlot = 1;

    /// <summary>From 1 on, the slot counts the distinct minor ids of the actives, and the skill is cast at this level.</summary>
    public int level;

    /// <summary>Casts on the skill host, without the state machine.</summary>
    public bool bypassInput;

    /// <summary>The slot is one of the weapon in hand.</summary>
    public bool multiWeapon;

    private WeaponSlotSkills weaponSkills;
    private SkillId? skillId;

    public override string Title => $"Cast Skill {skillSlot}_{Math.Max(1, level)}";

    protected override void OnStart(AIAgent agent)
    {
        agent.Input.EnableLog = true;
        if (multiWeapon)
            weaponSkills = new(agent, skillSlot);
        else
            ResolveSlot(agent);
    }

    protected override void OnEnter(AIAgent agent)
    {
        base.OnEnter(agent);
        if (multiWeapon)
            skillId = weaponSkills.InHand(agent);
    }

    protected override NodeStatus OnTick(AIAgent agent, int tick, float dt)
    {
        if (skillId == null)
            return NodeStatus.Failure;
        if (tick > 0)
            return RunUntil(tick >= HeldTicks);
        if (changeFaceToTarget)
        {
            if (agent.Target == null)
                return NodeStatus.Failure;
            agent.Movement.FacingDirection = agent.DirectionToTarget;
        }
        if (bypassInput)
            agent.SkillHost.CastSkill(skillId, SkillCastingSource.FromAI());
        else
            agent.Input.StartSkill(skillId);
        return NodeStatus.Running;
    }

    protected override void OnExit(AIAgent agent)
    {
        if (!bypassInput)
            agent.Input.StopSkill();
    }

    /// <summary>When the level cannot be applied, the slot's own skill stays.</summary>
    private void ResolveSlot(AIAgent agent)
    {
        skillId = null;
        try
        {
            var loadout = agent.Loadout!;
            skillId = loadout.GetActive(skillSlot).SkillId;
            if (level >= 1)
                skillId = new(skillId.GroupId, SkillCategory.Skill, loadout.ShowActiveFamily().Order().ElementAt(skillSlot - 1), level);
        }
        catch (ArgumentOutOfRangeException error)
        {
            agent.ReportFailure(this, error);
        }
    }
}
