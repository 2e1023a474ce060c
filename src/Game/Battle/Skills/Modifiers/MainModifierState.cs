namespace Vitrail.Battle;

/// <summary>Where control has its carrier.</summary>
public enum MainModifierState
{
    Air = 0,
    Ground = 1,
    Grab = 2,
}
