/*
 * Separates the request to open or close a gate from the way it is done. Open and Close check the
 * seal before calling the subclass's OnOpen or OnClose, so subclasses need no check of their own.
 */
namespace Vitrail.Battle.Dungeons;

/// <summary>Opens and closes the way between two stages until it is sealed.</summary>
public abstract class GateController
{
    public abstract bool IsOpened { get; }
    public abstract bool IsClosed { get; }
    public abstract bool IsOpening { get; }
    public abstract bool IsClosing { get; }
    public bool IsSealed { get; private set; }

    public abstract void Update(float dt);

    public void Open()
    {
        if (IsSealed)
            throw new InvalidOperationException("Gate is sealed, cannot open");
        OnOpen();
    }

    public void Close()
    {
        if (IsSealed)
            throw new InvalidOperationException("Gate is sealed, cannot close");
        OnClose();
    }

    /// <summary>
    /// Permanent, and leaves the gate's open or closed state as it is.
    /// </summary>
    public void Seal() => IsSealed = true;

    protected abstract void OnOpen();

    protected abstract void OnClose();
}
