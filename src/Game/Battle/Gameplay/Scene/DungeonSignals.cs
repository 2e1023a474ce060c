namespace Vitrail.Battle;

/// <summary>The controlled hero has been created.</summary>
public sealed class OnAttachEntityToControlSignal : Signal<Entity>;

public sealed class OnDropItemSignal : Signal<AbsRewardLogic>;

public sealed class OnWinSignal : Signal;

public sealed class OnLoseSignal : Signal;

public sealed class PauseDungeonLogicSignal : Signal;

public sealed class UnPauseDungeonLogicSignal : Signal;

/// <summary>Carries a callback that runs after the attempt, whatever its outcome.</summary>
public sealed class ResurrectSignal : Signal<Action>;

/// <summary>Carries true to lock the hero's input and all AI, false to release them.</summary>
public sealed class DisableInputAndAISignal : Signal<bool>;

/// <summary>Carries the boss.</summary>
public sealed class PlayBossAppearEffectSignal : Signal<Entity>;

/// <summary>Carries the name of the behaviour and its aggressiveness.</summary>
public sealed class SpawnMonsterByAIBehaviourSignal : Signal<string, float>;

public sealed class ToggleEntityDevSignal : Signal<bool, DevToolToggleEntityType>;

public sealed class ToggleTerrainDevSignal : Signal<bool>;

public sealed class ToggleDungeonUISignal : Signal<bool, DevToolToggleUIGameplayType>;
