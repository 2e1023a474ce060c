namespace Vitrail.Audio;

/// <summary>How loud a layer is from its beginning to its end, between 0 and 1.</summary>
public readonly struct Envelope(double attack, double decay, double sustain, double hold, double release)
{
    /// <summary>The exponent of a fall of 60 dB.</summary>
    private const double Silence = 6.9;

    public double Length => hold + release;

    /// <summary>Things that ring by themselves are only damped at their end.</summary>
    public static Envelope Of(Layer layer, double hold) =>
        Sources.Rings(layer.Wave)
            ? new(layer.Attack, 0, 1, hold, layer.Release)
            : new(layer.Attack, layer.Decay, layer.Sustain ?? (layer.Decay > 0 ? 0 : 1), hold, layer.Release);

    public double Sample(double time)
    {
        var level = time < attack ? Risen(time / attack) : Fallen(time - attack);
        return time > hold ? level * Math.Exp(-Silence * (time - hold) / release) : level;
    }

    private static double Risen(double share) => Math.Sin(share * Math.PI / 2) * Math.Sin(share * Math.PI / 2);

    private double Fallen(double time) => decay > 0 ? sustain + (1 - sustain) * Math.Exp(-Silence * time / decay) : 1;
}
