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
        HideWorldMapPopupSignal.AddListener(view.Hide);
        ChangeAdventureDifficultySignal.AddListener(view.ChangeDifficulty);
    }

    protected override void OnRemove()
    {
        HideWorldMapPopupSignal.RemoveListener(view.Hide);
        ChangeAdventureDifficultySignal.RemoveListener(view.ChangeDifficulty);
    }
}
