namespace Vitrail.Engine;

/// <summary>Where frames become visible: the window, or a picture in memory.</summary>
public interface IRenderDevice
{
    /// <summary>Shows a frame and, when a file is given, keeps it there as a PNG picture.</summary>
    void Show(DrawFrame frame, string? pictureFile = null);
}
