/*
 * Builds the reward popup's scene and attaches a new ReceiveRewardArenaPopup to it; the names
 * given to the emblem, items and button match that class's child fields.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.ARENA_RECEIVED_REWARD_POPUP)]
internal sealed class ReceiveRewardArenaPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        ArenaKit
            .Celebration(
                "ReceiveRewardArenaPopup",
                maskAlpha: 0.92f,
                ArenaKit.Emblem("rankView", 300),
                Kit.Items("tbReward", 8),
                Kit.Button("btnClaim", "CLAIM", width: 280, height: 60)
            )
            .With(new ReceiveRewardArenaPopup());
}
