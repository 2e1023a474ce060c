/*
 * Drives one Grid2 around an enemy at the origin, once for each preferred side, by swapping its
 * validator: first one that accepts and records everything, then one that accepts a single cell,
 * then one that refuses all. The stages share the grid, so the later ones start with its history
 * of recent picks.
 */
using Vitrail.Foundation.Gizmos;

namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class Grid2Tests : ScriptedBattle
{
    [Theory]
    [InlineData(TeleportAction.PreferredSide.Front, 1)]
    [InlineData(TeleportAction.PreferredSide.Back, -1)]
    public void Places_are_fresh_within_the_stage_and_on_the_side(TeleportAction.PreferredSide side, int sign)
    {
        Enemy.SetPosition(new(0, 0));
        var grid = new Grid2(3, 6, new(6, 3), Vector2.Zero, (-2, 3), 1.1f, Enemy, new(4, 1, Difficulty.Normal), side, targetRadius: 2.6f);
        var numbers = new List<int>();
        grid.SetValidator(
            (number, _) =>
            {
                numbers.Add(number);
                return true;
            }
        );
        List<Vector2> picks = [grid.ObtainFirstTime(Vector2.Zero, new(sign * 0.5f, 0))];
        for (var i = 0; i < 30; i++)
            picks.Add(grid.Obtain(Vector2.Zero));
        Assert.All(picks, pick => Assert.True(pick.X * sign > 0 && pick.Length <= 2.6f && pick.X is > -3 and < 3));
        foreach (var (before, after) in picks.Zip(picks.Skip(1)))
            Assert.True(Vector2.Distance(before, after) >= 1.1f);
        Assert.Equal([.. numbers.Order()], numbers);
        // The first pick and the 30 of the loop make 31, so the numbers run from 1 to 31; repeats
        // are allowed by the order check.
        Assert.Equal((1, 31), (numbers[0], numbers[^1]));
        Assert.All(GizmosDrawer.Instance.Requests, request => Assert.Equal(1, request.Shape.Color.A));

        // One cell is left, although it is recent and on the wrong side.
        grid.SetValidator((_, cell) => cell.WorldPosOfCenter == new Vector2(sign * -1.5f, 0));
        Assert.Equal(new(sign * -1.5f, 0), grid.Obtain(Vector2.Zero));
        Assert.Equal(new(sign * -1.5f, 0), grid.Obtain(Vector2.Zero));

        // None is left: the nearest to the pivot.
        grid.SetValidator((_, _) => false);
        // Even for Back the pick is at +0.5, so this fallback ignores the side as well as the
        // validator.
        Assert.Equal(new(0.5f, 0), grid.Obtain(new(0.4f, 0)));
    }
}
