/*
 * Declares three plain enums whose explicit numbers stay the same if members are reordered.
 */
namespace Vitrail.Foundation;

public enum MotionPropertyType { Color = 0, Vector = 1, Float = 2, Range = 3, TexEnv = 4 }

public enum TextureMotionType { scroll = 0, scale = 1, flipbook = 2 }

public enum FLIP_MODE { FLIP = 0, ROTATION_TRANSFORM = 1, ROTATION_PARTICLE = 2, ROTATION_WITH_STARTSPEED = 3 }
