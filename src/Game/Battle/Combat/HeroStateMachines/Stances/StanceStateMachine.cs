namespace Vitrail.Battle;

/// <summary>Holds one complete machine for each of three stances and steps the current one. The others keep their history.</summary>
public abstract class StanceStateMachine : HeroStateMachine
{
    private readonly StateContext[] stances;

    /// <param name="builders">One for each stance; the first stance starts as the current one.</param>
    protected StanceStateMachine(StateMachineBuilder[] builders)
        : base(builders[0])
    {
        stances = [Context, .. builders.Skip(1).Select(builder => builder.Build())];
        ChangeToStance(1);
    }

    /// <summary>1 to 3.</summary>
    public int CurrentStance => Array.IndexOf(stances, Context) + 1;

    public override void SetDebug(bool value)
    {
        foreach (var stance in stances)
            stance.Machine.Debug = value;
    }

    /// <summary>Neither exits nor enters a state. A number that names no stance changes nothing.</summary>
    public void ChangeToStance(int number)
    {
        if (number < 1 || number > stances.Length)
            return;
        Context = stances[number - 1];
        foreach (var stance in stances)
            stance.IsActive = stance == Context;
    }

    protected static StateMachineBuilder[] ForEachStance(StateContext context, Func<int, SpawnState, StateMachineBuilder> createBuilder)
    {
        var spawn = new SpawnState(context);
        return [createBuilder(1, spawn), createBuilder(2, spawn), createBuilder(3, spawn)];
    }
}
