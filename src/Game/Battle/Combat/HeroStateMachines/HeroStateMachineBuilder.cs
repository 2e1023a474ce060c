/*
 * Supplies the hero part of StateMachineBuilder.Build, which calls CreateRunState and later
 * DefineStates. DefineStates adds the dash, air, skill, crowd-control and attack states to the
 * machine that Build has put in the context. The dash and charge states are also handed to the
 * combo attacks, so they have to be created before them.
 */
namespace Vitrail.Battle;

/// <summary>The states of a hero. Every movement skill is required; attacks are optional.</summary>
public sealed class HeroStateMachineBuilder(StateContext context, SpawnState spawn) : StateMachineBuilder(context, spawn)
{
    /// <summary>Null takes the plain skill state.</summary>
    public SkillState? SkillState { get; init; }

    protected override State CreateRunState() => Decorate(new RunState(Context, ForwardMove, Loadout.GetBackwardMove()));

    protected override void DefineStates()
    {
        // With a Level, a missing dash of that level throws; the jumps and the fall below are read
        // without regard to Level.
        var dash =
            Level == null
                ? DefineDash(Loadout.GetForwardDash(), Loadout.GetAirDash())
                : DefineDash(RequireOfLevel(Loadout.ForwardDashes, "ForwardDash"), RequireOfLevel(Loadout.AirDashes, "airDash"));
        DefineAirStates(new(Loadout.GetJump(), Loadout.Get2ndJump(), Loadout.GetSuperJump(), Loadout.GetFall()));
        // Death alone wraps this state and the next; neither gets a SkillDecorator or a
        // SkillModifierDecorator.
        Define(new DieDecorator(SkillState ?? new(Context, transitToFallStateAtMidAir: true), Context), [StateName.FALL, .. Interruptions]);
        Define(new DieDecorator(new SkillModifierState(Context), Context), [.. Interruptions]);
        DefineDashAttacks();
        DefineJumpAttacks(isLooping: true);
        DefineComboAttacks(dash, DefineChargeAttacks());
    }

    private void DefineDashAttacks()
    {
        foreach (var (style, attacks) in Loadout.GetDashAtksByStyle())
        {
            // Two attacks in style 2 run DashAttack12, DashAttack22, then ComboAttack12.
            var afterLast = StateName.Attack(StateName.COMBO_ATTACK, 1, style);
            foreach (var (name, next, attack) in Chain(StateName.DASH_ATTACK, style, attacks, afterLast))
                DefineDashAttack(name, attack, next);
        }
    }

    private Dictionary<int, ChargeAttackState> DefineChargeAttacks()
    {
        var statesByStyle = new Dictionary<int, ChargeAttackState>();
        foreach (var (style, attack) in Loadout.GetChargeAttackByStyle())
        {
            // Kept undecorated for the combo attacks, which take a ChargeAttackState; the machine
            // gets the decorated one.
            statesByStyle[style] = new(Context, StateName.Attack(StateName.CHARGE_ATTACK, 1, style), attack);
            Define(Decorate(statesByStyle[style]), [StateName.FALL, .. Interruptions]);
        }
        return statesByStyle;
    }
}
