/*
 * Notifies while the hero's tower pass has a reward or quest to claim.
 */
namespace Vitrail.Modes;

public sealed class BloodTowerPassIconNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() => new BloodTowerPass(Hero, ConfigManager).HasNews;
}
