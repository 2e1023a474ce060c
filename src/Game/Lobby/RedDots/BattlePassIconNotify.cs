namespace Vitrail.Lobby;

/// <summary>A new season begins with the first look at it, which opens its first level.</summary>
public sealed class BattlePassIconNotify : AbsHeroIconNotify
{
    protected override bool IsNotify() =>
        !Hero.battlePass.IsSeasonAt(TimeUtils.CurrentServerTimeInSeconds())
        || BattlePassUtils.HasQuestToClaim(Hero.battlePass)
        || BattlePassUtils.HasRewardToClaim(Hero.battlePass, ConfigManager.GetConfig<BattlePassConfig>());
}
