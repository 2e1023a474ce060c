namespace Vitrail.Collection;

/// <summary>Builds the hidden inventory behind a loading screen, so that its first opening takes no longer than the later ones.</summary>
public sealed class PreloadInventoryPopupSignal : Signal;

public sealed class PreloadInventoryPopupCmd : AbsShowPopupCmd
{
    public override void Execute() => GetInstance<InventoryPopup>()?.Preload();

    protected override string GetAssetPath() => AssetPaths.INVENTORY_POPUP;
}
