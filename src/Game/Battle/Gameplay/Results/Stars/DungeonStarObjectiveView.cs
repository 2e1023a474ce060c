namespace Vitrail.Battle;

/// <summary>A star rule in the objective panel of a battle.</summary>
public sealed class DungeonStarObjectiveView : Component
{
    [Child]
    private readonly SceneObject sp_done;

    [Child]
    private readonly SceneObject sp_unDone;

    [Child]
    private readonly Label lb_desc;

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
                Kit.Text("lb_desc").Grow()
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

    public void Hide() => Owner.Active = false;
}
