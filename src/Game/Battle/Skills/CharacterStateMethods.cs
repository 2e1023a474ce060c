namespace Vitrail.Battle;

public static class CharacterStateMethods
{
    public static int Rank(this CharacterState state) => (int)state;

    /// <summary>The state of a rank. Some kinds of control have no state of their own; theirs has a number but no name.</summary>
    public static CharacterState From(int rank) => (CharacterState)rank;

    /// <summary>Whether the combatant is out of control.</summary>
    public static bool IsInputBlocked(this CharacterState state) =>
        state switch
        {
            CharacterState.Stagger
            or CharacterState.Stun
            or CharacterState.Trip
            or CharacterState.Launcher
            or CharacterState.Blast
            or CharacterState.Knockdown
            or CharacterState.Shackle
            or CharacterState.Ragdoll
            or CharacterState.Vanish
            or CharacterState.Death => true,
            _ => false,
        };
}
