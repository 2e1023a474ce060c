namespace Vitrail.Lobby;

/// <summary>Points new players at the weapon-switch button.</summary>
public sealed class RemindClickSwitchWeapon : Component
{
    public void ForceActive(bool isActive) => throw NotBuilt.Yet();
}
