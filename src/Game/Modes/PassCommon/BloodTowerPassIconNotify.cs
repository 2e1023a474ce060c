namespace Vitrail.Modes;

public sealed class BloodTowerPassIconNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() =>
        new BloodTowerPass(Hero, ConfigManager) is { Data.IsExist: true } pass && (pass.HasRewardToClaim || pass.HasQuestToClaim);
}
