/*
 * Turns a loadout of equipped skills into a ready state machine. Build creates the machine with
 * the spawn state, defines the standing states and death, and then calls DefineStates, where a
 * subclass adds the rest through the Define methods here. These store states and destinations in
 * context.Machine, so none may run before Build has assigned it. Chain and FromAttack work out the
 * names that link attacks; a destination may name a state that is not defined, such as an attack
 * the loadout lacks.
 */
namespace Vitrail.Battle;

/// <summary>Builds the states and the transition table of one machine from a loadout. Holds what heroes and monsters share.</summary>
/// <param name="spawn">Shared by the stances of a character, so that it enters the battle once.</param>
public abstract class StateMachineBuilder(StateContext context, SpawnState spawn)
{
    /// <summary>
    /// These arrays are shared by all builders and spread into new lists, so they must not be
    /// modified.
    /// </summary>
    protected static readonly string[] Interruptions = [StateName.DIE, StateName.SKILL, StateName.MODIFIER];
    protected static readonly string[] FirstComboAttacks = StateName.InEveryStyle(StateName.COMBO_ATTACK, 1);
    protected static readonly string[] FirstJumpAttacks = StateName.InEveryStyle(StateName.JUMP_ATTACK, 1);

    /// <summary>The stance, 1 to 3: it selects the movement skills of that level. Null takes the loadout's primary ones.</summary>
    public int? Level { get; init; }

    protected StateContext Context => context;
    protected EquippedSkills Loadout => context.EquippedSkills;

    protected EquippedSkill ForwardMove => Level == null ? Loadout.GetForwardMove() : RequireOfLevel(Loadout.ForwardMoves, "ForwardMove");

    /// <summary>Returns the context, whose machine stands in "Spawn".</summary>
    public StateContext Build()
    {
        var start = new DieDecorator(new SkillModifierDecorator(spawn, context, isReplaceCurrentState: false), context);
        context.Machine = new(start, context.Character, debug: false);
        Define(start, [StateName.IDLE, .. Interruptions]);
        string[] fromStanding = [StateName.DASH, StateName.JUMP_FALL, .. FirstComboAttacks, .. Interruptions];
        Define(Decorate(new IdleState(context), isReplaceCurrentState: false), [StateName.RUN, .. fromStanding]);
        Define(CreateRunState(), [StateName.IDLE, .. fromStanding]);
        // Death is left undecorated and lists only Skill, so no decorator handles crowd control or
        // a further death while it lasts.
        Define(new DieState(context), [StateName.SKILL]);
        // With a null next state this attack leads only to a jump, a dash or an interruption.
        if (Loadout.IsBackwardDashAtkEquipped())
            DefineDashAttack(StateName.BACKWARD_DASH_ATTACK_1, Loadout.GetBackwardDashAtk(), nextState: null);
        DefineStates();
        return context;
    }

    /// <summary>Returns it decorated.</summary>
    protected abstract State CreateRunState();

    protected abstract void DefineStates();

    protected void Define(State state, List<string> destinations)
    {
        context.Machine.DefineState(state.Name, state);
        context.Machine.DefineTransition(state.Name, destinations);
    }

    /// <summary>Lets death, a skill request and crowd control interrupt a state, in that order of priority.</summary>
    protected State Decorate(State state, bool isReplaceCurrentState = true) =>
        new DieDecorator(
            new SkillDecorator(new SkillModifierDecorator(state, context, isReplaceCurrentState), context)
            {
                Listener = state as SkillDecorator.SkillInputListener,
            },
            context
        );

    /// <summary>
    /// The first match wins. A null Level equals no level that is set, so it finds nothing.
    /// </summary>
    protected EquippedSkill? FindOfLevel(IEnumerable<EquippedSkill> skills) => skills.FirstOrDefault(skill => skill.SkillId.Level == Level);

    /// <summary>
    /// Fails while the machine is being built: stance 2 without a level 2 forward move throws
    /// "ForwardMove has not been set for stance 2".
    /// </summary>
    protected EquippedSkill RequireOfLevel(IEnumerable<EquippedSkill> skills, string role) =>
        FindOfLevel(skills) ?? throw new InvalidOperationException($"{role} has not been set for stance {Level}");

    protected DashState DefineDash(EquippedSkill? forwardDash, EquippedSkill? airDash)
    {
        // The backward dash does not depend on Level and is read only when one is equipped.
        var dash = new DashState(context, forwardDash, airDash, Loadout.IsBackwardDashEquipped() ? Loadout.GetBackwardDash() : null);
        Define(
            Decorate(dash),
            [
                StateName.JUMP_FALL,
                StateName.BACKWARD_DASH_ATTACK_1,
                .. StateName.InEveryStyle(StateName.DASH_ATTACK, 1),
                .. FirstJumpAttacks,
                .. FirstComboAttacks,
                .. Interruptions,
            ]
        );
        // The undecorated state, for the combo attacks to hold; the machine holds the decorators
        // around this same instance.
        return dash;
    }

    protected void DefineAirStates(JumpSkills jumps)
    {
        // JumpFall is among its own destinations because AirState enters it again for a further
        // jump.
        List<string> destinations = [StateName.JUMP_FALL, StateName.DASH, .. FirstJumpAttacks, .. Interruptions];
        Define(Decorate(new JumpFallState(context, jumps)), destinations);
        Define(Decorate(new FallState(context, jumps)), destinations);
    }

    protected void DefineDashAttack(string name, EquippedSkill attack, string? nextState) =>
        Define(Decorate(new DashAttack1State(context, name, nextState, attack)), FromAttack(nextState));

    /// <param name="isLooping">The last attack of a style leads to the first one.</param>
    protected void DefineJumpAttacks(bool isLooping)
    {
        foreach (var (style, attacks) in Loadout.GetJumpAtksByStyle())
        {
            // Two attacks in style 1 give JumpAttack11, JumpAttack21 and, when looping,
            // JumpAttack11 again; otherwise the last one has no next state.
            var afterLast = isLooping ? StateName.Attack(StateName.JUMP_ATTACK, 1, style) : null;
            foreach (var (name, next, attack) in Chain(StateName.JUMP_ATTACK, style, attacks, afterLast))
                Define(Decorate(new JumpAttack1State(context, name, next, attack)), FromAttack(next));
        }
    }

    protected void DefineComboAttacks(DashState dash, IReadOnlyDictionary<int, ChargeAttackState> chargeAttacksByStyle)
    {
        foreach (var (style, attacks) in Loadout.GetCombosByStyle())
        {
            var first = StateName.Attack(StateName.COMBO_ATTACK, 1, style);
            var charge = chargeAttacksByStyle.GetValueOrDefault(style);
            // Combos always loop, so next is never null: three attacks in style 2 run
            // ComboAttack12, ComboAttack22, ComboAttack32, ComboAttack12, and a single attack
            // follows itself.
            foreach (var (name, next, attack) in Chain(StateName.COMBO_ATTACK, style, attacks, first))
            {
                Define(
                    Decorate(new ComboAttackState(context, name, next!, attack, dash, charge)),
                    [name, StateName.RUN, StateName.Attack(StateName.CHARGE_ATTACK, 1, style), .. FromAttack(next)]
                );
            }
        }
    }

    /// <summary>Names each attack of a style and the state that follows it.</summary>
    protected static IEnumerable<(string Name, string? Next, EquippedSkill Attack)> Chain(
        string kind,
        int style,
        IReadOnlyList<EquippedSkill> attacks,
        string? afterLast
    ) =>
        attacks.Select(
            (attack, index) =>
                (
                    StateName.Attack(kind, index + 1, style),
                    index + 1 < attacks.Count ? StateName.Attack(kind, index + 2, style) : afterLast,
                    attack
                )
        );

    private static List<string> FromAttack(string? nextState)
    {
        // A new list for each call, so adding nextState leaves the destinations of other attacks
        // alone.
        List<string> destinations = [StateName.JUMP_FALL, StateName.DASH, .. Interruptions];
        if (nextState != null)
            destinations.Add(nextState);
        return destinations;
    }
}
