namespace Vitrail.Battle;

public static class ThrowModifiers
{
    /// <summary>Whether the modifier takes its carrier off its feet.</summary>
    public static bool IsThrow(this Modifier modifier) =>
        modifier.Type is ModifierType.Launcher or ModifierType.Blast or ModifierType.Knockdown or ModifierType.Ragdoll;
}
