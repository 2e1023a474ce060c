/*
 * Builds the instant clear dialog in code, with object names that must match the popup's child
 * fields.
 */
namespace Vitrail.Battle;

[Template(Path)]
internal sealed class InstantClearDungeonPopupTemplate : ITemplate
{
    /// <summary>
    /// The show command returns this same constant as its asset path, which ties the popup to this
    /// template.
    /// </summary>
    public const string Path = "UIPrefabs/Battle/InstantClearDungeonPopup";

    public SceneObject Build(string path) =>
        Kit.Dialog(
                "InstantClearDungeonPopup",
                "BTN_INSTANT_CLEAR",
                DungeonWinRewardContainer.Build("container").Width(616),
                Kit.Row("party", DungeonWinExpProgress.Build("character").Grow(), ItemViewTemplate.Make("pet", 60)),
                Kit.Button("btn_exit", "BTN_CONTINUE")
            )
            .With(new InstantClearDungeonPopup());
}
