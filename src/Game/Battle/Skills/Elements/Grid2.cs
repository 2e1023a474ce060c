using Vitrail.Foundation.Gizmos;

namespace Vitrail.Battle;

/// <summary>
/// Chooses teleport destinations: random cells of a grid around a point, away from the character's recent positions. Most rules do not
/// apply in the narrow tower.
/// </summary>
/// <param name="blacklistRadius">The minimum distance from earlier positions.</param>
/// <param name="target">The character that <paramref name="preferredSide"/> refers to.</param>
/// <param name="targetRadius">The maximum distance from the target.</param>
public sealed class Grid2(
    int rowCount,
    int columnCount,
    Vector2 size,
    Vector2 relativePosOfCenter,
    (float Left, float Right) stage,
    float blacklistRadius,
    Skills.Character target,
    DungeonId dungeonId,
    TeleportAction.PreferredSide preferredSide,
    float targetRadius
)
{
    private readonly Queue<Vector2> lastNPickedCells = [];
    private readonly bool isRelaxed = dungeonId.IsBloodTowerMode();
    private int n = 2,
        obtainCount;
    private Vector2 startPosition;
    private Func<int, Cell2, bool>? validator;

    /// <summary>Rows count from the bottom, columns from the left, both from 1.</summary>
    public readonly record struct Cell2(int RowOrder, int ColumnOrder, Vector2 WorldPosOfCenter);

    /// <summary>How many places are remembered.</summary>
    public void SetN(int value) => n = value;

    /// <summary>Sets the final check for each cell, which receives the teleport's index.</summary>
    public void SetValidator(Func<int, Cell2, bool> value) => validator = value;

    public Vector2 ObtainFirstTime(Vector2 pivot, Vector2 start)
    {
        startPosition = start;
        DrawBlacklist(start);
        return Pick(pivot);
    }

    public Vector2 Obtain(Vector2 pivot)
    {
        var picked = Pick(pivot);
        if (lastNPickedCells.Count > n)
            lastNPickedCells.Dequeue();
        return picked;
    }

    /// <summary>If no cell passes, the rules are dropped one by one: distance, side, validator.</summary>
    private Vector2 Pick(Vector2 pivot)
    {
        obtainCount++;
        var cells = Cells(pivot).ToList();
        var valid = cells.Where(cell => validator?.Invoke(obtainCount, cell) != false).Select(cell => cell.WorldPosOfCenter).ToList();
        var onSide = valid.FindAll(IsOnSide);
        var picked =
            Draw(onSide.FindAll(IsFresh))
            ?? Draw(onSide)
            ?? Draw(valid)
            ?? cells.Select(cell => cell.WorldPosOfCenter).DefaultIfEmpty(pivot).MinBy(center => (center - pivot).LengthSquared);
        lastNPickedCells.Enqueue(picked);
        DrawBlacklist(picked);
        return picked;
    }

    private static Vector2? Draw(List<Vector2> candidates) =>
        candidates.Count == 0 ? null : candidates[BattleUtils.RandomRange(0, candidates.Count)];

    /// <summary>The grid stays within the stage; one that is wider ends at its right.</summary>
    private IEnumerable<Cell2> Cells(Vector2 pivot)
    {
        var corner = pivot + relativePosOfCenter - size / 2;
        corner.X = MathF.Min(MathF.Max(corner.X, stage.Left), stage.Right - size.X);
        GizmosDrawer.Instance.AddRequest(new(new GridShape(Color.White, corner, size, rowCount, columnCount), 2));
        var cell = new Vector2(size.X / columnCount, size.Y / rowCount);
        for (var row = 1; row <= rowCount; row++)
        for (var column = 1; column <= columnCount; column++)
            yield return new(row, column, corner + cell * new Vector2(column - 0.5f, row - 0.5f));
    }

    private void DrawBlacklist(Vector2 center)
    {
        const float seconds = 0.7f;
        GizmosDrawer.Instance.AddRequest(new(new SphereShape(blacklistRadius, center, new(1, 0, 0), seconds), seconds));
    }

    private bool IsFresh(Vector2 place) =>
        obtainCount switch
        {
            1 => isRelaxed || !IsNear(place, startPosition),
            2 => !lastNPickedCells.Take(1).Any(picked => IsNear(place, picked)) && (isRelaxed || !IsNear(place, startPosition)),
            _ => isRelaxed || !lastNPickedCells.Any(picked => IsNear(place, picked)),
        };

    private bool IsNear(Vector2 place, Vector2 other) => (place - other).LengthSquared < blacklistRadius * blacklistRadius;

    private bool IsOnSide(Vector2 place)
    {
        if (isRelaxed)
            return true;
        var away = place - (Vector2)target.Position;
        if (away.Length > targetRadius)
            return false;
        var isInFront = away.X >= 0 == target.FacingDirection.ToNormalizedVector2().X >= 0;
        return preferredSide == TeleportAction.PreferredSide.Any || isInFront == (preferredSide == TeleportAction.PreferredSide.Front);
    }
}
