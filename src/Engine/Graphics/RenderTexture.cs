namespace Vitrail.Engine;

/// <summary>
/// An opaque texture that cameras draw into; see <see cref="Camera.Target"/>. In a window its image stays on the
/// graphics card, so <see cref="Texture.Pixels"/> is not filled: use <see cref="Drawing.Capture"/> to read an image.
/// </summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height);
