namespace Vitrail.Engine;

/// <summary>Units left free inside the edges of a rectangle.</summary>
public readonly record struct Insets(int Left, int Top, int Right, int Bottom)
{
    public Insets(int horizontal, int vertical)
        : this(horizontal, vertical, horizontal, vertical) { }

    public int Horizontal => Left + Right;
    public int Vertical => Top + Bottom;

    public Rect Shrink(Rect rect) => new(rect.Left + Left, rect.Bottom + Bottom, rect.Right - Right, rect.Top - Top);
}
