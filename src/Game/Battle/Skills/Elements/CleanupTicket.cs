/*
 * Obtains a ticket from the entity's cleanup component on construction and gives it back on
 * Interrupt.
 */
namespace Vitrail.Battle;

/// <summary>Keeps an entity in the world until the skill ends.</summary>
public sealed class CleanupTicket : Loopable
{
    private readonly CleanupComponent cleanup;
    private readonly int ticket;

    public CleanupTicket(Entity entity)
    {
        cleanup = entity.GetComponent<CleanupComponent>()!;
        ticket = cleanup.Obtain();
    }

    /// <summary>
    /// Never finishes by itself, so the ticket is held until Interrupt.
    /// </summary>
    public bool IsFinished => false;
    public bool EndsWithSkill => true;

    public void Update(float dt) { }

    public void LateUpdate(float dt) { }

    public void Interrupt() => cleanup.Consume(ticket);
}
