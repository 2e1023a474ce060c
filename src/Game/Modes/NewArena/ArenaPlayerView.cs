/*
 * Lays out and fills the block of player details that ArenaBattleOppositeView and
 * ArenaLeaderboardView both embed. Build creates the objects under the names of the child fields
 * and attaches the component; Show then overwrites every text and picture from one
 * ArenaCharacterInfo. Since rows are reused for other players, a newly added element must be set
 * in Show as well, or it keeps the previous player's value.
 */
namespace Vitrail.Modes;

/// <summary>A player in a row of a list: face, flag, name, level, power, rank and points.</summary>
public sealed class ArenaPlayerView : Component
{
    /// <summary>
    /// Shared by the avatar and the rank badge. It must fit into ArenaLeaderboardView.RowHeight: 56
    /// of 68 leaves 12 to spare.
    /// </summary>
    private const int IconSize = 56;

    [Child]
    private readonly AvatarContainer avatar;

    [Child]
    private readonly Sprite spCountry;

    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbLevel;

    [Child]
    private readonly Label lbPower;

    [Child]
    private readonly ArenaRankView rankView;

    [Child]
    private readonly Label lbRankName;

    [Child]
    private readonly Label lbPoints;

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Row(
                name,
                AvatarContainer.Build("avatar", IconSize),
                Kit.Column(
                        Kit.Row(Kit.Icon("spCountry", "", 24), Kit.Text("lbName", "", TextLook.Heading, 230, 28, Pivot.Left))
                            .Gap(6)
                            .Align(Pivot.Left),
                        Kit.Row(Kit.Text("lbLevel"), Kit.Text("lbPower", TextLook.Value)).Align(Pivot.Left)
                    )
                    .Gap(0)
                    .Grow(),
                ArenaRankView.Build("rankView", IconSize),
                Kit.Column(Kit.Text("lbRankName", "", TextLook.Strong, 160, 24, Pivot.Left), Kit.Text("lbPoints").Align(Pivot.Left)).Gap(0)
            )
            .Grow()
            .With(new ArenaPlayerView());

    public void Show(ArenaCharacterInfo info)
    {
        avatar.SetAvatarCircle(info.groupId);
        // The flag is written straight into the sprite; countryInfo may be null and is passed on
        // as it is.
        CountryUtilities.GetCountryFlag(info.countryInfo, spCountry);
        lbName.Text = info.name;
        lbLevel.Text = LocalizationText.LevelText($"{info.level}");
        lbPower.Text = $"CP {info.power.ToNumberQuantityFormat()}";
        // The rank appears twice, as a badge here and in words in lbRankName, both from the same
        // name and tier.
        rankView.Show(info.rankName, info.rankTier);
        lbRankName.Text = NewArenaUtils.GetFullRankName(info.rankName, info.rankTier);
        lbPoints.Text = $"{LocalizationText.GetString("ARENA_POINTS")} {info.point}";
    }
}
