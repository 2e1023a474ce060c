namespace Vitrail.Battle;

/// <summary>The player's panel in a duel, with his rank.</summary>
public class MainPvpInfoView : MainInfoView
{
    [Child]
    private readonly ArenaRankView rank;

    /// <summary>Null in a duel that the arena did not arrange; the hero's own data is shown then.</summary>
    protected virtual ArenaCharacterInfo? Info => NewArenaUtils.CharacterBattleInfo?.SelfInfo;

    protected override void Setup(MainCharacterData hero)
    {
        var info = Info;
        lb_level.Text = $"Lv.{info?.level ?? (int)hero.level}";
        lb_name.Text = info?.name ?? hero.displayName;
        avatarContainer.SetAvatarCircle(info?.groupId ?? hero.groupId);
        rank.Owner.Active = info != null;
        if (info != null)
            rank.Show(info.rankName, info.rankTier);
    }
}
