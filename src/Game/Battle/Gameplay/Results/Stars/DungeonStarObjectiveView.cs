namespace Vitrail.Battle;

/// <summary>A star rule in the objective panel of a battle.</summary>
public sealed class DungeonStarObjectiveView : Component
{
    private const float LostAlpha = 0.55f;

    [Child]
    private readonly Sprite sp_star;

    [Child]
    private readonly SceneObject sp_done;

    [Child]
    private readonly SceneObject sp_unDone;

    [Child]
    private readonly Label lb_desc;

    [Child]
    private readonly Label lb_timeLeft;

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Row(
                name,
                Kit.Group("mark", 20, 20)
                    .With(
                        Kit.Icon("sp_star", "star", 18),
                        Kit.Icon("sp_done", "check", 20).Hidden(),
                        Kit.Icon("sp_unDone", "close", 18).Hidden()
                    ),
                Kit.Text("lb_desc").Grow(),
                Kit.Text("lb_timeLeft", "", TextLook.Value, 46).Hidden()
            )
            .Gap(6)
            .With(new DungeonStarObjectiveView());

    /// <param name="isEndGame">An unmet rule is marked as failed only when the battle is over.</param>
    public void Show(IDungeonGetStarRule rule, bool isEndGame)
    {
        Owner.Active = true;
        lb_desc.Text = rule.Description();
        lb_desc.Color = DungeonGetStarConditionView.ColorOf(rule);
        sp_done.Active = rule.IsComplete();
        sp_unDone.Active = isEndGame && !rule.IsComplete();
    }

    /// <summary>During the battle the star is dark whenever a win at this moment would not earn it.</summary>
    /// <param name="secondsLeft">Null for a rule without a time.</param>
    public void ShowChance(bool wouldEarn, int? secondsLeft = null)
    {
        sp_star.SpriteName = wouldEarn ? "star" : "star-empty";
        lb_desc.Alpha = wouldEarn ? 1 : LostAlpha;
        lb_timeLeft.Owner.Active = wouldEarn && secondsLeft != null;
        lb_timeLeft.Text = TimeUtils.TimeToString(secondsLeft ?? 0);
    }

    public void Hide() => Owner.Active = false;
}
