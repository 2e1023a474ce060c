namespace Vitrail.Economy;

public sealed class ShowBuyArcanaTokenPopupSignal : Signal<BuyArcanaTokenParamter>;

public sealed class BuyArcanaTokenParamter(ResourcesType resourceType, int quantity) : AbsShowPopupParameter
{
    public ResourcesType resourceType { get; } = resourceType;
    public int quantity { get; } = quantity;
}

public sealed class ShowBuyArcanaTokenPopupCmd : AbsShowPopupCmd<BuyArcanaTokenScrollPopup, BuyArcanaTokenParamter>
{
    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public override void Execute()
    {
        if (DrawToken.Find(parameter.resourceType)?.Currency.UsedBy is { } feature)
            FeatureUtils.CheckAndShowErrorUnlock(feature, Hero, ConfigManager, ShowTooltipPopupSignal, base.Execute);
        else
            base.Execute();
    }

    protected override string GetAssetPath() => AssetPaths.SHOP_CARD_BUY_MORE_TOKEN_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_3;
}
