namespace Vitrail.Battle;

/// <summary>The stars of an adventure win, each followed by one line of the star rules.</summary>
public sealed class DungeonWinStarContainer : DungeonWinStarNoRuleContainer
{
    [Child("table_starCondition")]
    private readonly List<DungeonGetStarConditionView> conditions;

    public void Show(DungeonWinParameter parameter, Action onFinish)
    {
        foreach (var (view, rule) in conditions.Zip(parameter.StarRules))
        {
            view.Show(rule);
            view.Owner.Conceal();
        }
        Show(parameter.star, onFinish);
    }

    protected override void OnStarShown(int index) => conditions[index].Owner.Reveal();
}
