/*
 * Draws a layer's curves once for a note, then adds it to a stereo buffer in blocks of 32 samples.
 * For each block the players' sources are summed into one or two channels, which are driven,
 * filtered and written out under level and pan. Sources and filters carry their state from block
 * to block, so a second Play would start with what the first left in them.
 */
using Vitrail.Engine;

namespace Vitrail.Audio;

/// <summary>Plays one layer of a sound once, a small block at a time.</summary>
public sealed class Voice
{
    private const int BlockSize = 32;
    private const double BlockTime = (double)BlockSize / Stereo.Rate;

    private readonly Layer layer;
    private readonly Note note;
    private readonly Envelope envelope;
    private readonly Glide.Drawn pitch,
        level,
        pan,
        shake;
    private readonly double gain;
    private readonly double sway;
    private readonly Player[] players;
    private readonly Channel[] channels;

    public Voice(Layer layer, Note note, RandomSource random)
    {
        (this.layer, this.note) = (layer, note);
        // Without a length of its own or of the note, a layer with 0.002 attack and 0.3 decay is
        // held for 0.302 seconds.
        var hold = layer.For ?? note.Seconds ?? layer.Attack + layer.Decay;
        envelope = Envelope.Of(layer, hold);
        var tune = layer.Tune.Draw(random, hold, 1);
        // A pitch of its own leaves Tune out. This must be set before the players are made, as
        // they take their starting pitch from it.
        pitch = layer.Pitch?.Draw(random, hold, note.Pitch) ?? tune.Times(note.Pitch);
        level = layer.Level.Draw(random, hold, 1);
        pan = layer.Pan.Draw(random, hold, 1);
        shake = layer.Fm.Draw(random, hold, 1);
        sway = random.NextDouble();
        // Four voices play at half level each, so that their power adds up to that of one.
        gain = Math.Pow(note.Force, 1.3) / Math.Sqrt(layer.Voices);
        players = [.. Enumerable.Range(0, layer.Voices).Select(index => CreatePlayer(index, random))];
        channels =
        [
            .. Enumerable.Range(0, layer.Width > 0 && layer.Voices > 1 ? 2 : 1).Select(_ => new Channel(layer, note, hold, random)),
        ];
    }

    /// <summary>In samples.</summary>
    public int Length => Stereo.Samples(envelope.Length);

    /// <summary>Adds the sound to the buffer, from a sample on.</summary>
    public void Play(Stereo target, int start)
    {
        // Negative when the note starts beyond the buffer's end, and then nothing is written; what
        // would run past the end is cut.
        var count = Math.Min(Length, target.Length - start);
        var time = 0.0;
        var before = LevelAt(0);
        for (var done = 0; done < count; done += BlockSize)
        {
            MixPlayers(time);
            var after = LevelAt(time + BlockTime);
            // The clamp keeps both roots below real. Their squares add up to 2, so the power stays
            // even as the sound moves: 1 and 1 in the middle, 0 and 1.41 at the far right.
            var lean = Math.Clamp(pan.Sample(time), -1, 1);
            foreach (var channel in channels)
                channel.Shape(time);
            Write(target.Left, channels[0], Math.Sqrt(1 - lean));
            Write(target.Right, channels[^1], Math.Sqrt(1 + lean));
            before = after;
            time += BlockTime;

            // Reads before and after as they stand at the call, so both calls must come before the
            // level moves on.
            void Write(float[] samples, Channel channel, double balance)
            {
                var size = Math.Min(BlockSize, count - done);
                for (var i = 0; i < size; i++)
                    samples[start + done + i] += (float)(channel.Block[i] * balance * (before + (after - before) * i / BlockSize));
            }
        }
    }

    private void MixPlayers(double time)
    {
        Span<float> block = stackalloc float[BlockSize];
        var (from, to) = (PitchAt(time), PitchAt(time + BlockTime));
        foreach (var channel in channels)
            Array.Clear(channel.Block);
        foreach (var player in players)
        {
            player.Source.Fill(block, new(from * player.Offset, to * player.Offset, shake.Sample(time)));
            for (var side = 0; side < channels.Length; side++)
            {
                var share = channels.Length == 1 ? 1 : (float)Math.Sqrt(side == 0 ? 1 - player.Lean : 1 + player.Lean);
                var mixed = channels[side].Block;
                for (var i = 0; i < BlockSize; i++)
                    mixed[i] += block[i] * share;
            }
        }
    }

    private double LevelAt(double time)
    {
        // Only lowers the level: an Amount of 0.4 swings between 0.6 and 1.
        var flutter = layer.Tremolo > 0 ? 1 - layer.Amount * (0.5 + 0.5 * Math.Sin(Math.Tau * (time * layer.Tremolo + sway))) : 1;
        return envelope.Sample(time) * Stereo.Gain(level.Sample(time)) * gain * flutter;
    }

    /// <summary>Players reach the note first and let it sway then.</summary>
    private double PitchAt(double time)
    {
        if (layer.Vibrato <= 0)
            return pitch.Sample(time);
        // The swing grows over half a second; at its full width a Depth of 14 takes 440 Hz up to
        // about 443.6.
        var swing = Math.Min(1, time / 0.5) * Math.Sin(Math.Tau * (time * layer.Vibrato + sway));
        return pitch.Sample(time) * Math.Pow(2, swing * layer.Depth / 1200);
    }

    private Player CreatePlayer(int index, RandomSource random)
    {
        // Four voices sit at -1, -0.33, 0.33 and 1; a lone one is put at 0, since the formula
        // would divide by 0.
        var place = layer.Voices > 1 ? 2.0 * index / (layer.Voices - 1) - 1 : 0;
        // A Detune of 10 puts the outermost voices 5 hundredths of a semitone below and above the
        // pitch.
        var offset = Math.Pow(2, place * layer.Detune / 2400);
        // Neighbours in pitch sit on opposite sides.
        var lean = (index % 2 == 0 ? layer.Width : -layer.Width) * (0.4 + 0.6 * Math.Abs(place));
        return new(Sources.Create(layer, pitch.Sample(0) * offset, note.Force, random), offset, lean);
    }

    /// <param name="Offset">A factor on the pitch.</param>
    /// <param name="Lean">From -1, left, to 1, right.</param>
    private readonly record struct Player(Source Source, double Offset, double Lean);

    /// <summary>One side with its filters.</summary>
    private sealed class Channel(Layer layer, Note note, double hold, RandomSource random)
    {
        private readonly Glide.Drawn? high = layer.High?.Draw(random, hold, note.Pitch);
        private readonly Glide.Drawn? band = layer.Band?.Draw(random, hold, note.Pitch);
        private readonly Glide.Drawn? low = layer.Low?.Draw(random, hold, note.Pitch).Times(0.35 + 0.65 * note.Force); // Soft notes are darker.
        private readonly Filter highFilter = new(FilterKind.High, 0.7);
        private readonly Filter bandFilter = new(FilterKind.Band, layer.Q);
        private readonly Filter lowFilter = new(FilterKind.Low, layer.Q);

        public float[] Block { get; } = new float[BlockSize];

        /// <summary>
        /// Drive comes first so that the filters also work on the overtones it adds.
        /// </summary>
        public void Shape(double time)
        {
            if (layer.Drive > 0)
                for (var i = 0; i < BlockSize; i++)
                    Block[i] = MathF.Tanh(Block[i] * (float)(1 + layer.Drive));
            highFilter.Run(Block, high?.Sample(time));
            bandFilter.Run(Block, band?.Sample(time));
            lowFilter.Run(Block, low?.Sample(time));
        }
    }
}
