namespace Vitrail.Battle;

/// <summary>What happens when a modifier meets a combatant that is already under control.</summary>
public enum InteractionActionType
{
    OverrideMainModifier = 0,
    PlayAnimation = 1,
    Vibrate = 2,
    DoNothing = 3,
    Jump = 4,
    Dash = 5,
    IncreaseLyingDuration = 6,
}
