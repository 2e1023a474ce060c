using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>A hero as the arena's opponent: it also dodges, heals, gets up early and switches weapons. Beaten, it waits for the finishing move.</summary>
public sealed record Duellist : Melee
{
    private const string DodgeKey = "dodge";
    private const string RetreatKey = "retreat";
    private const string SwitchKey = "switch";
    private const float ThreatDistance = 3.4f;
    private const float DodgeChance = 0.8f;
    private const float HealBelow = 0.2f;
    private const float DashLength = 3.7f;

    /// <summary>Enough to live through the rest of a combo, after which he breaks down. The finishing move takes it.</summary>
    private const float BeatenHealth = 0.15f;

    /// <summary>Seconds that a person needs to answer what he sees.</summary>
    private static readonly FloatRange Reaction = new(0.25f, 0.4f);

    public Duellist(params Attack[] attacks) : base(attacks)
    {
        (Pause, TurnDelay) = (new(0.45f, 1), new(0.1f, 0.25f));
        Reactions =
        [
            new(() => All(new DownedCondition(), new CanUseRecoverySkill()), () => All(Delay(Reaction), new RecoveryAction()).With(Ready())),
            new(() => All(HealthAtMost(BeatenHealth), new CanInputCondition { allowInputWhenComboAttack = true }), () => All(new GuardBreak { enableDieSystem = true, enableFatalityArena = true }, new Holder())),
            new(() => All(StandsFirm(), Not(IsReady(PauseKey))), () => Try().With(Ready())),
            new(IsUnderAttack, () => Try(Dodge()).With(Cooldown(DodgeKey, new(0.5f, 1.1f)))),
        ];
    }

    /// <summary>He has read the target's attack: he doesn't dodge, but strikes back at once, and turns with each blow.</summary>
    public static StandsFirmCondition StandsFirm() => new();

    protected override IEnumerable<AINode> WhenFree() =>
        [All(HealthAtMost(HealBelow), new CanUseHealingSkill(), new HealingAction()), .. base.WhenFree()];

    /// <summary>It lets a target that lies on the ground get up.</summary>
    protected override IEnumerable<AINode> BeforeAttack() => [Not(IsTargetDown())];

    protected override IEnumerable<AINode> Moves()
    {
        FloatRange switchSeconds = new(6, 11);
        var swap = new SwitchWeapon().With(CooldownFromStart(SwitchKey, switchSeconds), Cooldown(SwitchKey, switchSeconds));
        // With a wall at his back he would only run against it, so he passes the target instead.
        var hasRoom = Not(new NearWallCondition { offset = DashLength / 2, side = Side.InFrontOf });
        var turn = All(new ChangeFaceAwayTarget(), FirstOf(hasRoom, new ChangeFaceToTarget()));
        var retreat = All(IsReady(RetreatKey), Not(IsReady(PauseKey)), TargetWithin(2.6f), Try(Dash(turn)).With(Cooldown(RetreatKey, new(1.5f, 3))));
        var stepBack = new MoveBackward().While(new CanInputConstraint(), AtMost(1.2f));
        var makeRoom = All(IsTargetDown(), Try(FirstOf(
            All(TargetWithin(3.4f), Until(FirstOf(Not(IsTargetDown()), Not(TargetWithin(4.2f))), stepBack)),
            Until(Not(IsTargetDown()), Delay(0.5f)))));
        return [makeRoom, retreat, All(IsReady(SwitchKey), new CanSwitchWeapon(), swap), .. base.Moves()];
    }

    /// <summary>The first blow of a combo is over before a person could answer it.</summary>
    private static Sequence IsUnderAttack() => All(
        Not(StandsFirm()), IsReady(DodgeKey), TargetWithin(ThreatDistance), new CanInputCondition { allowInputWhenComboAttack = true },
        new TargetInStateCondition { checkInComboAttack2 = true, checkInComboAttack3 = true, checkInComboAttack4 = true, checkInComboAttack5 = true });

    /// <summary>The roll is inside the cooldown, so that one attack gets one chance and not one in every frame.</summary>
    private static Sequence Dodge() => All(new RateCondition { rate = DodgeChance }, Dash(new ChangeFaceToTarget()).With(Ready()));

    /// <summary>In the end it faces its target, which may be behind it by then.</summary>
    private static Sequence Dash(AINode turn) => All(turn, For(0.45f, new DashAction()), new ChangeFaceToTarget());

    private static TargetInStateCondition IsTargetDown() => new() { checkInKnockdown = true, checkInBlast = true, checkInLauncher = true };

    /// <summary>Ends the pause between two attacks, to strike back at once.</summary>
    private static SetCooldownService Ready() => Cooldown(PauseKey, 0);
}
