namespace Vitrail.Battle;

/// <summary>What becomes of two modifiers of one kind.</summary>
public enum Meeting
{
    /// <summary>Those of different skills add up or multiply, as their stat does. Of one skill, the strongest holds.</summary>
    AddUp,

    /// <summary>Conditions: regardless of their source, the strongest holds, and the others wait below it.</summary>
    Strongest,

    /// <summary>Movements and looks, of which a body has only one at a time: the latest replaces the others.</summary>
    Latest,
}

public static class ModifierTypeMethods
{
    public static int Rank(this ModifierType type) => (int)type;

    public static Meeting FindMeeting(this ModifierType type) =>
        type switch
        {
            ModifierType.Immune
            or ModifierType.Invisible
            or ModifierType.SuperArmor
            or ModifierType.WeakArmor
            or ModifierType.KnockbackWeight
            or ModifierType.KnockdownWeight
            or ModifierType.HpShield
            or ModifierType.PauseMovement
            or ModifierType.PauseAnimation => Meeting.Strongest,
            ModifierType.LockFrame
            or ModifierType.AdvancedFrame
            or ModifierType.Vibrate
            or ModifierType.Sfx
            or ModifierType.Dash
            or ModifierType.StunBreak
            or ModifierType.HitboxTransform
            or ModifierType.ColliderConfig
            or ModifierType.Scale
            or ModifierType.IkAnimation => Meeting.Latest,
            _ => Meeting.AddUp,
        };
}
