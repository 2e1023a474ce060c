/*
 * Tells the background which screen it serves, which decides framing and model.
 */
namespace Vitrail.Lobby;

public enum UIContext
{
    Main = 0,
    WorldMap = 1,
    DungeonWin = 2,
    Inventory = 3,
    PetPopup = 4,
    CharacterSelection = 5,
    CostumePopup = 6,
    AchievementPopup = 7,
}
