/*
 * Shows one star rule as an icon and a text, both chosen from the rule's IsComplete. The view
 * keeps no reference to the rule, so a change of rule needs another call of Show.
 */
namespace Vitrail.Battle;

/// <summary>A lit or dark star beside the text of its rule.</summary>
public sealed class DungeonGetStarConditionView : Component
{
    [Child]
    private readonly Sprite sp_star;

    [Child]
    private readonly Label lb_desc;

    public void Show(IDungeonGetStarRule rule)
    {
        Owner.Active = true;
        lb_desc.Text = rule.Description();
        lb_desc.Color = ColorOf(rule);
        sp_star.SpriteName = rule.IsComplete() ? "star" : "star-empty";
    }

    public void Hide() => Owner.Active = false;

    internal static Color ColorOf(IDungeonGetStarRule rule) => rule.IsComplete() ? Look.Cream : Look.Pale;
}
