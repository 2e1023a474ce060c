namespace Vitrail.Lobby;

/// <summary>Darkens everything below and takes its presses, while other popups come and go over it.</summary>
public sealed class BlackMaskPopup : AbsPopup
{
    [Child]
    private readonly Shape spriteMask;

    protected override bool EnableBack => false;

    /// <summary>Fades from one opacity to another. A new call ends an earlier one, whose action then never runs.</summary>
    public void Show(float duration, float fromAlpha, float toAlpha, bool disableWhenFinish, Action? onFinishAction = null)
    {
        Owner.Active = true;
        spriteMask.Alpha = fromAlpha;
        TweenAlpha
            .Begin(spriteMask.Owner, duration, toAlpha)
            .Finished.Set(_ =>
            {
                onFinishAction?.Invoke();
                if (disableWhenFinish)
                    Owner.Active = false;
            });
    }

    protected override void OnShowPopup(AbsShowPopupParameter parameter) => Show(0.2f, 0.2f, 1, disableWhenFinish: false);
}

public sealed class BlackMaskPopupMediator : Mediator<BlackMaskPopup>
{
    [Inject]
    private HideBlackMaskPopupSignal HideBlackMaskPopupSignal { get; set; }

    protected override void OnRegister() => HideBlackMaskPopupSignal.AddListener(view.Hide);

    protected override void OnRemove() => HideBlackMaskPopupSignal.RemoveListener(view.Hide);
}
