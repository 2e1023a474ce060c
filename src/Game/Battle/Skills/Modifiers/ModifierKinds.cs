namespace Vitrail.Battle;

/// <summary>Main: makes the state of the combatant. Sub: was added on top of a stronger state.</summary>
public enum ModifierAttachType
{
    Main = 0,
    Sub = 1,
}

/// <summary>Who gets a modifier: the caster or the combatant that was hit.</summary>
public enum Target
{
    Self = 0,
    Target = 1,
}

/// <summary>What ends a modifier.</summary>
public enum LifetimeType
{
    Duration = 0,
    ParentSkill = 1,
    Unpredictable = 2,
}

/// <summary>The transitions of a knocked-down body that can be blended.</summary>
public enum AnimationMix
{
    UpperToFallLoop = 0,
    FallLoopToLie = 1,
    LieToLieLoop = 2,
    LieLoopToIdle = 3,
}
