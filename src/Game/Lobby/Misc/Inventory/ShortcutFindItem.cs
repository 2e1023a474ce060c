/*
 * Only scopes a nested enum and has no state or behaviour.
 */
namespace Vitrail.Lobby;

public class ShortcutFindItem
{
    public enum FindItemType { PET = 0, INVENTORY = 1, PICK_ITEM_EVOLVE = 2, COSTUME = 3 }
}
