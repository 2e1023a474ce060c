namespace Vitrail.Battle;

public sealed class EntityTagComponent : IComponent
{
    public EntityTag EntityTag { get; private set; } = EntityTag.None;

    public bool IsBoss => EntityTag.HasFlag(EntityTag.Boss);
    public bool IsMainCharacter => EntityTag.HasFlag(EntityTag.MainCharacter);
    public bool IsPet => EntityTag.HasFlag(EntityTag.Pet);
    public bool IsPlayer2 => EntityTag.HasFlag(EntityTag.Player2);

    public void AddTag(EntityTag tag) => EntityTag |= tag;

    /// <summary>Takes the flags away if all of them are set.</summary>
    public void RemoveTag(EntityTag tag)
    {
        if (EntityTag.HasFlag(tag))
            EntityTag &= ~tag;
    }
}
