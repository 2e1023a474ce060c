/*
 * Shows one level of the pass as its number and two rewards, each painted by its own
 * PassRewardView. CanClaim reads both statuses live, and PassShopLayoutController uses it to pick
 * the row to scroll to.
 */
namespace Vitrail.Economy;

/// <summary>One level of the pass with its two rewards.</summary>
public sealed class PassShopItemView : View
{
    [Child]
    private readonly Label lbLevel;

    [Child]
    private readonly PassRewardView normal;

    [Child]
    private readonly PassRewardView premium;

    /// <summary>
    /// LevelPassUtils.StatusOf tests Claimed first, then Lock, then CantClaim, so a level not yet
    /// reached in an unbought tier reads Lock.
    /// </summary>
    public enum Status
    {
        Available = 0,
        Lock = 1,
        CantClaim = 2,
        Claimed = 3,
    }

    public bool CanClaim => normal.Status == Status.Available || premium.Status == Status.Available;

    [Inject]
    private MainCharacterData Hero { get; set; }

    public void Show(int level)
    {
        Owner.Name = $"level_{level}";
        lbLevel.Text = $"{level}";
        lbLevel.Color = Hero.level >= level ? Look.Growth : Look.Pale;
        normal.Show(level, isNormal: true);
        premium.Show(level, isNormal: false);
    }
}
