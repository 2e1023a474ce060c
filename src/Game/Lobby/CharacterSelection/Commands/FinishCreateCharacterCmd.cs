/*
 * Switches play to a hero that has just been created, then reports its initial status.
 */
namespace Vitrail.Lobby;

public sealed class FinishCreateCharacterCmd : Command
{
    [Inject]
    private Character Character { get; set; }

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private PlayGameWithCharacterSignal PlayGameWithCharacterSignal { get; set; }

    public override void Execute()
    {
        // The hero must have a record by now, which CreateCharacterCmd adds;
        // PlayGameWithCharacterCmd throws without one.
        var hero = UserDataUtils.GetMainCharacterData(UserData, Character)!;
        PlayGameWithCharacterSignal.Dispatch(Character);
        Metrics.General.SendGeneralInitialStatus(hero, ConfigManager);
    }
}
