/*
 * Stacks the caption and the item under the names of the view's fields. The path uses nameof, so
 * it follows the class name.
 */
namespace Vitrail.Events;

[Template(RecurringEventUtils.PrefabFolder + nameof(GuaranteeUniqueRewardView))]
internal sealed class GuaranteeUniqueRewardViewTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Column(nameof(GuaranteeUniqueRewardView), Kit.Text("lb_guarantee", TextLook.Heading), Kit.Item("itemView"))
            .With(new GuaranteeUniqueRewardView());
}
