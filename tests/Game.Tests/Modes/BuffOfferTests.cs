/*
 * Checks on each floor of the tower that a redraw brings at least one buff that the first draw did
 * not. Nine earlier picks are packed into a limited number of kinds, which leaves few buffs to
 * choose from.
 */
namespace Vitrail.Game.Tests;

public sealed class BuffOfferTests : RewardRun
{
    private const int Rooms = 10,
        HighestLevel = 3;

    private BloodTowerData Tower => Hero.newBloodTowerData;

    [Fact]
    public void A_redraw_before_the_last_room_still_brings_something_else()
    {
        var kinds = NewBloodTowerUtils.GetBuffSkillIdsForFloor(Tables, Hero).FindAll(buff => buff.Level == 1);
        for (var floor = 1; floor <= Tables.GetConfig<NewBloodTowerConfig>().TotalFloor(); floor++)
        {
            HoldFewKinds(kinds.GetRange(0, NewBloodTowerUtils.GetTotalBuffTypeOfFloor(floor, Tables)));
            var offer = new BuffOffer(Hero, floor, Tables);
            offer.LoadBuffRandom();
            // Copied because the redraw works on the same cache.
            var before = Tower.ChooseBuffCache.allBuff.ToList();
            offer.RefreshBuff();
            Assert.True(Tower.ChooseBuffCache.allBuff.Except(before).Any(), $"Floor {floor} offers {string.Join(' ', before)} again");
        }
    }

    /// <summary>One pick was made before each room, and as many kinds as possible can't grow any more.</summary>
    private void HoldFewKinds(List<SkillId> kinds)
    {
        Tower.BuffData.ClearAllBuff();
        Tower.ChooseBuffCache.ClearAllBuff();
        // Each kind uses one of the nine picks for level 1, and the rest raise kinds in turn. With
        // 4 kinds, 5 are left, which gives levels 3, 3, 2 and 1.
        var levels = Rooms - 1 - kinds.Count;
        foreach (var kind in kinds)
        {
            var more = Math.Min(levels, HighestLevel - 1);
            Tower.BuffData.AddBuff(new(kind.GroupId, kind.Category, kind.MinorId, 1 + more));
            levels -= more;
        }
    }
}
