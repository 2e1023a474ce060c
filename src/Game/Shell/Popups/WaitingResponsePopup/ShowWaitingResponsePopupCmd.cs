namespace Vitrail.Shell;

public sealed class ShowWaitingResponsePopupParameter : AbsShowPopupParameter
{
    /// <summary>Without the short delay.</summary>
    public bool Instance { get; init; }

    /// <summary>The minimum seconds that it stays once it has appeared.</summary>
    public float MinTimeToShow { get; init; } = 0.2f;

    /// <summary>Counts down the seconds.</summary>
    public bool ShowTimeout { get; init; }

    /// <summary>In seconds.</summary>
    public float Timeout { get; init; } = WaitResponseManager.TIMEOUT;
}

/// <summary>Covers the screen until <see cref="HideWaitingResponsePopupSignal"/>.</summary>
public sealed class ShowWaitingResponsePopupSignal : Signal<ShowWaitingResponsePopupParameter>;

/// <summary>The response has arrived.</summary>
public sealed class HideWaitingResponsePopupSignal : Signal;

public sealed class ShowWaitingResponsePopupCmd : AbsShowPopupCmd<WaitingResponsePopup, ShowWaitingResponsePopupParameter>
{
    protected override string GetAssetPath() => AssetPaths.WAITING_RESPONSE_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_5;
}
