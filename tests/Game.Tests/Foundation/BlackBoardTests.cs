/*
 * Checks which changes to a BlackBoard fire its triggers. The actions write the cause into a list
 * that Check compares and empties, so the steps build on each other.
 */
namespace Vitrail.Game.Tests;

public class BlackBoardTests
{
    [Fact]
    public void Triggers_fire_on_changes_but_not_on_their_own()
    {
        var (board, seen) = (new BlackBoard(), new List<string>());
        var echo = new SimpleTrigger(
            "health",
            (_, _) => true,
            cause =>
            {
                seen.Add($"echo {cause}");
                // Changes the very entry that the trigger watches; it must not fire itself again.
                board.SetEntry("health", 0);
            }
        );
        var low = new TriggerMultiCondition(
            (values, _) => values.GetEntry<int>("health") < 10,
            cause => seen.Add($"low {cause}"),
            "health",
            "shield"
        );
        low.OnFire += trigger => trigger.RemoveThisTrigger();
        board.AddTrigger(echo, evaluateNow: true);
        Check("echo TriggerAdded");
        board.RemoveEntry("health");
        Check("echo ValueRemoved");

        board.RemoveTrigger(echo);
        // Health is 0 here, as echo has set it, so the condition already holds. Without
        // evaluateNow, adding does not test it.
        board.AddTrigger(low);
        board.SetEntry("health", 50);
        board.SetEntry("shield", 1);
        Check("");
        Assert.Equal(TriggerStateType.ValueAdded, low.TriggerStateType);
        board.AddTrigger(echo);
        board.SetEntry("health", 5);
        board.SetEntry("shield", 2);
        // Low was added first and fires first, then removes itself. So neither echo's 0 nor the
        // new shield fires it again.
        Check("low ValueChanged, echo ValueChanged");

        Assert.Equal((0, 0f, null), (board.GetEntry<int>("health"), board.GetEntry<float>("none"), board.GetEntry("none")));
        Assert.Throws<InvalidCastException>(() => board.GetEntry<string>("health"));

        void Check(string expected)
        {
            Assert.Equal(expected, string.Join(", ", seen));
            seen.Clear();
        }
    }
}
