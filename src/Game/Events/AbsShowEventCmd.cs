namespace Vitrail.Events;

/// <summary>Opens the screen of an event once the server has sent its details.</summary>
public abstract class AbsShowEventCmd : AbsShowPopupCmd
{
    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected UserData UserData { get; private set; }

    /// <summary>The player has gone on without the reply, so it must open nothing.</summary>
    protected bool HasTimeout { get; private set; }

    protected ServerRequest Request => ServerRequest.Claim with { OnTimeout = () => HasTimeout = true };

    protected override CameraGroup GetCamera() => CameraGroup.UI_2;
}
