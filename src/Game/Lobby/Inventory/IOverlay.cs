namespace Vitrail.Lobby;

/// <summary>A mark on a cell: a lock, "equipped", "new". Of all that apply, only the one of the highest priority shows.</summary>
public interface IOverlay
{
    bool IsEnable { get; }
    int Priority { get; }

    void OnEnable();
    void OnDisable();
}
