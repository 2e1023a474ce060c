namespace Vitrail.Battle;

/// <summary>Marks an effect template for special treatment by modifiers.</summary>
public sealed class VfxTag : Component
{
    public enum Tag
    {
        /// <summary>Announces a modifier: outlives it, and is skipped when it only renews one of its type.</summary>
        Startup = 0,
    }

    public Tag tag { get; set; }
}
