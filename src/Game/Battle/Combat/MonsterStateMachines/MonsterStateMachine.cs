namespace Vitrail.Battle;

/// <summary>The machine of monsters, bosses and pets.</summary>
public sealed class MonsterStateMachine(StateContext context)
    : HeroStateMachine(new MonsterStateMachineBuilder(context, new SpawnState(context)));
