namespace Vitrail.Battle.ModifierConfigs;

/// <summary>One action of an interaction rule. Distances are units, times seconds.</summary>
public abstract class ActionDetails(InteractionActionType type)
{
    public string actionType = type.ToString();

    public InteractionActionType ShowActionType() => actionType.Parse<InteractionActionType>();
}

/// <summary>The incoming modifier removes the main one and takes its place.</summary>
public sealed class OverrideMainModifierActionDetails() : ActionDetails(InteractionActionType.OverrideMainModifier);

/// <summary>The incoming modifier is dropped.</summary>
public sealed class DoNothingActionDetails() : ActionDetails(InteractionActionType.DoNothing);

/// <summary>The combatant stays down for the duration of the incoming stun.</summary>
public sealed class IncreaseLyingDurationDetails() : ActionDetails(InteractionActionType.IncreaseLyingDuration);

public sealed class PlayAnimationActionDetails() : ActionDetails(InteractionActionType.PlayAnimation)
{
    public string name = "";
    public int startFrame;
}

public sealed class VibrateActionDetails() : ActionDetails(InteractionActionType.Vibrate)
{
    public float xAmplitude;
    public int frequency;
    public float duration;
    public bool shouldDecay;
    public float decayConstant;
}

public sealed class JumpActionDetails() : ActionDetails(InteractionActionType.Jump)
{
    public float height;
    public float timeToPeak;
    public float timeToGround;
    public float timeToFloat;
    public float distance;
}

public sealed class DashActionDetails() : ActionDetails(InteractionActionType.Dash)
{
    public float distance;
    public float duration;
    public bool constantSpeed;
}
