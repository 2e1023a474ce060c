/*
 * Shows a hero's model inside a pack banner, or hides itself when the pack lacks that hero.
 */
namespace Vitrail.Lobby;

/// <summary>One hero of a pack, ticked if the player has that hero already.</summary>
public sealed class HeroBundleFigureView(int groupId) : View
{
    [Child]
    private readonly SceneObject figure;

    [Child]
    private readonly SceneObject owned;

    private SceneObject? model;

    [Inject]
    private UserData UserData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(PackItemProductInfo pack)
    {
        Owner.Active = pack.PackItem.Contains(groupId);
        // Leaving here means no model is created for a hero outside the pack.
        if (!Owner.Active)
            return;
        owned.Active = Utils.IsCharacterUnlocked(groupId.ToCharacter(), UserData, ConfigManager);
        // The model is kept for later packs; if creation failed, the next Show tries again.
        model ??= CreateModel();
        model?.GetInChildren<ClipPlayer>()?.Play("Idle_Relax_1");
    }

    private SceneObject? CreateModel()
    {
        // Hero number 3 looks up the figure "3_1"; a missing path or template yields null, and the
        // stage stays empty.
        if (Figures.PathOf($"{groupId}_1") is not { } path || TemplateUtils.InstantiateTemplate(figure, path) is not { } made)
            return null;
        made.SetLayerOfAll(Owner.Layer);
        InPanel.Attach(made, depth: 1);
        return made;
    }
}
