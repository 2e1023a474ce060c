/*
 * Lets other code hide the open world map or change its difficulty without a reference to the
 * popup: the mediator passes both signals on to the view's own methods.
 */
namespace Vitrail.Lobby;

public sealed class HideWorldMapPopupSignal : Signal;

public sealed class ChangeAdventureDifficultySignal : Signal<Difficulty>;

public sealed class WorldMapPopupMediator : Mediator<WorldmapPopup>
{
    [Inject]
    private HideWorldMapPopupSignal HideWorldMapPopupSignal { get; set; }

    [Inject]
    private ChangeAdventureDifficultySignal ChangeAdventureDifficultySignal { get; set; }

    protected override void OnRegister()
    {
        Listen(HideWorldMapPopupSignal, view.Hide);
        Listen(ChangeAdventureDifficultySignal, view.ChangeDifficulty);
    }
}
