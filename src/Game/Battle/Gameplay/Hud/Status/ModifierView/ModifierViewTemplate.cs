/*
 * Builds the slot that ModifierView fills. The child names "sp_icon" and "lb_duration" equal the
 * names of its [Child] fields, so rename them together.
 */
namespace Vitrail.Battle;

[Template(AssetPaths.MODIFIER_VIEW)]
internal sealed class ModifierViewTemplate : ITemplate
{
    private const int Size = 36;

    public SceneObject Build(string path) => BuildSlot(nameof(ModifierView), "lb_duration").With(new ModifierView());

    /// <summary>The icon "sp_icon" with a time across its lower edge.</summary>
    public static SceneObject BuildSlot(string name, string timeLabel) =>
        Kit.Group(name, Size, Size).With(Kit.Icon("sp_icon", "", Size), Kit.Text(timeLabel, "", TextLook.Value, Size + 4).At(0, -Size / 2));
}
