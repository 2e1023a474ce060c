/*
 * Stores a chosen display name. The signal's string arrives as DisplayName, and the command writes
 * it to the hero without checking it.
 */
namespace Vitrail.Lobby;

public sealed class ChangeDisplayNameSignal : Signal<string>;

public sealed class ChangeDisplayNameCmd : Command
{
    [Inject]
    private string DisplayName { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private SaveAndLoadController SaveAndLoadController { get; set; }

    public override void Execute()
    {
        Hero.displayName = DisplayName;
        // Saves after the assignment, so that the new name is included.
        SaveAndLoadController.Save();
    }
}
