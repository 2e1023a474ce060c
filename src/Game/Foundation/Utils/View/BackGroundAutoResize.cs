namespace Vitrail.Foundation;

/// <summary>Lets a picture cover the whole screen in its own shape: what is too much of it lies beyond the edges.</summary>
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
