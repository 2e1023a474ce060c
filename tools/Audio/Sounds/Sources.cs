/*
 * Turns a layer's wave name into the object that makes its samples. Sound checks the name while
 * reading, Envelope asks whether the source rings by itself, and Voice creates one source per
 * player.
 */
using Vitrail.Engine;

namespace Vitrail.Audio;

/// <summary>The sources that a layer can name.</summary>
public static class Sources
{
    private const string Pluck = "pluck";

    private static readonly string[] Names =
    [
        .. Enum.GetNames<WaveShape>().Concat(Enum.GetNames<NoiseColour>()).Select(name => name.ToLowerInvariant()),
        Pluck,
        .. Material.All.Keys,
    ];

    /// <summary>
    /// Case counts here: "hiss" is known, "Hiss" is not.
    /// </summary>
    public static bool Known(string name) => Names.Contains(name);

    /// <summary>Whether it dies away by itself.</summary>
    public static bool Rings(string name) => name == Pluck || Material.All.ContainsKey(name);

    public static Source Create(Layer layer, double frequency, double force, RandomSource random)
    {
        if (Material.All.TryGetValue(layer.Wave, out var material))
            return new ModalSource(material, frequency, layer.Decay, force, random);
        if (layer.Wave == Pluck)
            return new Pluck(frequency, layer.Decay, layer.Bright * Math.Sqrt(force), random);
        if (Enum.TryParse<NoiseColour>(layer.Wave, true, out var colour))
            return new Noise(colour, random);
        // Wave shapes come last because Parse throws where TryParse merely says no, so Known must
        // have accepted the name before.
        return new Wave(Enum.Parse<WaveShape>(layer.Wave, true), layer.Ratio, random);
    }
}
