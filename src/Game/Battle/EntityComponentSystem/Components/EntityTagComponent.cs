/*
 * Keeps an entity's tags as bit flags, so that it can have several at once.
 */
namespace Vitrail.Battle;

public sealed class EntityTagComponent : IComponent
{
    public EntityTag EntityTag { get; private set; } = EntityTag.None;

    public bool IsBoss => Has(EntityTag.Boss);
    public bool IsMainCharacter => Has(EntityTag.MainCharacter);
    public bool IsPet => Has(EntityTag.Pet);
    public bool IsPlayer2 => Has(EntityTag.Player2);

    public void AddTag(EntityTag tag) => EntityTag |= tag;

    /// <summary>Takes the flags away if all of them are set.</summary>
    public void RemoveTag(EntityTag tag)
    {
        if (Has(tag))
            EntityTag &= ~tag;
    }

    /// <summary>
    /// Needs every bit of the tag. If only one of two flags is set this is false, and RemoveTag
    /// then removes neither.
    /// </summary>
    private bool Has(EntityTag tag) => (EntityTag & tag) == tag;
}
