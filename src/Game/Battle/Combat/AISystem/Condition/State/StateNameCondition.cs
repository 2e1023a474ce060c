namespace Vitrail.Battle.AI;

/// <summary>Passes when the observed combatant is in any of the states whose switches are set.</summary>
/// <param name="maxDashAndAirStyle">Dash and air attacks are recognised for the combo styles from 1 up to this.</param>
public abstract class StateNameCondition(int maxDashAndAirStyle) : Condition
{
    protected const int MaxStyle = 3;

    /// <summary>States of movement only count while the observed combatant moves towards the tree's own.</summary>
    public bool requireIsApproach;

    /// <summary>They only count while it doesn't.</summary>
    public bool requireIsRunLeft;
    public bool checkInRun;
    public bool checkInDash;
    public bool checkInJumpFall;
    public bool checkInFall;
    public bool checkInDashAttack;
    public bool checkInBackwardDashAttack;

    /// <summary>Only matches a state named exactly "ComboAttack"; use the numbered switches for the attacks of a combo.</summary>
    public bool checkInComboAttack;
    public bool checkInComboAttack1;
    public bool checkInComboAttack2;
    public bool checkInComboAttack3;
    public bool checkInComboAttack4;
    public bool checkInComboAttack5;
    public bool checkInJumpAttack1;
    public bool checkInJumpAttack2;
    public bool checkInJumpAttack3;
    public bool checkInSkill;
    public bool checkInKnockdown;
    public bool checkInStagger;
    public bool checkInBlast;
    public bool checkInLauncher;
    public bool checkInRagdoll;

    /// <summary>Tests for death's door instead of the state machine's states.</summary>
    public bool checkInDeathBlow;

    /// <summary>For each state that counts, whether it is one of movement.</summary>
    private readonly Dictionary<string, bool> stateNames = [];

    public override bool Evaluate(AIAgent agent, float dt)
    {
        var observed = Observe(agent);
        var host = observed?.GetComponent<SkillComponent>()?.Character;
        if (host != null && IsSelected(host.State))
            return true;
        if (checkInDeathBlow)
            return host is { IsInDeathDoor: true };
        return observed?.GetComponent<HeroStateMachineComponent>()?.HeroStateMachine?.GetCurrentStateName() is { } name
            && stateNames.TryGetValue(name, out var isMoving)
            && BattleUtils.CheckTargetMove(observed, agent.Self, isMoving && requireIsApproach, isMoving && requireIsRunLeft, name);
    }

    protected abstract Entity? Observe(AIAgent agent);

    protected override void OnStart(AIAgent agent)
    {
        Add(checkInRun, StateName.RUN, isMoving: true);
        Add(checkInDash, StateName.DASH, isMoving: true);
        Add(checkInJumpFall, StateName.JUMP_FALL, isMoving: true);
        Add(checkInFall, StateName.FALL, isMoving: true);
        Add(checkInBackwardDashAttack, StateName.BACKWARD_DASH_ATTACK_1, isMoving: false);
        Add(checkInComboAttack, StateName.COMBO_ATTACK, isMoving: false);
        Add(checkInSkill, StateName.SKILL, isMoving: false);
        AddChain(StateName.DASH_ATTACK, maxDashAndAirStyle, isMoving: true, checkInDashAttack);
        AddChain(StateName.JUMP_ATTACK, maxDashAndAirStyle, isMoving: true, checkInJumpAttack1, checkInJumpAttack2, checkInJumpAttack3);
        AddChain(
            StateName.COMBO_ATTACK,
            MaxStyle,
            isMoving: false,
            checkInComboAttack1,
            checkInComboAttack2,
            checkInComboAttack3,
            checkInComboAttack4,
            checkInComboAttack5
        );
    }

    protected void Add(bool isSelected, string stateName, bool isMoving)
    {
        if (isSelected)
            stateNames[stateName] = isMoving;
    }

    private void AddChain(string prefix, int maxStyle, bool isMoving, params ReadOnlySpan<bool> positions)
    {
        for (var i = 0; i < positions.Length; i++)
        for (var style = 1; positions[i] && style <= maxStyle; style++)
            stateNames[StateName.Attack(prefix, i + 1, style)] = isMoving;
    }

    private bool IsSelected(CharacterState state) =>
        state switch
        {
            CharacterState.Knockdown => checkInKnockdown,
            CharacterState.Stagger => checkInStagger,
            CharacterState.Blast => checkInBlast,
            CharacterState.Launcher => checkInLauncher,
            CharacterState.Ragdoll => checkInRagdoll,
            _ => false,
        };
}
