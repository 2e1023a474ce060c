using static Vitrail.Battle.AI.Authoring.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>A hero's combo. It taps the button, because holding it would make a charge attack.</summary>
/// <param name="Range">With a curved weapon.</param>
public sealed record WeaponCombo(float Range, float StraightRange, float GreatRange, float Cooldown) : Attack(Range, Cooldown)
{
    private const float PressSeconds = 0.11f;
    private const float ReleaseSeconds = 0.04f;

    /// <summary>A blow pushes the target away, and the next one steps after it.</summary>
    private const float StepRange = 0.8f;

    private static readonly FloatRange Taps = new(6, 10);

    public override IEnumerable<AINode> Conditions(Archetype owner) => [IsInReach(owner, 0)];

    public override AINode Perform(Archetype owner)
    {
        var canGoOn = new CanInputCondition { allowInputWhenComboAttack = true };
        var turn = FirstOf(Not(Duellist.StandsFirm()), new ChangeFaceToTarget());
        var tap = All(canGoOn, turn, IsInReach(owner, StepRange), For(PressSeconds, new ComboAttack()), Delay(ReleaseSeconds));
        return Try(new Repeat { repeatCount = Between(Taps), child = tap });
    }

    private TargetInRangeByStyle IsInReach(Archetype owner, float step) => new()
    {
        checkInFrontOf = true,
        playStyle1 = Box(0, Range + step, owner.Heights),
        playStyle2 = Box(0, StraightRange + step, owner.Heights),
        playStyle3 = Box(0, GreatRange + step, owner.Heights),
    };
}
