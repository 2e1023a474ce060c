/*
 * Shows one equipment piece in a popup that closes by its mask, the back action, the inner view's
 * close event or a hide signal. OnCreated wires the closing once, while OnShowPopup fills the view
 * and replaces the effect each time. The mediator turns the injected signal into a call of Hide.
 */
namespace Vitrail.Collection;

/// <summary>A piece in the middle of the screen, for rewards and offers.</summary>
public sealed class EquipmentInfoPopup : AbsPopup<ShowEquipmentInfoPopupParameter>
{
    [Child]
    private readonly SceneObject btn_mask;

    [Child]
    private readonly EquipmentInfoView infoView;

    /// <summary>
    /// The effect of the latest showing, or null if that one asked for none.
    /// </summary>
    private SceneObject? vfx;

    public EquipmentInfoView EquipmentInfoContainer => infoView;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        infoView.ListenOnClose(Hide);
        btn_mask.OnClick(() => Hide(btn_mask));
    }

    protected override void OnShowPopup(ShowEquipmentInfoPopupParameter parameter)
    {
        infoView.Show(parameter.EquipmentCollectData, new(parameter.Context, parameter.isHighlightMainStat));
        infoView.DisableButtonClose();
        // The popup can be shown again with another parameter, so the effect of the last showing
        // is removed first; otherwise the two would pile up.
        vfx?.Destroy();
        vfx = parameter.EffectOnShow == EffectType.None ? null : parameter.EffectOnShow.Instantiate(Owner, 0, updateRenderqueue: true);
        vfx.PlayFx();
    }
}

public sealed class EquipmentInfoPopupMediator : Mediator<EquipmentInfoPopup>
{
    [Inject]
    private HideEquipmentInfoPopupSignal HideEquipmentInfoPopupSignal { get; set; }

    protected override void OnRegister() =>
        Listen(
            HideEquipmentInfoPopupSignal,
            () =>
            {
                // The signal can be dispatched while the popup is not open, and then nothing is to
                // be hidden.
                if (Owner.Active)
                    view.Hide();
            }
        );
}
