namespace Vitrail.Battle;

/// <summary>The machine of a boss with three stances, each with the move skills of its own level.</summary>
public sealed class SwappableMonsterStateMachine(StateContext context)
    : StanceStateMachine(
        ForEachStance(context, (level, spawn) => new MonsterStateMachineBuilder(context.ForStance([]), spawn) { Level = level })
    )
{
    private const int Offensive = 1;
    private const int Defensive = 2;
    private const int FreeStyle = 3;

    public void ChangeToOffensive() => ChangeToStance(Offensive);

    public void ChangeToDefensive() => ChangeToStance(Defensive);

    public void ChangeToFreeStyle() => ChangeToStance(FreeStyle);

    public void Swap() => ChangeToStance(CurrentStance == Offensive ? Defensive : Offensive);
}
