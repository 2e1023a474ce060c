namespace Vitrail.Events;

[Template(RecurringEventUtils.PrefabFolder + nameof(GuaranteeUniqueRewardView))]
internal sealed class GuaranteeUniqueRewardViewTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Row(nameof(GuaranteeUniqueRewardView), Kit.Item("itemView", 64), Kit.Text("lb_guarantee", TextLook.Heading))
            .With(new GuaranteeUniqueRewardView());
}
