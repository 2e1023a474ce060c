/*
 * Pairs a badge sprite with a tier label: Build lays both out in a square, and Show sets them.
 */
namespace Vitrail.Modes;

/// <summary>A rank's badge with its tier.</summary>
public sealed class ArenaRankView : Component
{
    [Child]
    private readonly Sprite spRank;

    [Child]
    private readonly Label lbRank;

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name, int size) =>
        Kit.Group(name, size, size)
            .With(new ArenaRankView())
            .With(Kit.Icon("spRank", "", size), Kit.Text("lbRank", "", TextLook.Strong, size, size).FontSize(Math.Max(14, size * 3 / 10)));

    /// <summary>
    /// The enum's name is part of the sprite's name, so GrandChampion needs badge_grandchampion in
    /// the atlas. The reward popup's tabs use it too.
    /// </summary>
    public static string BadgeOf(ArenaRankName rank) => $"badge_{rank}".ToLowerInvariant();

    public void Show(ArenaRankName rank, int tier)
    {
        spRank.Show(AtlasNames.ATLAS_ELEMENT, BadgeOf(rank));
        lbRank.Text = NewArenaUtils.GetTierName(rank, tier);
    }
}
