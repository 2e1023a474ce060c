/*
 * Builds the reward dialog; the names received and btnCancel are those of the popup's child
 * fields.
 */
namespace Vitrail.Events;

[Template(AssetPaths.RECURRING_EVENT_SHOW_ALL_REWARD_POPUP)]
internal sealed class AllRewardPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Dialog("AllRewardPopup", "OBTAINED", ReceivedList.Build("received"), Kit.Button("btnCancel", "BTN_CONTINUE"))
            .With(new CustomSound())
            .With(new AllRewardPopup());
}
