namespace Vitrail.Lobby;

/// <summary>Points new players at the companion's button.</summary>
public sealed class RemindClickAeon : Component
{
    public void ForceActive(bool isActive) => throw NotBuilt.Yet();
}
