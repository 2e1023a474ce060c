namespace Vitrail.Economy;

/// <summary>Shows on each new day until the packs were looked at.</summary>
public sealed class RemoveAdsPackIconNotify : AbsIconNotify
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    protected override float delay => 1.2f;

    protected override bool IsNotify() => AdsInterstitialUtils.ShouldShowNotifyIcon(Hero);
}
