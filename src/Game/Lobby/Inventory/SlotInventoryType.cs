namespace Vitrail.Lobby;

public enum SlotInventoryType
{
    Pet = 0,
    Equipment = 1,
}
