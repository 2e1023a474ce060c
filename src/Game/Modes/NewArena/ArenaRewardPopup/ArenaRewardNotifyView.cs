namespace Vitrail.Modes;

/// <summary>Shows its red dot while the daily reward is unclaimed.</summary>
public sealed class ArenaRewardNotifyView : View
{
    [Child("icon_notify")]
    private readonly SceneObject notify;

    [Inject]
    private MainCharacterData Hero { get; set; }

    protected override void OnFrame() => notify.Active = registeredWithContext && !Hero.newArenaData.HasClaimReward();
}
