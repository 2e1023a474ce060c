namespace Vitrail.Engine;

/// <summary>Ties one edge of a widget to a part of something else.</summary>
[Owned]
public sealed class Anchor
{
    /// <summary>What the edge follows; null means the nearest widget above, or the whole screen.</summary>
    public SceneObject? Target { get; private set; }

    /// <summary>Where on the target, 0 to 1 from its left or lower edge.</summary>
    public float Relative { get; set; }

    /// <summary>Units added to that.</summary>
    public int Absolute { get; set; }

    /// <summary>Anchors to the whole screen, ignoring parent widgets.</summary>
    public bool ToScreen { get; private set; }

    public bool IsSet { get; private set; }

    /// <summary>The widget's middle goes to the anchor instead of this edge. For left and bottom edges whose opposite is free.</summary>
    internal bool IsCentered { get; private set; }

    public void Set(SceneObject? target, float relative, int absolute = 0)
    {
        (Target, Relative, Absolute) = (target, relative, absolute);
        (IsSet, ToScreen, IsCentered) = (true, false, false);
    }

    internal void SetCentered(int absolute)
    {
        Set(0.5f, absolute);
        IsCentered = true;
    }

    public void SetToScreen(float relative, int absolute = 0)
    {
        Set(null, relative, absolute);
        ToScreen = true;
    }

    public void Set(float relative, int absolute = 0) => Set(Target, relative, absolute);

    public void Clear()
    {
        Target = null;
        IsSet = false;
    }
}

/// <summary>The four edges of a widget. An edge that isn't tied keeps its distance from the one opposite.</summary>
[Owned]
public sealed class Anchors
{
    public Anchor Left { get; } = new();
    public Anchor Right { get; } = new();
    public Anchor Bottom { get; } = new();
    public Anchor Top { get; } = new();

    /// <summary>Whether edges update every frame; otherwise only on activation and on request.</summary>
    public bool Always { get; set; } = true;

    public bool Any => Left.IsSet || Right.IsSet || Bottom.IsSet || Top.IsSet;

    /// <summary>Ties all edges to the same edges of a target, moved inwards by the given number of units each.</summary>
    public void Fill(SceneObject? target = null, int left = 0, int right = 0, int bottom = 0, int top = 0)
    {
        Left.Set(target, 0, left);
        Right.Set(target, 1, -right);
        Bottom.Set(target, 0, bottom);
        Top.Set(target, 1, -top);
    }

    /// <summary>Covers the whole screen and this many units more.</summary>
    public void FillScreen(int beyond = 0)
    {
        Left.SetToScreen(0, -beyond);
        Right.SetToScreen(1, beyond);
        Bottom.SetToScreen(0, -beyond);
        Top.SetToScreen(1, beyond);
    }

    public void Clear()
    {
        Left.Clear();
        Right.Clear();
        Bottom.Clear();
        Top.Clear();
    }
}
