/*
 * Follows the controlled entity by its unique id. The constructor listens for new entities, and
 * one created with the awaited id is stored without telling the listeners. ControlEntity sets
 * entity and id together and then notifies them.
 */
namespace Vitrail.Battle;

/// <summary>Knows which entity a player controls and tells the on-screen controls when that changes.</summary>
public sealed class PlayerController
{
    private readonly List<PlayerControlListener> playerControlListeners = [];

    public PlayerController(int playerControllerId, uint uidOfEntityToControl, PromiseWorld world)
    {
        PlayerControllerId = playerControllerId;
        UidOfEntityToControl = uidOfEntityToControl;
        world.EntityCreationEventHandler += OnEntityCreation;
    }

    public int PlayerControllerId { get; }
    public uint UidOfEntityToControl { get; private set; }

    /// <summary>Null until the entity has been created.</summary>
    public Entity? EntityToControl { get; private set; }

    /// <summary>
    /// Null is ignored, so the previous entity stays under control.
    /// </summary>
    public void ControlEntity(Entity? entity)
    {
        if (entity == null)
            return;

        (EntityToControl, UidOfEntityToControl) = (entity, (uint)entity.UniqueId);
        // The loop runs over a copy, so a listener may register another one meanwhile; the
        // newcomer hears of the next change.
        foreach (var listener in playerControlListeners.ToArray())
        {
            // An exception is logged per listener, so that the remaining ones are still told.
            try
            {
                listener.OnControlEntityChanged(entity);
            }
            catch (Exception error)
            {
                DLog.LogException(error);
            }
        }
    }

    /// <summary>
    /// A new listener is not told of the entity that is already controlled.
    /// </summary>
    public void ListenToControlEntityChangedEvent(PlayerControlListener? listener)
    {
        if (listener != null)
            playerControlListeners.Add(listener);
    }

    private void OnEntityCreation(object? sender, EntityCreationEventArg creation)
    {
        if (creation.Entity.UniqueId == UidOfEntityToControl)
            EntityToControl = creation.Entity;
    }
}

public interface PlayerControlListener
{
    void OnControlEntityChanged(Entity entity);
}
