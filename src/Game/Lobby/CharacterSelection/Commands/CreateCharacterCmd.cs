/*
 * Unlocks a hero and, if the player has no record of it, creates one, names it, adds it to the
 * user data and saves.
 */
namespace Vitrail.Lobby;

/// <summary>Creates a hero under a display name and plays with it.</summary>
public sealed class CreateCharacterSignal : Signal<Character, string>;

public sealed class CreateCharacterCmd : Command
{
    [Inject]
    private Character Character { get; set; }

    [Inject]
    private string DisplayName { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        UserData.SetUnlockCharacter(Character);
        // An existing hero keeps its progress and display name; running the command twice adds no
        // duplicate.
        if (UserDataUtils.GetMainCharacterData(UserData, Character) != null)
            return;
        var hero = UserDataUtils.CreateCharacter(Character.ToInt(), 1, ConfigManager);
        // Set before the save so that the name is stored with the hero.
        hero.displayName = DisplayName;
        UserData.AddNewChar(hero);
        SaveAndLoadController.SaveFrame();
    }
}
