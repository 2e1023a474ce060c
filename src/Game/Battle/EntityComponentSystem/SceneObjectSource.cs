namespace Vitrail.Battle;

/// <summary>Where the scene object of an entity comes from, and so where it goes back to.</summary>
public enum SceneObjectSource
{
    Undefined = 0,
    Pooled = 1,
    Unmanaged = 2,
}
