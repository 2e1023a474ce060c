namespace Vitrail.Engine;

/// <summary>
/// What one frame took: milliseconds for the game's step, for its drawing list and for the device, and bytes of new garbage.
/// </summary>
public readonly record struct FrameCost(double Step, double List, double Device, long Garbage);
