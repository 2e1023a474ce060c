namespace Vitrail.Events;

/// <summary>A bundle's artwork: a heap of the event's tokens and tickets that grows with the bundle's place in the list.</summary>
public sealed class BundleHeap : Component
{
    private const int PieceSize = 62,
        Smallest = 2,
        Growth = 2;

    /// <summary>From the back to the front; the smallest heap has the last pieces.</summary>
    private static readonly (int X, int Y, int Angle)[] Places =
    [
        (0, 48, 8),
        (-34, 38, 24),
        (36, 36, -20),
        (0, 18, -6),
        (-44, 2, 14),
        (44, 0, -26),
        (-42, -42, -12),
        (42, -42, 16),
        (20, -14, -14),
        (-16, -26, 10),
    ];

    [Child]
    private readonly List<Sprite> pieces;

    public static SceneObject Build(string name) =>
        Kit.Group(name).With(Kit.Group("pieces").With(Places.Select(Piece))).With(new BundleHeap());

    public void Show(IReadOnlyList<AbsRewardLogic> rewards, int rank, CharacterId heroId, ConfigManager configManager)
    {
        for (var i = 0; i < pieces.Count; i++)
        {
            var piece = pieces[^(i + 1)];
            piece.Owner.Active = rewards.Count > 0 && i < Smallest + Growth * rank;
            if (!piece.Owner.Active)
                continue;
            var reward = rewards[i % rewards.Count];
            piece.Show(reward.AtlasName(), reward.IconName(heroId, configManager));
            piece.FitInto(PieceSize, PieceSize);
        }
    }

    private static SceneObject Piece((int X, int Y, int Angle) place)
    {
        var piece = Kit.Icon("piece", "gift", PieceSize).At(place.X, place.Y);
        piece.Transform.LocalEuler = new(0, 0, place.Angle);
        return piece;
    }
}
