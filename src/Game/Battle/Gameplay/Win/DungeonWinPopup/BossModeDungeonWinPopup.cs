namespace Vitrail.Battle;

/// <summary>Closes a won boss trial. <see cref="PlayDungeonWinEffectCmd"/> has claimed its rewards.</summary>
public sealed class BossModeDungeonWinPopup : DungeonWinPopup
{
    protected override string PlaceName => WorldMapUtils.GetMapNameLocalization(DungeonId);

    protected override void Present(DungeonWinParameter parameter)
    {
        HoldButtons();
        starNoRuleContainer!.Show(
            DungeonWinStarNoRuleContainer.MaxWinStar,
            () => userInfoContainer!.Show(() => dungeonWinRewardContainer.Show(ReleaseButtons))
        );
    }
}
