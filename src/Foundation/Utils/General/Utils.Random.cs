namespace Vitrail.Foundation;

public static partial class Utils
{
    /// <summary>Draws from the generator that the whole game shares and reseeds.</summary>
    public static class Random
    {
        /// <summary>Both ends can occur.</summary>
        public static float RandomRange(float min, float max) => SharedRandom.Range(min, max);

        /// <summary>The upper end can't occur.</summary>
        public static int RandomRange(int min, int max) => SharedRandom.Range(min, max);
    }
}
