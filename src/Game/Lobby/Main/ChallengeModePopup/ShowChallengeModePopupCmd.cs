namespace Vitrail.Lobby;

public sealed class ShowChallengeModePopupSignal : Signal;

public sealed class ShowChallengeModePopupCmd : AbsShowPopupCmd
{
    public const string TemplatePath = "UIPrefabs/Lobby/ChallengeModePopup";

    [Inject]
    private GetChallengeMetaDataSignal GetChallengeMetaDataSignal { get; set; }

    public override void Execute()
    {
        GetInstance<ChallengeModePopup>()?.ShowPopup(new EmptyShowPopupParameter());
        GetChallengeMetaDataSignal.Dispatch();
    }

    protected override string GetAssetPath() => TemplatePath;

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
