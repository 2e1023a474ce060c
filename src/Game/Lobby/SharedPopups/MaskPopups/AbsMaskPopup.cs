namespace Vitrail.Lobby;

/// <summary>Darkens everything below it and takes its presses.</summary>
public abstract class AbsMaskPopup : AbsPopup
{
    [Child]
    protected readonly Shape spriteMask;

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
}
