namespace Vitrail.Lobby;

/// <summary>Returns to the world map from a full screen that was opened over it.</summary>
public sealed class ReShowWorldMapPopupSignal : Signal;

public sealed class ReShowWorldMapPopupCmd : Command
{
    [Inject]
    private ShowWorldMapPopupSignal ShowWorldMapPopupSignal { get; set; }

    public override void Execute()
    {
        if (InjectionBinder.Find<WorldmapPopup>() is not { IsAlive: false })
            ShowWorldMapPopupSignal.Dispatch(new(ShowWorldMapType.CurrentNode, showInfo: false, InjectionBinder));
    }
}
