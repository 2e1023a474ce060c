namespace Vitrail.Lobby;

/// <summary>A tooltip built with <c>Kit.Tooltip</c>. A press anywhere else closes it, and so does the back key.</summary>
public abstract class AbsBubblePopup<TParameter> : AbsPopup<TParameter>
    where TParameter : AbsShowPopupParameter
{
    [Child]
    protected readonly Flow bubble;

    [Child]
    private readonly SceneObject btn_mask;

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        HoldAndClickDetector.Get(btn_mask).Clicked += () => Hide();
    }
}
