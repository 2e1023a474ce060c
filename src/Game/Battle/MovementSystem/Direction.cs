namespace Vitrail.Battle;

/// <summary>The sign is the horizontal side.</summary>
public enum Direction { Left = -1, Right = 1, Up = 2, Down = -2 }

/// <summary>How a body shows which way it looks.</summary>
public enum RotationMode { ScaleX = 0, Rotation = 1, None = 2 }
