namespace Vitrail.Collection;

/// <summary>Dresses the lobby's hero in a pack, on top of what the hero wears, and starts the pack's trial battle.</summary>
public sealed class CostumePreview : View
{
    [Child]
    private readonly Button btnTry;

    private PackCostumeInfo? pack;
    private SceneObject? dressed;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private TryCostumeSignal TryCostumeSignal { get; set; }

    public void Show(PackCostumeInfo shown) => (pack, dressed) = (shown, null);

    protected override void OnCreated()
    {
        base.OnCreated();
        btnTry.Clicked += Try;
    }

    /// <summary>The background rebuilds its model asynchronously, so the model may arrive after the pack was selected.</summary>
    protected override void OnLateFrame()
    {
        if (pack == null || MainBackgroundView.Instance?.model.IfAlive() is not { } model || model == dressed)
            return;
        dressed = model;
        Utils.ReplaceAllVisualInCostumeMode(model, Hero, ConfigManager, isShowOff: true, isShowVfx: true);
        foreach (var costume in CostumeUtils.GetCostumes(pack, Hero, ConfigManager))
            Utils.ReplaceCostume(model, costume, Hero, ConfigManager, isShowOff: true, isCloneVfx: true);
        var style = CostumeUtils.GetWeaponStyle(pack.TabType);
        model.Get<ModelPreview>()?.SetForcePlayStyle(true, style > 0 ? style : EquipmentUtils.GetWeaponStyle(Hero, ConfigManager)[0]);
    }

    private void Try()
    {
        if (pack != null)
            TryCostumeSignal.Dispatch(CostumeUtils.GetCostumes(pack, Hero, ConfigManager));
    }
}
