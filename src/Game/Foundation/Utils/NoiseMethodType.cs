/*
 * Lists kinds of noise under explicitly fixed numbers, without any logic.
 */
namespace Vitrail.Foundation;

public enum NoiseMethodType { Value = 0, Perlin = 1, SimplexValue = 2, Simplex = 3 }
