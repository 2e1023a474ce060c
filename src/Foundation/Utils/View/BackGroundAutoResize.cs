namespace Vitrail.Foundation;

/// <summary>Scales a picture to cover the whole screen, keeping its aspect ratio; the excess is off screen.</summary>
public sealed class BackGroundAutoResize : Component
{
    private float fittedTo;

    protected override void OnCreated() => Fit();

    protected override void OnFrame()
    {
        if (Screen.Aspect != fittedTo)
            Fit();
    }

    private void Fit()
    {
        fittedTo = Screen.Aspect;
        if (Get<TextureWidget>() is not { Picture: { } picture } widget)
            return;
        widget.AspectRatio = (float)picture.Width / picture.Height;
        widget.Aspect = fittedTo >= widget.AspectRatio ? Engine.Aspect.ByWidth : Engine.Aspect.ByHeight;
        if (widget.Aspect == Engine.Aspect.ByWidth)
            widget.Width = Interface.Width;
        else
            widget.Height = Interface.Height;
    }
}
