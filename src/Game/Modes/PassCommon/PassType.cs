namespace Vitrail.Modes;

/// <summary>The two tracks of a pass.</summary>
public enum PassType
{
    Normal = 0,
    Premium = 1,
}
