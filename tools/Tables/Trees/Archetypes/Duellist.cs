using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>A hero as the arena's opponent: it also dodges, heals, gets up early and switches weapons. Beaten, it waits for the finishing move.</summary>
public sealed record Duellist : Melee
{
    private const string DodgeKey = "dodge";
    private const string SwitchKey = "switch";
    private const float ThreatDistance = 4;
    private const float HealBelow = 0.4f;

    /// <summary>Above the last health that the damage rules leave even to the weakest hero.</summary>
    private const float BeatenHealth = 0.05f;

    public Duellist(params Attack[] attacks) : base(attacks)
    {
        (Pause, TurnDelay) = (new(0.4f, 1.1f), new(0.1f, 0.25f));
        Reactions =
        [
            new(() => HealthAtMost(BeatenHealth), () => All(new GuardBreak { enableDieSystem = true, enableFatalityArena = true }, new Holder())),
            new(() => All(new DownedCondition(), new CanUseRecoverySkill()), () => new RecoveryAction()),
        ];
    }

    /// <summary>The chance to dash through an attack, 0 to 1.</summary>
    public float DodgeChance { get; init; } = 0.4f;

    protected override IEnumerable<AINode> WhenFree() =>
        [All(HealthAtMost(HealBelow), new CanUseHealingSkill(), new HealingAction()), .. base.WhenFree()];

    protected override IEnumerable<AINode> Moves()
    {
        // The roll is inside the cooldown, so that one attack gets one chance and not one in every frame.
        var dash = All(new RateCondition { rate = DodgeChance }, new ChangeFaceToTarget(), For(0.3f, new DashAction()));
        var dodge = All(IsReady(DodgeKey), TargetWithin(ThreatDistance), Attacking<TargetInStateCondition>(), Try(dash).With(Cooldown(DodgeKey, new(1.5f, 2.5f))));
        FloatRange switchSeconds = new(6, 11);
        var swap = new SwitchWeapon().With(CooldownFromStart(SwitchKey, switchSeconds), Cooldown(SwitchKey, switchSeconds));
        return [dodge, All(IsReady(SwitchKey), new CanSwitchWeapon(), swap), .. base.Moves()];
    }
}
