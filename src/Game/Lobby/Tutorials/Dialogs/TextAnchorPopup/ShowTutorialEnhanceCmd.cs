namespace Vitrail.Lobby;

/// <summary>Opens the <see cref="TextAnchorPopup"/>, which stays empty until a <see cref="ShowStepTutorialSignal"/>.</summary>
public sealed class ShowTutorialEnhanceSignal : Signal;

/// <summary>Shows a text, given by its key, on one side of an object.</summary>
public sealed class ShowStepTutorialSignal : Signal<PivotTutorialText, string, Transform>;

public sealed class ShowTutorialEnhanceCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<TextAnchorPopup>()?.ShowPopup(new EmptyShowPopupParameter());

    protected override string GetAssetPath() => AssetPaths.TUTORIAL_HOME;

    protected override CameraGroup GetCamera() => CameraGroup.UI_4;
}
