namespace Vitrail.Collection;

public sealed class ShowStatChangeToolTipPopupSignal : Signal<ShowStatChangeToolTipParameter>
{
    /// <summary>Makes a change and reports the hero's power before and after it.</summary>
    public void DispatchAround(Action change, MainCharacterData hero, ConfigManager configManager)
    {
        var before = StatUtils.GetPower(hero, configManager);
        change();
        Dispatch(new(before, StatUtils.GetPower(hero, configManager)));
    }
}

/// <summary>The hero's power before and after a change.</summary>
public sealed class ShowStatChangeToolTipParameter(int before, int after) : AbsShowPopupParameter
{
    public int cpBefore { get; } = before;
    public int cpAfter { get; } = after;
}

public sealed class ShowStatChangeToolTipPopupCmd : AbsShowPopupCmd<StatChangeTooltipPopup, ShowStatChangeToolTipParameter>
{
    protected override string GetAssetPath() => AssetPaths.STAT_CHANGE_TOOLTIP_POPUP;

    protected override CameraGroup GetCamera() => CameraGroup.UI_4;
}
