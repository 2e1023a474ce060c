namespace Vitrail.Battle;

/// <summary>The states of a monster. Only the forward move is required; there are no charge attacks and no skill chains.</summary>
public sealed class MonsterStateMachineBuilder(StateContext context, SpawnState spawn) : StateMachineBuilder(context, spawn)
{
    private EquippedSkill? BackwardMove => Level == null ? Loadout.BackwardMoves.LastOrDefault() : FindOfLevel(Loadout.BackwardMoves);

    /// <summary>A skill is pushed above the run, which resumes after it.</summary>
    protected override State CreateRunState()
    {
        var run = new SkillDecorator(new RunState(Context, ForwardMove, BackwardMove), Context) { InterruptsOngoingSkills = false };
        return new DieDecorator(new SkillModifierDecorator(run, Context, isReplaceCurrentState: true), Context);
    }

    protected override void DefineStates()
    {
        var forwardDash = Loadout.IsForwardDashEquipped() ? Loadout.GetForwardDash() : null;
        var dash = DefineDash(forwardDash, airDash: forwardDash);
        if (Loadout.IsJumpEquipped())
            DefineAirStates(new(Loadout.GetJump()));
        foreach (var (style, attacks) in Loadout.GetDashAtksByStyle())
            DefineDashAttack(StateName.Attack(StateName.DASH_ATTACK, 1, style), attacks[0], nextState: null);
        var skill = new SkillState(Context, transitToFallStateAtMidAir: false) { CanChain = false };
        Define(new DieDecorator(skill, Context), [StateName.IDLE, StateName.DIE, StateName.MODIFIER]);
        Define(new DieDecorator(new SkillModifierState(Context), Context), [.. Interruptions]);
        DefineJumpAttacks(isLooping: false);
        DefineComboAttacks(dash, new Dictionary<int, ChargeAttackState>());
    }
}
