/*
 * Reports to the metrics how players use the adventure's difficulty drop-down. WorldmapPopup
 * dispatches one signal when the list is opened and another when a difficulty is picked;
 * WorldMapBindingConfig ties each to its command here, which changes no game state.
 */
namespace Vitrail.Lobby;

public sealed class OnClickButtonDifficultyInAdventureModeSignal : Signal;

public sealed class OnSelectDifficultyInAdventureModeSignal : Signal<Difficulty>;

public sealed class OnClickButtonDifficultyInAdventureModeCmd : Command
{
    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    public override void Execute()
    {
        DLog.Log("click adventure");
        Metrics.Coreloop.SendTapButtonAdvDifficulty(Hero);
    }
}

public sealed class OnSelectDifficultyInAdventureModeCmd : Command
{
    [Inject]
    private Difficulty Difficulty { get; set; }

    [Inject]
    private Metrics Metrics { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    public override void Execute() => Metrics.Coreloop.SendSelectAdvDifficulty(Hero, Difficulty);
}
