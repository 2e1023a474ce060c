namespace Vitrail.Battle;

/// <summary>Where an entity's scene object comes from and is returned to.</summary>
public enum SceneObjectSource
{
    Undefined = 0,
    Pooled = 1,
    Unmanaged = 2,
}
